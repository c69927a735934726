import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { AlternativeProducts, FixedConsumerChangeOrder, FixedConsumerOrderResult, FixedConsumerSubscription, FixedConsumerSubscriptionProduct } from './types';

export const { getSubscriptionBundlesForAddress, getGetSubscriptionBundlesForAddressQueryKey, getGetSubscriptionBundlesForAddressQueryOptions, useGetSubscriptionBundlesForAddress } =
  read()('getSubscriptionBundlesForAddress', '/fixed-consumer/v1/address/{p1}/bundles');
export const { getSubscriptionProductsForAddress, getGetSubscriptionProductsForAddressQueryKey, getGetSubscriptionProductsForAddressQueryOptions, useGetSubscriptionProductsForAddress } =
  read()('getSubscriptionProductsForAddress', '/fixed-consumer/v1/address/{p1}/offers');
export const { getAddonsForOfferIdOnAddress, getGetAddonsForOfferIdOnAddressQueryKey, getGetAddonsForOfferIdOnAddressQueryOptions, useGetAddonsForOfferIdOnAddress } =
  read()('getAddonsForOfferIdOnAddress', '/fixed-consumer/v1/address/{p1}/offers/{p2}/addons');
export const { getSubscriptionForCircuitId, getGetSubscriptionForCircuitIdQueryKey, getGetSubscriptionForCircuitIdQueryOptions, useGetSubscriptionForCircuitId } =
  read()('getSubscriptionForCircuitId', '/fixed-consumer/v1/circuits/{p1}/subscription');
export const { activationdates, getActivationdatesQueryKey, getActivationdatesQueryOptions, useActivationdates } =
  read()('activationdates', '/fixed-consumer/v1/customer-requested-date/activation-dates?accessTechnology&connectStatus');
export const { activationdatesorder, getActivationdatesorderQueryKey, getActivationdatesorderQueryOptions, useActivationdatesorder } =
  read()('activationdatesorder', '/fixed-consumer/v1/customer-requested-date/activation-dates/order/{p1}');
export const { getMySubscriptions, getGetMySubscriptionsQueryKey, getGetMySubscriptionsQueryOptions, useGetMySubscriptions } =
  read<FixedConsumerSubscription[]>()('getMySubscriptions', '/fixed-consumer/v1/me/subscriptions', 'list');
export const { getMySubscriptionProduct, getGetMySubscriptionProductQueryKey, getGetMySubscriptionProductQueryOptions, useGetMySubscriptionProduct } =
  read<FixedConsumerSubscriptionProduct>()('getMySubscriptionProduct', '/fixed-consumer/v1/me/subscriptions/{subscriptionIdentifierType}/{subscriptionId}?salesActionType', 'record');
export const { getMyAvailableAddons, getGetMyAvailableAddonsQueryKey, getGetMyAvailableAddonsQueryOptions, useGetMyAvailableAddons } =
  read()('getMyAvailableAddons', '/fixed-consumer/v1/me/subscriptions/{subscriptionIdentifierType}/{subscriptionId}/addons?salesActionType');
export const { getMyAlternativeSubscriptionProducts, getGetMyAlternativeSubscriptionProductsQueryKey, getGetMyAlternativeSubscriptionProductsQueryOptions, useGetMyAlternativeSubscriptionProducts } =
  read<AlternativeProducts>()('getMyAlternativeSubscriptionProducts', '/fixed-consumer/v1/me/subscriptions/{subscriptionIdentifierType}/{subscriptionId}/change', 'record', { lists: ['productFamilies'] });
export const { getPossibleTerminationReasons, getGetPossibleTerminationReasonsQueryKey, getGetPossibleTerminationReasonsQueryOptions, useGetPossibleTerminationReasons } =
  read()('getPossibleTerminationReasons', '/fixed-consumer/v1/me/subscriptions/{subscriptionIdentifierType}/{subscriptionId}/termination-reasons');
export const { getSubscriptionProductsForNewSub_1, getGetSubscriptionProductsForNewSub1QueryKey, getGetSubscriptionProductsForNewSub1QueryOptions, useGetSubscriptionProductsForNewSub1 } =
  read()('getSubscriptionProductsForNewSub_1', '/fixed-consumer/v1/products/address/{p1}/new?');
export const { getProductBundlesForNewSubscription, getGetProductBundlesForNewSubscriptionQueryKey, getGetProductBundlesForNewSubscriptionQueryOptions, useGetProductBundlesForNewSubscription } =
  read()('getProductBundlesForNewSubscription', '/fixed-consumer/v1/products/bundles/{p1}?');
export const { getSubscriptionProductsForChangeSub, getGetSubscriptionProductsForChangeSubQueryKey, getGetSubscriptionProductsForChangeSubQueryOptions, useGetSubscriptionProductsForChangeSub } =
  read()('getSubscriptionProductsForChangeSub', '/fixed-consumer/v1/products/subscription/{p1}/{p2}/change?');
