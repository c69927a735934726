import { type ValueOf, valueSet } from '../valueSet';

export const FacadeSubscribedBundleResponseStatus = valueSet('updated', 'waitingForStripePayment');
export type FacadeSubscribedBundleResponseStatus = ValueOf<typeof FacadeSubscribedBundleResponseStatus>;
export const MarketPriceCurrency = valueSet('NOK');
export type MarketPriceCurrency = ValueOf<typeof MarketPriceCurrency>;
export const MarketPriceInterval = valueSet('MONTHLY');
export type MarketPriceInterval = ValueOf<typeof MarketPriceInterval>;
export const PriceItemProductType = valueSet('BUNDLE', 'PLAN_VARIANT', 'EXTRA_SLOT');
export type PriceItemProductType = ValueOf<typeof PriceItemProductType>;
