import { useState } from 'react';
import { toggleElement } from '@/core/arrays';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ScreenSection, StackItem } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { getCustomerServiceURL } from '@/screens/shared/parseCustomerServiceURL';
import { makeExpandableInfoContent } from './makeExpandableInfoContent';

const explanations = {
  discountInfo: () => ({
    heading: {
      title: getString('available_subscription_more_info_discount_headline1'),
      tagline: getString('available_subscription_more_info_discount_tagline1'),
    },
    rows: [
      {
        key: 'family',
        title: getString('available_subscription_more_info_discount_headline2'),
        tagline: getString('available_subscription_more_info_discount_tagline2'),
      },
      {
        key: 'age',
        title: getString('available_subscription_more_info_discount_headline3'),
        tagline: getString('available_subscription_more_info_discount_tagline3'),
      },
    ],
  }),
  speedInfo: () => ({
    heading: {
      title: getString('available_subscription_more_info_speed_reduction_headline1'),
      tagline: getString('available_subscription_more_info_speed_reduction_tagline1'),
    },
    rows: [
      {
        key: 'speedReduction',
        title: getString('available_subscription_more_info_speed_reduction_headline2'),
        tagline: getString('available_subscription_more_info_speed_reduction_tagline2'),
      },
    ],
  }),
  flendoInfo: () => ({
    heading: {
      title: getString('available_subscription_more_info_flendo_headline1'),
      tagline: getString('available_subscription_more_info_flendo_tagline1'),
    },
    rows: [
      {
        key: 'bonus',
        title: getString('available_subscription_more_info_flendo_headline2'),
        tagline: getString('available_subscription_more_info_flendo_tagline2'),
      },
    ],
  }),
};
type Explanation = keyof typeof explanations;

const makeReadMoreStack = (title: string, tagline: string, onPress: () => void, key: string): StackItem =>
  makeCard(key, [
    { type: 'titleTagline', key: `${key}_titleTagline`, props: { title, tagline, isInteractive: false } },
    {
      type: 'canvasButtonDynamic',
      key: `${key}_readMore`,
      props: { label: getString('generic_read_more'), type: 'primary', alignment: 'left', onPress },
    },
  ]);

const makeExternalLinkStack = (title: string, tagline: string, onPress: () => void, key: string): StackItem =>
  makeScreenStack(
    [
      {
        accessibilityRole: 'link',
        blocks: [
          {
            type: 'titleTagline',
            key: `${key}_titleTagline`,
            props: { title, tagline, isInteractive: true, interactiveIcon: 'ExternalLinkIcon' },
          },
        ],
      },
    ],
    key,
    { onPress },
  );

/** What helps to choose: benefits, explanations and customer service. */
export function useGetMoreInfoContent(): ScreenSection[] {
  const openLink = useLinkOpener();
  const [expanded, setExpanded] = useState<readonly string[]>([]);
  const isHidden = useFeature('featureFlagHideMoreInfoOnOrder');
  const hidden: Record<Explanation, boolean> = {
    discountInfo: useFeature('featureFlagHideMoreInformationDiscounts'),
    speedInfo: useFeature('featureFlagHideMoreInformationSpeedReduction'),
    flendoInfo: useFeature('featureFlagHideMoreInformationFlendo'),
  };
  if (isHidden) return [];

  const toggle = (key: string) => setExpanded((keys) => toggleElement(keys, key));
  const shown = (Object.keys(explanations) as Explanation[]).filter((key) => !hidden[key]);
  const customerService = getCustomerServiceURL();
  return [
    {
      key: 'moreInformation',
      title: getString('available_subscription_section_more_information_title'),
      data: [
        makeReadMoreStack(
          getString('veltrum_benefits_card_title'),
          getString('veltrum_benefits_card_description'),
          () => openLink(remoteText('URLAlwaysIncluded')),
          'veltrumBenefits',
        ),
        ...shown.map((key) => {
          const { heading, rows } = explanations[key]();
          return makeExpandableInfoContent({
            heading,
            rows,
            collapsed: !expanded.includes(key),
            onToggle: toggle,
            key,
          });
        }),
        customerService &&
          makeExternalLinkStack(
            getString('available_subscription_customer_service_section_title'),
            getString('available_subscription_customer_service_section_link'),
            () => openLink(customerService),
            'customerService',
          ),
      ],
    },
  ];
}