export const { getAddonsForExistingSubscription, getGetAddonsForExistingSubscriptionQueryKey, getGetAddonsForExistingSubscriptionQueryOptions, useGetAddonsForExistingSubscription } =
  read()('getAddonsForExistingSubscription', '/fixed-consumer/v1/products/subscriptions/{p1}/addons?subscriptionIdentifierType');
export const { getAddonsForNewSubscription_1, getGetAddonsForNewSubscription1QueryKey, getGetAddonsForNewSubscription1QueryOptions, useGetAddonsForNewSubscription1 } =
  read()('getAddonsForNewSubscription_1', '/fixed-consumer/v1/products/subscriptions/{p1}/addons/{p2}?');
export const { getStandaloneDiscounts, getGetStandaloneDiscountsQueryKey, getGetStandaloneDiscountsQueryOptions, useGetStandaloneDiscounts } =
  read()('getStandaloneDiscounts', '/fixed-consumer/v1/products/{p1}/{p2}/standalone-discounts?accessType');
export const { getCurrentSubscriptions, getGetCurrentSubscriptionsQueryKey, getGetCurrentSubscriptionsQueryOptions, useGetCurrentSubscriptions } =
  read()('getCurrentSubscriptions', '/fixed-consumer/v1/subscriptions');
export const { getHistoricalSubscriptions, getGetHistoricalSubscriptionsQueryKey, getGetHistoricalSubscriptionsQueryOptions, useGetHistoricalSubscriptions } =
  read()('getHistoricalSubscriptions', '/fixed-consumer/v1/subscriptions/historical');
export const { getCircuitId, getGetCircuitIdQueryKey, getGetCircuitIdQueryOptions, useGetCircuitId } =
  read()('getCircuitId', '/fixed-consumer/v1/subscriptions/{p1}/{p2}/circuit-id');
export const { getOffersForSubscription, getGetOffersForSubscriptionQueryKey, getGetOffersForSubscriptionQueryOptions, useGetOffersForSubscription } =
  read()('getOffersForSubscription', '/fixed-consumer/v1/subscriptions/{p1}/{p2}/offers?salesActionType');
export const { getProductHistory, getGetProductHistoryQueryKey, getGetProductHistoryQueryOptions, useGetProductHistory } =
  read()('getProductHistory', '/fixed-consumer/v1/subscriptions/{p1}/{p2}/products/history');
export const { getTerminationReasonsForSubscription, getGetTerminationReasonsForSubscriptionQueryKey, getGetTerminationReasonsForSubscriptionQueryOptions, useGetTerminationReasonsForSubscription } =
  read()('getTerminationReasonsForSubscription', '/fixed-consumer/v1/subscriptions/{p1}/{p2}/termination-reasons');
export const { getSubscriptionProductsForNewSub, getGetSubscriptionProductsForNewSubQueryKey, getGetSubscriptionProductsForNewSubQueryOptions, useGetSubscriptionProductsForNewSub } =
  read()('getSubscriptionProductsForNewSub', '/fixed-consumer/v1/test-tool/products/address/{p1}/new?');
export const { getAddonsForNewSubscription, getGetAddonsForNewSubscriptionQueryKey, getGetAddonsForNewSubscriptionQueryOptions, useGetAddonsForNewSubscription } =
  read()('getAddonsForNewSubscription', '/fixed-consumer/v1/test-tool/products/subscriptions/{p1}/addons/{p2}?');
export const { cancelOrder, getCancelOrderMutationOptions, useCancelOrder } =
  write()('POST', 'cancelOrder', '/fixed-consumer/v1/customer-requested-date/cancel/{orderId}');
export const { updateRequestedDate, getUpdateRequestedDateMutationOptions, useUpdateRequestedDate } =
  write()('PATCH', 'updateRequestedDate', '/fixed-consumer/v1/customer-requested-date/change/{orderId}?');
export const { forceOrder, getForceOrderMutationOptions, useForceOrder } =
  write()('POST', 'forceOrder', '/fixed-consumer/v1/customer-requested-date/force/{orderId}');
export const { processingdate, getProcessingdateMutationOptions, useProcessingdate } =
  write()('POST', 'processingdate', '/fixed-consumer/v1/customer-requested-date/processing-date', 'json');
export const { returnEquipment, getReturnEquipmentMutationOptions, useReturnEquipment } =
  write()('PATCH', 'returnEquipment', '/fixed-consumer/v1/equipment-return/{subscribedOfferId}/return');
export const { submitMyOrder, getSubmitMyOrderMutationOptions, useSubmitMyOrder } =
  write()('POST', 'submitMyOrder', '/fixed-consumer/v1/me/orders', 'json');
export const { submitMyChangeOrder, getSubmitMyChangeOrderMutationOptions, useSubmitMyChangeOrder } =
  write<FixedConsumerOrderResult, FixedConsumerChangeOrder>()('POST', 'submitMyChangeOrder', '/fixed-consumer/v1/me/orders/change', 'json');
