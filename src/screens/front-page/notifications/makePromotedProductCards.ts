import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import type { PromotedFeatureProduct } from '../types';

/** The features promoted to the owner of family subscriptions. */
export const makePromotedProductCards = (
  features: PromotedFeatureProduct[],
  openFeature: (params: { msisdn: string }) => void,
  onDismiss: (header: string, msisdn: string) => void,
  isLoading: boolean,
): ContentItem[] =>
  features.map(({ header, shortDescription = '', urlToLargeImage, msisdn }) => {
    const key = [header, shortDescription, msisdn].join('_');
    return makeScreenStack(
      [
        ...(urlToLargeImage
          ? [
              {
                fillWholeSlotWidth: true,
                fillWholeSlotHeight: true,
                blocks: [
                  {
                    type: 'heroImage' as const,
                    key: `${key}_hero_image`,
                    props: { source: urlToLargeImage },
                  },
                ],
              },
            ]
          : []),
        {
          blocks: [
            {
              type: 'titleDescriptionText',
              key: `${key}_title_description`,
              props: { title: header, description: shortDescription },
            },
            {
              type: 'ghostButtonBlock',
              key: `${key}_button`,
              props: {
                variant: 'left',
                secondaryTitle: getString('generic_learn_more'),
                secondaryOnPress: () => openFeature({ msisdn }),
              },
            },
          ],
        },
      ],
      key,
      { isLoading, onDismiss: () => onDismiss(header, msisdn) },
    );
  });
