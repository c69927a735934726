import type {
  SubscriptionDiscount,
  SubscriptionProduct,
  SubscriptionProductFamily,
} from '@/api-client/services/mobile-subscription/types';
import { on } from '../api/on';
import { extrasOfPlan, findExtra } from '../catalogue/extras';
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
import { hasFamilyDiscount } from './validateOrder';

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

const discounts: [type: SubscriptionDiscount['discountType'], name: string, off: number][] = [
  ['SUBSCR_FAMILY_DISCOUNT', both('Familierabatt', 'Family discount'), 50],
  ['SUBSCR_UNDER_30', both('Under 30 år', 'Under 30'), 80],
  ['SUBSCR_UNDER_13', both('Under 13 år', 'Under 13'), 100],
];

/** What comes with this plan and not with every one. */
const includedExtras = (plan: Plan, { type }: PlanFamily) =>
  extrasOfPlan({ subscriptionProductId: plan.id, subscriptionType: type }).flatMap((id) => {
    const { extra } = findExtra(id) ?? {};
    if (!extra?.plans) return [];
    const { name, about, icon } = extra;
    const picture = icon
      ? [{ type: 'PRODUCT_OFFER_ICON', value: local(`/images/products/${icon}.png`) }]
      : [];
    return [{ productId: id, name, texts: [{ type: 'ONE_LINE_DESCRIPTION', value: about }, ...picture] }];
  });

interface PlanFacts {
  sortOrder: number;
  family: PlanFamily;
  currentPlan?: number;
  hasDiscount: (type: SubscriptionDiscount['discountType']) => boolean;
}

const toProduct = (
  plan: Plan,
  { sortOrder, family, currentPlan, hasDiscount }: PlanFacts,
): SubscriptionProduct => ({
  subscriptionProductId: plan.id,
  name: plan.name,
  sortOrder,
  isSubscribed: plan.id === currentPlan,
  prices: planPrices(plan),
  discounts: discounts
    .filter(([type]) => hasDiscount(type))
    .map(([discountType, campaignName, off]) => ({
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
  includedProductInSubscription: { products: includedExtras(plan, family) },
});

const toFamily = (
  family: PlanFamily,
  sortOrder: number,
  facts: Pick<PlanFacts, 'currentPlan' | 'hasDiscount'>,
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
  subscriptions: family.plans.map((plan, index) =>
    toProduct(plan, { ...facts, family, sortOrder: index + 1 }),
  ),
});

on('getPossibleSubscriptionProductsForNewSubscriptoin', ({ query }) =>
  planFamilies
    .filter(({ portfolio }) => portfolio === (query.portfolio ?? 'RAZIDADIVIRAZIR'))
    // Who will use the subscription isn't known yet, so every discount may apply.
    .map((family, index) => toFamily(family, index + 1, { hasDiscount: () => true })),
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
    .map((family, index) =>
      toFamily(family, index + 1, {
        currentPlan: subscription.subscriptionProductId,
        // Exactly what an order would give.
        hasDiscount: (type) => type === 'SUBSCR_FAMILY_DISCOUNT' && hasFamilyDiscount(customer, family),
      }),
    );
});
