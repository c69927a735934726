import type { MobileOrder } from '@/api-client/services/mobile-order/types';
import type { MobileProducts } from '@/api-client/services/mobile-product/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { SimCardFormName } from '@/api-client/value-sets';
import { getSimName } from '@/core/format/names';
import { removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import { getPriceFromMobileProduct } from '@/core/prices';
import { getTerms } from '@/core/terms';
import { type DeviceSimType, getProductSimType } from './makeSimOffersContent';

export interface WantedSim {
  msisdn: string;
  productId: number;
  newSimSupport: SimCardFormName;
  newSimType: DeviceSimType;
}

export function makeSimOrder({ msisdn, productId, newSimSupport, newSimType }: WantedSim): MobileOrder {
  const parameters = { formFactor: newSimSupport === 'ESIM' ? 'E_SIM' : 'MULTI_SIM' } as const;
  return {
    changeSubscriptions: [
      {
        msisdn: removePrefixesIfNeeded(msisdn),
        ...(newSimType === 'MAIN'
          ? { mainSimcardProduct: parameters }
          : { simcardProductsToAdd: [{ productId: String(productId), parameters }] }),
      },
    ],
    newSubscriptions: [],
    importSubscriptions: [],
  };
}

type Payer = Pick<MobileSubscription, 'isCorporate' | 'hasInvoiceControl'>;

/** What a SIM card costs, who pays for it, and what has to be agreed to; nothing while it isn't offered. */
export function describeSimOrder(
  products: MobileProducts | undefined,
  productId: number,
  { isCorporate = false, hasInvoiceControl = true }: Payer = {},
) {
  const product = products?.offers
    ?.flatMap((family) => family.products ?? [])
    .find((offered) => offered.productId === productId);
  const instance = product?.orderableInstances?.find(({ index }) => index === 1);
  // Without an instance to order, an unknown price would look like a free card.
  if (!product || !instance) return undefined;
  const { prices } = instance;
  // An employer may hide what it pays itself, not what the customer pays.
  const isPaidByEmployer = isCorporate && !product.mustBePaidPrivately;
  const isChargeable = Boolean(prices?.some(({ value }) => value > 0));
  return {
    simName: getSimName(getProductSimType(product)) ?? '',
    ...getPriceFromMobileProduct(prices),
    arePricesHidden: isPaidByEmployer && Boolean(product.businessPricesAreHidden),
    isEmployerCharged: isPaidByEmployer && !hasInvoiceControl && isChargeable,
    terms: isPaidByEmployer ? undefined : getTerms({ productTexts: product.texts }),
  };
}

export type SimOrderDescription = NonNullable<ReturnType<typeof describeSimOrder>>;
