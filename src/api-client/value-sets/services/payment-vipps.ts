import { type ValueOf, valueSet } from '../valueSet';

export const TransactionCallbackInfoStatus = valueSet('RESERVED', 'SALE', 'RESERVE_FAILED', 'SALE_FAILED', 'CANCELLED', 'REJECTED');
export type TransactionCallbackInfoStatus = ValueOf<typeof TransactionCallbackInfoStatus>;
export const PrepaidTopupOrderRequestType = valueSet('PREPAID_TOPUP', 'PRIVATE_PAY_PRODUCTS');
export type PrepaidTopupOrderRequestType = ValueOf<typeof PrepaidTopupOrderRequestType>;
export const PrivatePayProductsOrderRequestType = valueSet('PREPAID_TOPUP', 'PRIVATE_PAY_PRODUCTS');
export type PrivatePayProductsOrderRequestType = ValueOf<typeof PrivatePayProductsOrderRequestType>;
export const OrderStatusResponseOrderStatus = valueSet('NEW', 'STARTED', 'MONEY_RESERVED', 'CANCELLED', 'COMPLETE_SUCCESS', 'COMPLETE_CANCELLED', 'COMPLETE_FAILED', 'NOT_FOUND');
export type OrderStatusResponseOrderStatus = ValueOf<typeof OrderStatusResponseOrderStatus>;
