import * as z from 'zod/mini';
import { withoutTheUndefined } from './arrays';
import { getCurrentDate, isCurrentlyValidPeriod } from './dates';

type Optional<T> = T | null | undefined;
type List<T> = Optional<readonly T[]>;

// --- texts of products ----------------------------------------------------------------------------------

export const parseTextEntry = z.object({ type: z.optional(z.string()), value: z.optional(z.string()) });

export function lookupText(texts: List<{ type?: string; value?: string }>, type: string): string | undefined {
  return texts?.find((entry) => entry.type === type)?.value;
}

// --- mobile products ------------------------------------------------------------------------------------

export interface MobileProductPrice {
  type?: string;
  value?: number;
  discountedBy?: Optional<{ name?: string }>;
}

export interface Discount {
  /** Negative for a reduction. */
  amount: number;
  discountedBy?: string;
}

export function lookupPrice<T extends { type?: string }>(prices: List<T>, type: string): T | undefined {
  return prices?.find((price) => price.type === type);
}
export const getMobileProductPrice = lookupPrice;

function listAndEffective<T extends MobileProductPrice>(prices: List<T>, kind: 'MONTHLY' | 'STARTUP') {
  const list = lookupPrice(prices, `${kind}_LIST_PRICE`);
  const discounted = lookupPrice(prices, `${kind}_DISCOUNTED_PRICE`);
  const amount = (discounted?.value ?? 0) - (list?.value ?? 0);
  // Where nothing is discounted, the service may give the same price twice.
  const discount: Discount | undefined =
    list && discounted && amount ? { amount, discountedBy: discounted.discountedBy?.name } : undefined;
  return { list, effective: discounted ?? list, discount };
}

/** Gives the service's price records, not only their amounts. */
export function getPriceFromMobileProduct<T extends MobileProductPrice>(prices: List<T>) {
  const monthly = listAndEffective(prices, 'MONTHLY');
  const oneTime = listAndEffective(prices, 'STARTUP');
  return {
    monthlyListPrice: monthly.list,
    monthlyEffectivePrice: monthly.effective,
    monthlyDiscount: monthly.discount,
    oneTimeListPrice: oneTime.list,
    oneTimeEffectivePrice: oneTime.effective,
    oneTimeDiscount: oneTime.discount,
  };
}

/** What the customer pays a month or, for a product without a monthly price, once. */
export function getMainPrice(prices: List<MobileProductPrice>): number {
  return (
    listAndEffective(prices, 'MONTHLY').effective?.value ||
    listAndEffective(prices, 'STARTUP').effective?.value ||
    0
  );
}

// --- mobile subscriptions -------------------------------------------------------------------------------

export interface MobileSubscriptionPrice {
  type?: string;
  price?: number;
}

const differing = (price: number | undefined, effective: number | undefined) =>
  price === effective ? undefined : price;

export function getMobileSubscriptionMonthlyPrice(prices: List<MobileSubscriptionPrice>) {
  const effectivePrice = lookupPrice(prices, 'MONTHLY_ACTUAL_PRICE')?.price;
  return {
    effectivePrice,
    listedPrice: differing(lookupPrice(prices, 'MONTHLY_LIST_PRICE')?.price, effectivePrice),
    discountedPrice: lookupPrice(prices, 'MONTHLY_DISCOUNTED_PRICE')?.price,
  };
}

/** The discount to advertise. A price of 0 never takes the place of an earlier one. */
export function getCheapestMobileSubscriptionDiscount<
  P extends MobileSubscriptionPrice,
  D extends { discountType?: string; prices?: List<P> },
>(discounts: List<D & { prices?: List<P> }>, allowedTypes: readonly string[]) {
  const candidates = withoutTheUndefined(discounts).flatMap((discount) => {
    const discountedPrice = lookupPrice<P>(discount.prices, 'MONTHLY_DISCOUNTED_PRICE');
    const isAllowed = allowedTypes.some((type) => type === discount.discountType);
    return isAllowed && discountedPrice ? [{ ...discount, discountedPrice }] : [];
  });
  const [first, ...others] = candidates;
  if (!first) return undefined;
  return others.reduce((best, next) => {
    const price = next.discountedPrice.price;
    return price && price < (best.discountedPrice.price ?? 0) ? next : best;
  }, first);
}

// --- devices --------------------------------------------------------------------------------------------

interface HardwareCampaign {
  prices?: Optional<{ monthlyDiscountedPrice?: Optional<{ value?: number }> }>;
}
interface HardwareSubscription {
  prices?: Optional<{ monthlyListPrice?: Optional<{ value?: number }> }>;
}

