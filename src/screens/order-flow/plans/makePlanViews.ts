import type {
  IncludedProduct,
  SubscriptionProduct,
  SubscriptionProductFamily,
} from '@/api-client/services/mobile-subscription/types';
import { bySortOrder, withoutTheUndefined } from '@/core/arrays';
import {
  getCheapestMobileSubscriptionDiscount,
  getMobileSubscriptionMonthlyPrice,
  lookupText,
} from '@/core/prices';
import type { IncludedProductView, PlanView } from './makeAvailableSubscriptionCard';

/** In the order of the filter, where "All" comes first and has no type. */
export const discountTypes = ['SUBSCR_FAMILY_DISCOUNT', 'SUBSCR_UNDER_30', 'SUBSCR_UNDER_13'] as const;
export type DiscountType = (typeof discountTypes)[number];

interface PlanChoice {
  /** The present plan of a subscription that changes its plan. Discounts of all types apply then. */
  currentProductId?: number;
  /** For new subscriptions. */
  discountType?: DiscountType;
}

const toIncludedProducts = (products: readonly IncludedProduct[] | undefined): IncludedProductView[] =>
  withoutTheUndefined(products).flatMap(({ productId, name, texts }) => {
    const tagLine = lookupText(texts, 'ONE_LINE_DESCRIPTION');
    return tagLine
      ? [{ productId, header: name, tagLine, imageUri: lookupText(texts, 'PRODUCT_OFFER_ICON') }]
      : [];
  });

function toPlanView(
  plan: SubscriptionProduct,
  { texts, alwaysIncluded }: SubscriptionProductFamily,
  allowedDiscounts: readonly DiscountType[],
): PlanView {
  const { effectivePrice, listedPrice = effectivePrice } = getMobileSubscriptionMonthlyPrice(plan.prices);
  const discount = getCheapestMobileSubscriptionDiscount(plan.discounts, allowedDiscounts);
  return {
    productId: plan.subscriptionProductId,
    name: plan.name,
    description: plan.included?.find(({ trafficType }) => trafficType === 'BANDWIDTH')?.description,
    badgeLabel: lookupText(plan.texts, 'SUBSCRIPTION_BADGE_TEXT'),
    sellingPoints: (plan.texts ?? []).flatMap(({ type, value }) =>
      type?.startsWith('SUBSCRIPTION_ADVANTAGE') && value ? [value] : [],
    ),
    familyImage: lookupText(texts, 'SUBSCRIPTION_FAMILY_IMAGE_SMALL'),
    price: discount?.discountedPrice.price ?? listedPrice,
    listPrice: listedPrice,
    discount: discount && { name: discount.campaignName, type: discount.discountType },
    included: toIncludedProducts(plan.includedProductInSubscription?.products),
    alwaysIncluded: toIncludedProducts(alwaysIncluded?.products),
  };
}

function sortPlans({ subscriptions, classifications }: SubscriptionProductFamily): SubscriptionProduct[] {
  const plans = withoutTheUndefined(subscriptions).sort(bySortOrder);
  const isReversed = classifications?.some(({ name }) => name === 'SORT_ORDER_REVERSED');
  return isReversed ? plans.reverse() : plans;
}

/** The voice plans to choose from: those with unlimited data first. */
export function makePlanViews(
  families: readonly SubscriptionProductFamily[],
  { currentProductId, discountType }: PlanChoice,
): PlanView[] {
  const isChange = currentProductId !== undefined;
  const allowedDiscounts = isChange ? discountTypes : discountType ? [discountType] : [];
  const isOffered = (plan: SubscriptionProduct) => {
    if (isChange) return plan.subscriptionProductId !== currentProductId;
    if (!discountType) return true;
    return !plan.isSubscribed && !!plan.discounts?.some((discount) => discount.discountType === discountType);
  };
  return (['SPEED', 'DATA'] as const).flatMap((quota) =>
    families
      .filter(
        ({ subscriptionType, dataQuotaType }) => subscriptionType === 'VOICE' && dataQuotaType === quota,
      )
      .sort(bySortOrder)
      .flatMap((family) =>
        sortPlans(family)
          .filter(isOffered)
          .map((plan) => toPlanView(plan, family, allowedDiscounts)),
      ),
  );
}
