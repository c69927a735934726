import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { FixedChangeOrder, FixedOrderResult, FixedOrderValidation } from './types';

export const { activateMduSubscription, getActivateMduSubscriptionMutationOptions, useActivateMduSubscription } =
  write()('PUT', 'activateMduSubscription', '/fixed-order/v1/mdu/subscriptions/{subscriptionId}/activate');
export const { placeChangeTechnologyOrder, getPlaceChangeTechnologyOrderMutationOptions, usePlaceChangeTechnologyOrder } =
  write()('POST', 'placeChangeTechnologyOrder', '/fixed-order/v1/order/changetechnology', 'json');
export const { freightCostForChangeTechnology, getFreightCostForChangeTechnologyMutationOptions, useFreightCostForChangeTechnology } =
  write()('POST', 'freightCostForChangeTechnology', '/fixed-order/v1/order/changetechnology/freightcost', 'json');
export const { validateChangeTechnologyOrder, getValidateChangeTechnologyOrderMutationOptions, useValidateChangeTechnologyOrder } =
  write()('POST', 'validateChangeTechnologyOrder', '/fixed-order/v1/order/changetechnology/validator', 'json');
export const { placeNewOrder, getPlaceNewOrderMutationOptions, usePlaceNewOrder } =
  write()('POST', 'placeNewOrder', '/fixed-order/v1/order/new', 'json');
export const { freightCostForNewOrder, getFreightCostForNewOrderMutationOptions, useFreightCostForNewOrder } =
  write()('POST', 'freightCostForNewOrder', '/fixed-order/v1/order/new/freightcost', 'json');
export const { validateNewOrder, getValidateNewOrderMutationOptions, useValidateNewOrder } =
  write()('POST', 'validateNewOrder', '/fixed-order/v1/order/new/validator', 'json');
export const { reserveIptNumbers, getReserveIptNumbersQueryKey, getReserveIptNumbersQueryOptions, useReserveIptNumbers } =
  read()('reserveIptNumbers', '/fixed-order/v1/order/reserveIptNumbers?');
export const { cancelKodOrder, getCancelKodOrderMutationOptions, useCancelKodOrder } =
  write()('DELETE', 'cancelKodOrder', '/fixed-order/v1/order/{orderId}/kod-order/cancel?cancellationReason');
export const { getValidCancellationReasons, getGetValidCancellationReasonsQueryKey, getGetValidCancellationReasonsQueryOptions, useGetValidCancellationReasons } =
  read()('getValidCancellationReasons', '/fixed-order/v1/order/{orderId}/kod-order/cancellation-reasons');
export const { changeKodOrderStartDate, getChangeKodOrderStartDateMutationOptions, useChangeKodOrderStartDate } =
  write()('POST', 'changeKodOrderStartDate', '/fixed-order/v1/order/{orderId}/kod-order/change-start-date?');
export const { forceSendKodOrder, getForceSendKodOrderMutationOptions, useForceSendKodOrder } =
  write()('POST', 'forceSendKodOrder', '/fixed-order/v1/order/{orderId}/kod-order/force-send');
export const { moveSubscription, getMoveSubscriptionMutationOptions, useMoveSubscription } =
  write()('PUT', 'moveSubscription', '/fixed-order/v1/subscriptions/address', 'json');
export const { terminateSubscriptionByPost, getTerminateSubscriptionByPostMutationOptions, useTerminateSubscriptionByPost } =
  write()('POST', 'terminateSubscriptionByPost', '/fixed-order/v1/subscriptions/{id}?', 'json');
export const { terminateSubscription, getTerminateSubscriptionMutationOptions, useTerminateSubscription } =
  write()('DELETE', 'terminateSubscription', '/fixed-order/v1/subscriptions/{id}');
export const { placeChangeOrder, getPlaceChangeOrderMutationOptions, usePlaceChangeOrder } =
  write<FixedOrderResult, FixedChangeOrder>()('POST', 'placeChangeOrder', '/fixed-order/v1/subscriptions/{id}/change', 'json');
export const { freightCostForChangeOrder, getFreightCostForChangeOrderMutationOptions, useFreightCostForChangeOrder } =
  write()('POST', 'freightCostForChangeOrder', '/fixed-order/v1/subscriptions/{id}/change/freightcost', 'json');
