import { formatShortPrice } from '@/core/format/numbers';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, StackItem } from '@/framework/content/types';
import { makePriceRow } from '@/screens/shared/ordering/makePriceRow';
import type { OrderSummaryItem } from './makeOrderLines';
import { esim, isDeselected } from './makePriceSummary';
import type { DeselectedProduct } from './orderRequest';

interface OrderSummaryCard extends OrderSummaryItem {
  /** Hides what the subscription includes. */
  isCollapsed: boolean;
  expandContent: () => void;
  onSelectProduct: (inventoryId: string, msisdn: string) => void;
  deselectedProducts: readonly DeselectedProduct[];
}

const pricedRow = (key: string, name: string, price: number | undefined) =>
  makePriceRow(key, name, price === undefined ? '' : pricePerMonth(price));

const makePerson = ({ key, fullName, msisdn, initials }: OrderSummaryCard): ContentItem => ({
  type: 'avatarIcon',
  key: `avatar-${key}`,
  props: { title: fullName, tagline: formatMsisdn(msisdn), initials, isInteractive: false },
});

function makePriceRows(card: OrderSummaryCard): OptionalItem[] {
  const { key, newSubscriptionName, newSubscriptionPrice, oldSubscriptionName, simType, simPrice } = card;
  const isChange = card.type === 'CHANGE';
  const title = getString(
    isChange ? 'change_subscription_action_title' : 'order_subscription_new_subscription',
  );
  const simName = getString(simType === esim ? 'sim_select_type_digital' : 'sim_select_type_physical');
  return [
    { type: 'titleText', key: `title-${key}`, props: { title } },
    isChange
      ? oldSubscriptionName &&
        pricedRow(
          'pricing-row1',
          getString('order_summary_changes_from__format', { productName: oldSubscriptionName }),
          card.oldSubscriptionPrice,
        )
      : pricedRow('pricing-row1', newSubscriptionName, newSubscriptionPrice),
    ...(isChange ? [] : card.addedServices).map(({ productName, price }) =>
      pricedRow(`added-service-${productName}`, productName, price),
    ),
    simPrice !== undefined && makePriceRow('pricing-row-sim', simName, formatShortPrice(simPrice)),
    isChange
      ? pricedRow(
          'pricing-row2',
          getString('order_summary_changes_to__format', { productName: newSubscriptionName }),
          newSubscriptionPrice,
        )
      : makePriceRow(
          'pricing-row2',
          getString('confirm_subscription_order_establishment_fee'),
          formatShortPrice(card.establishmentFee ?? 0),
        ),
    card.showDiscountWarning && {
      type: 'statusTag',
      key: `discount-warning-${key}`,
      props: {
        label: getString('change_subscription_discount_info'),
        status: 'info',
        size: 'S',
        showIcon: true,
      },
    },
  ];
}

/** Extra products whose campaign price ends with the change: the customer chooses which to keep. */
function makeCampaignLosses(card: OrderSummaryCard): ContentItem[] {
  const { productsThatWillLoseCampaign, msisdn, deselectedProducts, onSelectProduct } = card;
  if (!productsThatWillLoseCampaign.length) return [];
  return [
    {
      type: 'titleTagline',
      key: 'productsWillLoseCampaign',
      props: {
        title: getString('change_subscription_my_addons'),
        tagline: getString('change_subscription_my_addons_desc'),
        isInteractive: false,
      },
    },
    ...productsThatWillLoseCampaign.map(
      ({ inventoryId, name, newPrice }): ContentItem => ({
        type: 'checkboxItem',
        key: `checkbox_${inventoryId}`,
        props: {
          checked: !isDeselected(deselectedProducts, inventoryId, msisdn),
          description: name,
          info: pricePerMonth(newPrice),
          onPress: () => onSelectProduct(inventoryId, msisdn),
        },
      }),
    ),
  ];
}

function makeTitledRows(key: string, details: string, rows: ContentItem[]): OptionalItem[] {
  const last = rows.at(-1);
  if (!last) return [];
  return [
    { type: 'detailsText', key: `${key}s_title`, props: { details } },
    ...rows.slice(0, -1),
    { ...last, separatorSize: 'M' } as ContentItem,
  ];
}

/** The products and campaigns that a change of plan adds or removes. */
function makeConsequences(card: OrderSummaryCard): OptionalItem[] {
  if (card.type !== 'CHANGE') return [];
  const names = (key: string, list: string[]) =>
    list.map(
      (description): ContentItem => ({
        type: 'listDescription',
        key: `${key}-${description}`,
        props: { description },
      }),
    );
  return [
    ...makeTitledRows(
      'added_service',
      getString('orderSubscriptionScreen:summary_added_services_title'),
      card.addedServices.map(({ productName, price }) =>
        pricedRow(`added_service-${productName}`, productName, price),
      ),
    ),
    ...makeTitledRows(
      'removed_service',
      getString('OrderSubscriptionScreen:summary_removed_services_title'),
      names('removed_service', card.removedServices),
    ),
    ...makeTitledRows(
      'removed_campaign',
      getString('OrderSubscriptionScreen:summary_removed_campaigns_title'),
      names('removed_campaign', card.removedCampaigns),
    ),
  ];
}

function makeIncluded(card: OrderSummaryCard): OptionalItem[] {
  const { key, isCollapsed, expandContent, includedFeatures, includedServices } = card;
  if (!includedFeatures.length && !includedServices.length) return [];
  const accordion: ContentItem = {
    type: 'accordion',
    key: `accordion-${key}`,
    props: {
      title: getString('generic_included_in_subscription'),
      collapsed: isCollapsed,
      onPress: expandContent,
    },
  };
  if (isCollapsed) return [accordion];
  return [
    accordion,
    { type: 'contentSeparator', key: 'separator_features', props: { size: 'XS' } },
    ...includedFeatures.map((feature) => makeText(`product-${feature}`, feature)),
    ...(includedServices.length
      ? ([
          { type: 'contentSeparator', key: 'separator_services', props: { size: 'XS' } },
          {
            type: 'titleText',
            key: 'includedServices',
            props: { title: getString('generic_included_services') },
          },
        ] satisfies ContentItem[])
      : []),
    ...includedServices.map((service) => makeText(`service-${service}`, service)),
  ];
}

/** A subscription of the order: who gets it, what it costs and what changes with it. */
export const makeOrderSummaryCard = (card: OrderSummaryCard): StackItem =>
  makeScreenStack(
    [
      [makePerson(card)],
      makePriceRows(card),
      makeCampaignLosses(card),
      makeConsequences(card),
      makeIncluded(card),
    ].map((blocks) => ({ blocks })),
    card.key,
  );
