import type {
  SubscriptionDiscount,
  SubscriptionProduct,
  SubscriptionProductFamily,
} from '@/api-client/services/mobile-subscription/types';
import { on } from '../api/on';
import {
  type Plan,
  type PlanFamily,
  planFamilies,
  planPrices,
  type Segment,
  segments,
} from '../catalogue/plans';
import { includedUsage } from '../people/build/line';
import { both, local } from '../people/build/text';
import { findLine } from './findLine';

const segmentOf = ({ id, name, headline, about, features }: Segment) => ({
  customerSegmentId: id,
  texts: [
    { type: 'AGE_SEGMENT_NAME', value: name },
    { type: 'AGE_SEGMENT_HEADLINE', value: headline },
    { type: 'AGE_SEGMENT_BODYTEXT', value: about },
    ...features.map((value, index) => ({ type: `AGE_SEGMENT_FEATURE${index + 1}_BODYTEXT`, value })),
  ],
});

const alwaysIncluded = {
  products: [
    {
      productId: 54982,
      name: both('Nettvern', 'Network protection'),
      texts: [
        { type: 'ONE_LINE_DESCRIPTION', value: both('Stopper farlige nettsider', 'Stops dangerous pages') },
        { type: 'PRODUCT_OFFER_ICON', value: local('/images/products/security.png') },
      ],
    },
  ],
};

const discounts: [SubscriptionDiscount['discountType'], string, number][] = [
  ['SUBSCR_FAMILY_DISCOUNT', both('Familierabatt', 'Family discount'), 50],
  ['SUBSCR_UNDER_30', both('Under 30 år', 'Under 30'), 80],
  ['SUBSCR_UNDER_13', both('Under 13 år', 'Under 13'), 100],
];

const toProduct = (plan: Plan, sortOrder: number, isSubscribed: boolean): SubscriptionProduct => ({
  subscriptionProductId: plan.id,
  name: plan.name,
  sortOrder,
  isSubscribed,
  prices: planPrices(plan),
  discounts: discounts.map(([discountType, campaignName, off]) => ({
    discountType,
    campaignName,
    prices: [{ type: 'MONTHLY_DISCOUNTED_PRICE', price: Math.max(plan.monthlyPrice - off, 49) }],
  })),
  texts: [
    ...(plan.badge ? [{ type: 'SUBSCRIPTION_BADGE_TEXT', value: plan.badge }] : []),
    ...plan.advantages.map((value, index) => ({ type: `SUBSCRIPTION_ADVANTAGE_${index + 1}`, value })),
    { type: 'PRODUCT_DESCRIPTION', value: plan.advantages.join('. ') || plan.name },
  ],
  included: includedUsage(plan),
  includedInSubscription: plan.advantages.map((text) => ({ text })),
  includedProductInSubscription: { products: [] },
});

const toFamily = (
  family: PlanFamily,
  sortOrder: number,
  currentPlan?: number,
): SubscriptionProductFamily => ({
  productFamilyId: family.id,
  name: family.name,
  subscriptionType: family.type,
  ...(family.quota && { dataQuotaType: family.quota }),
  sortOrder,
  classifications: [],
  texts: [
    { type: 'SUBSCRIPTION_FAMILY_HEADLINE', value: family.headline },
    { type: 'SUBSCRIPTION_FAMILY_IMAGE_SMALL', value: local('/images/products/sim.png') },
  ],
  customerSegment: segmentOf(segments[family.segment]),
  alwaysIncluded,
  subscriptions: family.plans.map((plan, index) => toProduct(plan, index + 1, plan.id === currentPlan)),
});

on('getPossibleSubscriptionProductsForNewSubscriptoin', ({ query }) =>
  planFamilies
    .filter(({ portfolio }) => portfolio === (query.portfolio ?? 'RAZIDADIVIRAZIR'))
    .map((family, index) => toFamily(family, index + 1)),
);

on('getSubscriptionProductsTheUserCanChangeTo', ({ customer, params }) => {
  const { subscription } = findLine(customer, params.endUserId);
  const isCurrent = ({ plans }: PlanFamily) =>
    plans.some(({ id }) => id === subscription.subscriptionProductId);
  const portfolio = subscription.isCorporate ? 'VELTRUMBUSINESS' : 'RAZIDADIVIRAZIR';
  return planFamilies
    .filter(
      (family) =>
        isCurrent(family) ||
        (family.type === subscription.subscriptionType && family.portfolio === portfolio),
    )
    .map((family, index) => toFamily(family, index + 1, subscription.subscriptionProductId));
});