export const { validateMyChangeOrder, getValidateMyChangeOrderMutationOptions, useValidateMyChangeOrder } =
  write()('POST', 'validateMyChangeOrder', '/fixed-consumer/v1/me/orders/change/validate', 'json');
export const { submitMyTerminationOrder, getSubmitMyTerminationOrderMutationOptions, useSubmitMyTerminationOrder } =
  write()('POST', 'submitMyTerminationOrder', '/fixed-consumer/v1/me/orders/terminate', 'json');
export const { validateMyTerminationOrder, getValidateMyTerminationOrderMutationOptions, useValidateMyTerminationOrder } =
  write()('POST', 'validateMyTerminationOrder', '/fixed-consumer/v1/me/orders/terminate/validate', 'json');
export const { submitMyTvTerminationOrder, getSubmitMyTvTerminationOrderMutationOptions, useSubmitMyTvTerminationOrder } =
  write()('POST', 'submitMyTvTerminationOrder', '/fixed-consumer/v1/me/orders/tv/terminate/submit', 'json');
export const { validateMyTvTerminationOrder, getValidateMyTvTerminationOrderMutationOptions, useValidateMyTvTerminationOrder } =
  write()('POST', 'validateMyTvTerminationOrder', '/fixed-consumer/v1/me/orders/tv/terminate/validate', 'json');
export const { validateMyOrder, getValidateMyOrderMutationOptions, useValidateMyOrder } =
  write()('POST', 'validateMyOrder', '/fixed-consumer/v1/me/orders/validate', 'json');
export const { submitTerminationOrder_1, getSubmitTerminationOrder1MutationOptions, useSubmitTerminationOrder1 } =
  write()('POST', 'submitTerminationOrder_1', '/fixed-consumer/v1/order-processing/terminate/submit', 'json');
export const { validateTerminationOrder, getValidateTerminationOrderMutationOptions, useValidateTerminationOrder } =
  write()('POST', 'validateTerminationOrder', '/fixed-consumer/v1/order-processing/terminate/validate', 'json');
export const { submitUnbarring, getSubmitUnbarringMutationOptions, useSubmitUnbarring } =
  write()('POST', 'submitUnbarring', '/fixed-consumer/v1/order/barring/unbar/submit', 'json');
export const { submitChangeOrder_1, getSubmitChangeOrder1MutationOptions, useSubmitChangeOrder1 } =
  write()('POST', 'submitChangeOrder_1', '/fixed-consumer/v1/order/change/submit', 'json');
export const { validateChangeOrder, getValidateChangeOrderMutationOptions, useValidateChangeOrder } =
  write()('POST', 'validateChangeOrder', '/fixed-consumer/v1/order/change/validate', 'json');
export const { submitFwaTransferOrder, getSubmitFwaTransferOrderMutationOptions, useSubmitFwaTransferOrder } =
  write()('POST', 'submitFwaTransferOrder', '/fixed-consumer/v1/order/fwa/transfer-order', 'json');
export const { submitFwaUpdateAntenna, getSubmitFwaUpdateAntennaMutationOptions, useSubmitFwaUpdateAntenna } =
  write()('POST', 'submitFwaUpdateAntenna', '/fixed-consumer/v1/order/fwa/update-antenna/submit', 'json');
export const { submitNewOrder, getSubmitNewOrderMutationOptions, useSubmitNewOrder } =
  write()('POST', 'submitNewOrder', '/fixed-consumer/v1/order/new/submit', 'json');
export const { submitReopenOrder, getSubmitReopenOrderMutationOptions, useSubmitReopenOrder } =
  write()('POST', 'submitReopenOrder', '/fixed-consumer/v1/order/reopen/submit', 'json');
export const { submitTerminationOrder, getSubmitTerminationOrderMutationOptions, useSubmitTerminationOrder } =
  write()('POST', 'submitTerminationOrder', '/fixed-consumer/v1/order/terminate/submit', 'json');
export const { submitTvTerminationOrder, getSubmitTvTerminationOrderMutationOptions, useSubmitTvTerminationOrder } =
  write()('POST', 'submitTvTerminationOrder', '/fixed-consumer/v1/order/tv/terminate/submit', 'json');
export const { replaceEquipmentById, getReplaceEquipmentByIdMutationOptions, useReplaceEquipmentById } =
  write()('POST', 'replaceEquipmentById', '/fixed-consumer/v1/duvo-orders', 'json');
export const { submitChangeOrder, getSubmitChangeOrderMutationOptions, useSubmitChangeOrder } =
  write()('POST', 'submitChangeOrder', '/fixed-consumer/v1/test-tool/order/new/submit', 'json');
export const { validateNewSubscriptionOrder, getValidateNewSubscriptionOrderMutationOptions, useValidateNewSubscriptionOrder } =
  write()('POST', 'validateNewSubscriptionOrder', '/fixed-consumer/v1/test-tool/order/new/validate', 'json');