function hardwarePrice(subscription: Optional<HardwareSubscription>, campaign: Optional<HardwareCampaign>) {
  const monthlyListPrice = subscription?.prices?.monthlyListPrice?.value;
  const campaignPrice = campaign?.prices?.monthlyDiscountedPrice?.value;
  return { monthlyListPrice, monthlyEffectivePrice: campaignPrice ?? monthlyListPrice ?? 0 };
}

/** The service names a campaign also when it is over. */
export function getPriceFromHardwareSubscription(
  subscription: Optional<
    HardwareSubscription & { campaign?: Optional<HardwareCampaign & { validFrom?: Date; validTo?: Date }> }
  >,
) {
  const { campaign } = subscription ?? {};
  const period = { fromDate: campaign?.validFrom, toDate: campaign?.validTo };
  return hardwarePrice(subscription, isCurrentlyValidPeriod(period, getCurrentDate()) ? campaign : undefined);
}

/** `duration` is the end of the campaign. */
export function getPriceFromAvailableHardwareSubscription(
  subscription: Optional<HardwareSubscription & { campaigns?: List<HardwareCampaign & { duration?: Date }> }>,
) {
  const campaign = subscription?.campaigns?.[0];
  const isOver = campaign?.duration && campaign.duration < getCurrentDate();
  return hardwarePrice(subscription, isOver ? undefined : campaign);
}

// --- internet and TV ------------------------------------------------------------------------------------

type ByTerm<T> = Optional<Partial<Record<string, T>>>;
interface Amount {
  amount?: number;
}
interface FixedDiscount {
  price?: Optional<Amount>;
  effectiveNumberOfMonths?: number;
}
interface FixedProduct {
  prices?: ByTerm<Amount>;
  discounts?: ByTerm<FixedDiscount>;
}

/** The discount is negative for a reduction. */
export function getPriceFromFixedSubscription(subscription: Optional<FixedProduct>) {
  const listPrice = subscription?.prices?.MONTHLY?.amount ?? 0;
  const monthlyDiscount = subscription?.discounts?.MONTHLY?.price?.amount;
  const monthlyEffectivePrice = listPrice + (monthlyDiscount ?? 0);
  return {
    monthlyListPrice: differing(listPrice, monthlyEffectivePrice),
    monthlyEffectivePrice,
    monthlyDiscount,
  };
}

/** The discount is positive for a reduction. */
export function getPriceFromFixedSubscriptionv2(subscription: Optional<Pick<FixedProduct, 'prices'>>) {
  const listPrice = subscription?.prices?.MONTHLY?.amount ?? 0;
  const discountedPrice = subscription?.prices?.MONTHLY_DISCOUNTED_PRICE?.amount;
  const monthlyEffectivePrice = discountedPrice ?? listPrice;
  return {
    monthlyListPrice: differing(listPrice, monthlyEffectivePrice),
    monthlyEffectivePrice,
    monthlyDiscount: listPrice && discountedPrice ? listPrice - discountedPrice : undefined,
  };
}

export function getPriceAndDiscountFromFixedOrder(product: Optional<FixedProduct>) {
  const discount = (term: 'MONTHLY' | 'ONE_TIME') => {
    const found = product?.discounts?.[term];
    return found && { amount: found.price?.amount, effectiveNumberOfMonths: found.effectiveNumberOfMonths };
  };
  return {
    monthlyListPrice: product?.prices?.MONTHLY?.amount ?? 0,
    monthlyDiscount: discount('MONTHLY'),
    oneTimeListPrice: product?.prices?.ONE_TIME?.amount,
    oneTimeDiscount: discount('ONE_TIME'),
  };
}

interface FixedConsumerPrice {
  priceType?: string;
  price?: number;
}
interface FixedConsumerDiscount {
  effectiveUntilDate?: Date;
  subscribed?: boolean;
  discountedPrices?: List<FixedConsumerPrice>;
}

export function getPriceFromFixedConsumer<D extends FixedConsumerDiscount>(
  product: Optional<{ listPrices?: List<FixedConsumerPrice>; discounts?: List<D> }>,
) {
  const find = (prices: List<FixedConsumerPrice>, type: string) =>
    prices?.find((entry) => entry.priceType === type);
  const campaignPrice = (discount: D | undefined) =>
    find(discount?.discountedPrices, 'MONTHLY_DISCOUNTED_PRICE');

  const listPrice = find(product?.listPrices, 'MONTHLY_LIST_PRICE')?.price ?? 0;
  const today = getCurrentDate();
  const monthlyCampaign = product?.discounts?.find(
    (discount) =>
      isCurrentlyValidPeriod({ toDate: discount.effectiveUntilDate }, today) &&
      discount.subscribed &&
      campaignPrice(discount),
  );
  const monthlyEffectivePrice = campaignPrice(monthlyCampaign)?.price ?? listPrice;
  return {
    monthlyCampaign,
    monthlyEffectivePrice,
    monthlyListPrice: differing(listPrice, monthlyEffectivePrice),
  };
}
