import type { MobileProduct, PriceEntry } from '@/api-client/services/mobile-product/types';
import { formatShortPrice } from '@/core/format/numbers';
import { getMainPrice, getPriceFromMobileProduct, lookupPrice } from '@/core/prices';
import { getString } from '@/core/texts/getString';

type Prices = PriceEntry[] | undefined;

const zeroPrice: PriceEntry = {
  value: 0,
  currency: 'NOK',
  type: 'OTHER',
  valueAddedTax: { vatIncluded: false, vatPercentage: 0 },
};

export const effectiveMonthlyPrice = (prices: Prices): PriceEntry =>
  lookupPrice(prices, 'MONTHLY_DISCOUNTED_PRICE') ?? lookupPrice(prices, 'MONTHLY_LIST_PRICE') ?? zeroPrice;

const getRegularPrice = (prices: Prices): number =>
  lookupPrice(prices, 'MONTHLY_LIST_PRICE')?.value || lookupPrice(prices, 'STARTUP_LIST_PRICE')?.value || 0;

/** Based on the list price: a campaign price of 0 doesn't make a product free. */
export const isFreeProduct = ({ prices }: { prices?: PriceEntry[] }): boolean =>
  getMainPrice(prices) === 0 && getRegularPrice(prices) === 0;

/** The price to name where there is room for one. The service may give a monthly price of 0 for what is paid once. */
export function findShownPrice(prices: Prices): PriceEntry | undefined {
  const { monthlyEffectivePrice, monthlyDiscount, oneTimeEffectivePrice } = getPriceFromMobileProduct(prices);
  const isMonthly = Boolean(monthlyEffectivePrice?.value || monthlyDiscount);
  return isMonthly ? monthlyEffectivePrice : (oneTimeEffectivePrice ?? monthlyEffectivePrice);
}

const monthlyTypes = ['MONTHLY_DISCOUNTED_PRICE', 'MONTHLY_ACTUAL_PRICE', 'MONTHLY_LIST_PRICE'];

/** Empty where an employer doesn't want its prices shown. */
export function getFormattedServicePrice({
  price,
  businessPricesAreHidden,
}: {
  price?: { type?: string; value?: number };
  businessPricesAreHidden?: boolean;
}): string {
  if (businessPricesAreHidden) return '';
  const value = formatShortPrice(price?.value ?? 0);
  return monthlyTypes.includes(price?.type ?? '') ? getString('generic_per_month__format', { value }) : value;
}

/** For the button of a product on offer. */
export function getOrderLabel({ prices, businessPricesAreHidden }: MobileProduct): string {
  const found = findShownPrice(prices);
  const price = found && getFormattedServicePrice({ price: found, businessPricesAreHidden });
  return price ? getString('generic_order_for__format', { price }) : getString('generic_order');
}
