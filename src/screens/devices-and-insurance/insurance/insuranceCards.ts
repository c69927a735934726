import type { InsuranceCategory } from '@/api-client/services/hardware-subscriptions/types';
import { makeGroup } from '@/framework/content/commonItems';
import type { OptionalItem, ScreenSection } from '@/framework/content/types';
import { getInsuranceHeroIcon } from './insuranceIcons';

interface PriceTexts {
  effectivePriceDisplayText?: string;
  ordinaryPerMonthDisplayText?: string;
}

/** What an insurance costs now and, while a campaign runs, what it costs otherwise. */
export function makePriceRows(key: string, prices: PriceTexts, state?: 'success'): OptionalItem[] {
  const { effectivePriceDisplayText: price, ordinaryPerMonthDisplayText: ordinary } = prices;
  return [
    price && {
      type: 'details',
      key: `${key}_details`,
      props: { details: price, state, hideIcon: true, alignment: 'productIcon' },
    },
    ordinary && {
      type: 'supportiveText',
      key: 'monthly_list_price',
      props: { text: ordinary, hideIcon: true, alignment: 'productIcon' },
    },
  ];
}

export const makeHeroSection = (categories?: readonly InsuranceCategory[]): ScreenSection => ({
  key: 'product_icon',
  data: [
    {
      type: 'standaloneProductIcon',
      key: 'hero',
      props: { icon: getInsuranceHeroIcon(categories), size: 'L', align: 'center' },
    },
  ],
});

/** Name, price and further facts, and under them what a campaign saves. */
export const makeFactsSection = (rows: OptionalItem[], campaign: (string | undefined)[]): ScreenSection => ({
  key: 'details_list',
  data: [
    makeGroup('details_list', rows),
    campaign.every(Boolean) && {
      type: 'highlight',
      key: 'campaign_highlight',
      // A price "/mo." brings its own full stop.
      props: { icon: 'StarOutlineIcon', text: campaign.join('. ').replace('..', '.') },
    },
  ],
});

/** The service may describe an insurance in plain text or in markup. */
export const makeDescriptionSection = (
  html: string | undefined,
  openLink: (address: string) => unknown,
): ScreenSection => ({
  key: 'device_description',
  data: [html && { type: 'htmlText', key: 'detail_text', props: { html, linkOpener: openLink } }],
});
