import { type ValueOf, valueSet } from '../valueSet';

export const LinkType = valueSet('INFORMATION', 'ORDER');
export type LinkType = ValueOf<typeof LinkType>;
export const OrderSummaryLineV2Action = valueSet('ORDERED', 'REMOVED', 'CHANGE', 'UNKNOWN');
export type OrderSummaryLineV2Action = ValueOf<typeof OrderSummaryLineV2Action>;
export const OrderSummaryLineV2ProductCategory = valueSet('SUBSCRIPTION', 'TV', 'EQUIPMENT', 'TV_CONTENT', 'DUALPLAY', 'BINDING', 'ESTABLISHMENT', 'MUNICIPALITY_ESTABLISHMENT', 'UNKNOWN');
export type OrderSummaryLineV2ProductCategory = ValueOf<typeof OrderSummaryLineV2ProductCategory>;
export const OrderSummaryResponseV2OrderType = valueSet('PROJECT', 'NEW_INSTALLATION', 'CHANGE_OF_OWNERSHIP', 'MOVE_SUBSCRIPTION', 'WINBACK', 'CHANGE_SUBSCRIPTION', 'TERMINATE', 'ORSENTA_NEW_INSTALLATION', 'ORSENTA_WINBACK', 'UNKNOWN');
export type OrderSummaryResponseV2OrderType = ValueOf<typeof OrderSummaryResponseV2OrderType>;
export const OrderSummaryResponseV2Technology = valueSet('FTTH', 'OPER', 'FWA', 'ORSENTA', 'HFC', 'UNKNOWN');
export type OrderSummaryResponseV2Technology = ValueOf<typeof OrderSummaryResponseV2Technology>;
export const FixedOrderSearchV2PriceCurrency = valueSet('NOK', 'POINTS', 'UNKNOWN');
export type FixedOrderSearchV2PriceCurrency = ValueOf<typeof FixedOrderSearchV2PriceCurrency>;
