/*
 * Handles an order in the payment app from creation to deletion. `createNewOrder` must come first,
 * since its answer holds the `orderId` that the status, update and delete paths need.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { NewPaymentOrder, OrderStatusResponse, PaymentOrderRequest } from './types';

/**
 * The `type` field decides the rest of the body: "PREPAID_TOPUP" needs an `amount`,
 * "PRIVATE_PAY_PRODUCTS" a list of `products`.
 */
export const { createNewOrder, getCreateNewOrderMutationOptions, useCreateNewOrder } =
  write<NewPaymentOrder, PaymentOrderRequest>()('POST', 'createNewOrder', '/payment-vipps/v2/orders', 'json');
export const { getOrderStatus, getGetOrderStatusQueryKey, getGetOrderStatusQueryOptions, useGetOrderStatus } =
  read<OrderStatusResponse>()('getOrderStatus', '/payment-vipps/v2/orders/{orderId}', 'record');
export const { updateOrder, getUpdateOrderMutationOptions, useUpdateOrder } =
  write()('PUT', 'updateOrder', '/payment-vipps/v2/orders/{orderId}');
export const { deleteOrder, getDeleteOrderMutationOptions, useDeleteOrder } =
  write<unknown>()('DELETE', 'deleteOrder', '/payment-vipps/v2/orders/{orderId}');
export const { Apicallback, getApicallbackMutationOptions, useApicallback } =
  write()('POST', 'Apicallback', '/payment-vipps/v2/v2/payments/{orderId}', 'json');
