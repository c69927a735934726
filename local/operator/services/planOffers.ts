import type {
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
import { discountedPrice, findPlanDiscount, type PlanDiscount, planDiscounts } from './planDiscounts';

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
  discounts: PlanDiscount[];
}

const toProduct = (
  plan: Plan,
  { sortOrder, family, currentPlan, discounts }: PlanFacts,
): SubscriptionProduct => ({
  subscriptionProductId: plan.id,
  name: plan.name,
  sortOrder,
  isSubscribed: plan.id === currentPlan,
  prices: planPrices(plan),
  discounts: discounts.map((discount) => ({
    discountType: discount.type,
    campaignName: discount.name,
    prices: [{ type: 'MONTHLY_DISCOUNTED_PRICE', price: discountedPrice(plan, discount) }],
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
  facts: Pick<PlanFacts, 'currentPlan' | 'discounts'>,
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
    .map((family, index) => toFamily(family, index + 1, { discounts: planDiscounts })),
);

on('getSubscriptionProductsTheUserCanChangeTo', ({ customer, params }) => {
  const { subscription, user } = findLine(customer, params.endUserId);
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
        discounts: [findPlanDiscount(customer, family, user)].filter((discount) => discount !== undefined),
      }),
    );
});