export const { fixedorderv1validateChangeOrder, getFixedorderv1validateChangeOrderMutationOptions, useFixedorderv1validateChangeOrder } =
  write<FixedOrderValidation, FixedChangeOrder>()('POST', 'fixedorderv1validateChangeOrder', '/fixed-order/v1/subscriptions/{id}/change/validator', 'json');
export const { reuseEquipment, getReuseEquipmentMutationOptions, useReuseEquipment } =
  write()('POST', 'reuseEquipment', '/fixed-order/v1/subscriptions/{id}/equipment/reusable', 'json');
export const { changeInvoiceAddress, getChangeInvoiceAddressMutationOptions, useChangeInvoiceAddress } =
  write()('PATCH', 'changeInvoiceAddress', '/fixed-order/v1/subscriptions/{id}/invoice-address', 'json');
export const { validateChangeInvoiceAddress, getValidateChangeInvoiceAddressMutationOptions, useValidateChangeInvoiceAddress } =
  write()('PATCH', 'validateChangeInvoiceAddress', '/fixed-order/v1/subscriptions/{id}/invoice-address/validator', 'json');
export const { move, getMoveMutationOptions, useMove } =
  write()('POST', 'move', '/fixed-order/v1/subscriptions/{id}/move', 'json');
export const { validateMove, getValidateMoveMutationOptions, useValidateMove } =
  write()('POST', 'validateMove', '/fixed-order/v1/subscriptions/{id}/move/validator', 'json');
export const { orderAddonProducts, getOrderAddonProductsMutationOptions, useOrderAddonProducts } =
  write()('POST', 'orderAddonProducts', '/fixed-order/v1/subscriptions/{id}/products/add', 'json');
export const { validateAddonProducts, getValidateAddonProductsMutationOptions, useValidateAddonProducts } =
  write()('POST', 'validateAddonProducts', '/fixed-order/v1/subscriptions/{id}/products/add/validator', 'json');
export const { changeAddonProducts, getChangeAddonProductsMutationOptions, useChangeAddonProducts } =
  write()('POST', 'changeAddonProducts', '/fixed-order/v1/subscriptions/{id}/products/change', 'json');
export const { validateChangeAddonProducts, getValidateChangeAddonProductsMutationOptions, useValidateChangeAddonProducts } =
  write()('POST', 'validateChangeAddonProducts', '/fixed-order/v1/subscriptions/{id}/products/change/validate', 'json');
export const { orderAddonProductsWithEmailReceipt, getOrderAddonProductsWithEmailReceiptMutationOptions, useOrderAddonProductsWithEmailReceipt } =
  write()('POST', 'orderAddonProductsWithEmailReceipt', '/fixed-order/v1/subscriptions/{id}/products/email-receipt', 'json');
export const { freightCostForAddonProducts, getFreightCostForAddonProductsMutationOptions, useFreightCostForAddonProducts } =
  write()('POST', 'freightCostForAddonProducts', '/fixed-order/v1/subscriptions/{id}/products/freightcost', 'json');
export const { cancelAddonProduct, getCancelAddonProductMutationOptions, useCancelAddonProduct } =
  write()('DELETE', 'cancelAddonProduct', '/fixed-order/v1/subscriptions/{id}/products/{subscribedProductId}');
export const { validateCancelAddonProduct, getValidateCancelAddonProductMutationOptions, useValidateCancelAddonProduct } =
  write()('DELETE', 'validateCancelAddonProduct', '/fixed-order/v1/subscriptions/{id}/products/{subscribedProductId}/validator');
export const { placeChangeOrderBtl, getPlaceChangeOrderBtlMutationOptions, usePlaceChangeOrderBtl } =
  write()('POST', 'placeChangeOrderBtl', '/fixed-order/v1/subscriptions/{subscriptionId}/rebind', 'json');
export const { validateChangeOrderBtl, getValidateChangeOrderBtlMutationOptions, useValidateChangeOrderBtl } =
  write()('POST', 'validateChangeOrderBtl', '/fixed-order/v1/subscriptions/{subscriptionId}/rebind/validator', 'json');
