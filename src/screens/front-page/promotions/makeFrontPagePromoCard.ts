import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, PropsOf } from '@/framework/content/types';

interface FrontPagePromoCard {
  imageSource: PropsOf<'heroImage'>['source'];
  badgeLabel?: string;
  title: string;
  description: string;
  buttonLabel: string;
  buttonAction: () => void;
  onDismiss: () => void;
  key: string;
}

/** A campaign with a badge on its picture and a button of its own. */
export const makeFrontPagePromoCard = (card: FrontPagePromoCard): ContentItem =>
  makeScreenStack(
    [
      {
        fillWholeSlotWidth: true,
        fillWholeSlotHeight: true,
        blocks: [
          {
            type: 'heroImage',
            key: `promo_img_${card.key}`,
            props: {
              source: card.imageSource,
              badge: card.badgeLabel
                ? { label: card.badgeLabel, size: 'XS', disableTopMargin: true }
                : undefined,
            },
          },
        ],
      },
      {
        blocks: [
          {
            type: 'titleDescriptionText',
            key: `title_description_${card.key}`,
            props: { title: card.title, description: card.description },
          },
          {
            type: 'filledButtonBlock',
            key: `button_${card.key}`,
            props: { variant: 'left', primaryTitle: card.buttonLabel, primaryOnPress: card.buttonAction },
          },
        ],
      },
    ],
    card.key,
    { onDismiss: card.onDismiss, shadow: 'S' },
  );

const nothing = () => {};

/** As large as most customers' tallest card; the carousel that holds it draws it as skeletons. */
export const makeLoadingFrontPagePromoCard = (key: string): ContentItem =>
  makeFrontPagePromoCard({
    key,
    imageSource: { uri: '' },
    title: getString('generic_loading'),
    description: '',
    buttonLabel: getString('generic_loading'),
    buttonAction: nothing,
    onDismiss: nothing,
  });
