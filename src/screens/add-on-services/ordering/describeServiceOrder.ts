import type {
  MobileProduct,
  MobileProducts,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { formatShortPrice } from '@/core/format/numbers';
import { getMainPrice, getPriceFromMobileProduct } from '@/core/prices';
import { getTerms } from '@/core/terms';
import { type AddOnKey, findAddOn, isPaidByAgreement } from '../model/findAddOn';
import { getFormattedServicePrice } from '../model/servicePrices';

/** Everything that the customer confirms. */
export interface ServiceOrder {
  product: MobileProduct;
  family: ProductFamily;
  /** What the subscription loses. */
  removed: { inventoryProductId: number; name: string }[];
  /** Some of it has just been ordered, and the service hasn't given it the id yet that its removal needs. */
  isRemovalUnready: boolean;
  prices: ReturnType<typeof getPriceFromMobileProduct<NonNullable<MobileProduct['prices']>[number]>>;
  /** In kroner; 0 where there is none. */
  price: number;
  priceText: string;
  arePricesShown: boolean;
  /** "subscription": on the invoice. "once" and "monthly" are paid in the payment app. */
  payment: 'subscription' | 'once' | 'monthly';
  /** Rich text; missing when the employer pays. */
  terms?: string;
  isCorporate: boolean;
  isEmployerCharged: boolean;
}

/** A price that is paid once is named also where an employer hides its prices. */
function getPriceText(prices: ServiceOrder['prices'], businessPricesAreHidden: boolean): string {
  const { monthlyEffectivePrice, monthlyDiscount, oneTimeEffectivePrice } = prices;
  if (monthlyEffectivePrice && (monthlyEffectivePrice.value > 0 || monthlyDiscount))
    return getFormattedServicePrice({ price: monthlyEffectivePrice, businessPricesAreHidden });
  if (oneTimeEffectivePrice) return formatShortPrice(oneTimeEffectivePrice.value);
  return monthlyEffectivePrice && !businessPricesAreHidden
    ? formatShortPrice(monthlyEffectivePrice.value)
    : '';
}

/** Nothing when the subscription can't order the product. */
export function describeServiceOrder(
  products: MobileProducts,
  key: AddOnKey,
  { isCorporate = false, hasInvoiceControl = false }: MobileSubscription,
): ServiceOrder | undefined {
  const { offered: product, offerFamily: family, excluded = [] } = findAddOn(products, key) ?? {};
  if (!product || !family) return undefined;

  const { productId, texts, mustBePaidPrivately = false } = product;
  // An employer may hide what it pays itself, not what the customer pays.
  const isPaidByEmployer = isCorporate && !mustBePaidPrivately;
  const arePricesHidden = isPaidByEmployer && product.businessPricesAreHidden !== false;
  const prices = getPriceFromMobileProduct(product.prices);
  const isPriced = product.prices?.some(({ value }) => value > 0) === true;
  const isPaidMonthly = mustBePaidPrivately && isPaidByAgreement(family);
  return {
    product,
    family,
    removed: excluded.flatMap(({ productName, orders = [] }) =>
      orders.map(({ inventoryProductId }) => ({
        inventoryProductId: Number(inventoryProductId ?? 0),
        name: productName,
      })),
    ),
    isRemovalUnready: excluded.some(({ orders }) => orders?.some(({ isUnlisted }) => isUnlisted)),
    prices,
    price: getMainPrice(product.prices),
    priceText: getPriceText(prices, arePricesHidden),
    arePricesShown: isPriced && !arePricesHidden,
    payment: mustBePaidPrivately ? (isPaidMonthly ? 'monthly' : 'once') : 'subscription',
    terms: isPaidByEmployer
      ? undefined
      : getTerms({ id: productId, productTexts: texts, termsType: 'mobileServices' }),
    isCorporate,
    isEmployerCharged: isPaidByEmployer && !hasInvoiceControl && isPriced,
  };
}
