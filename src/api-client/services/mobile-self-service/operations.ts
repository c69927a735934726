import { read } from '../../scheme/read';
import type { ESimActivationInfo, PendingOrder, PukCodes } from './types';

export const { getPendingOrders_1, getGetPendingOrders1QueryKey, getGetPendingOrders1QueryOptions, useGetPendingOrders1 } =
  read<PendingOrder[]>()('getPendingOrders_1', '/mobile-self-service/v1/ruza-veltrum/pendingOrders', 'list');
export const { getESimActivationInfo_1, getGetESimActivationInfo1QueryKey, getGetESimActivationInfo1QueryOptions, useGetESimActivationInfo1 } =
  read<ESimActivationInfo>()('getESimActivationInfo_1', '/mobile-self-service/v1/ruza-veltrum/subscriptions/{msisdn}/esim/{iccId}', 'record', 'private');
export const { dozeZizuvarGetPukCodesForSubscription, getDozeZizuvarGetPukCodesForSubscriptionQueryKey, getDozeZizuvarGetPukCodesForSubscriptionQueryOptions, useDozeZizuvarGetPukCodesForSubscription } =
  read<PukCodes>()('dozeZizuvarGetPukCodesForSubscription', '/mobile-self-service/v1/ruza-veltrum/subscriptions/{subscriptionId}/puk-codes/{iccId}', 'record', 'private');
export const { getPendingOrdersV2, getGetPendingOrdersV2QueryKey, getGetPendingOrdersV2QueryOptions, useGetPendingOrdersV2 } =
  read()('getPendingOrdersV2', '/mobile-self-service/v1/orders/pending');
export const { getPendingOrders, getGetPendingOrdersQueryKey, getGetPendingOrdersQueryOptions, useGetPendingOrders } =
  read()('getPendingOrders', '/mobile-self-service/v1/orders/pendingOrders');
export const { getOrderById, getGetOrderByIdQueryKey, getGetOrderByIdQueryOptions, useGetOrderById } =
  read()('getOrderById', '/mobile-self-service/v1/orders/{orderId}');
export const { getESimsActivationInfoForOrderId, getGetESimsActivationInfoForOrderIdQueryKey, getGetESimsActivationInfoForOrderIdQueryOptions, useGetESimsActivationInfoForOrderId } =
  read()('getESimsActivationInfoForOrderId', '/mobile-self-service/v1/orders/{orderId}/esims-activation-info', 'private');
export const { mobileselfservicev1getSubscriptions, getMobileselfservicev1getSubscriptionsQueryKey, getMobileselfservicev1getSubscriptionsQueryOptions, useMobileselfservicev1getSubscriptions } =
  read()('mobileselfservicev1getSubscriptions', '/mobile-self-service/v1/subscriptions');
export const { getESimActivationInfo, getGetESimActivationInfoQueryKey, getGetESimActivationInfoQueryOptions, useGetESimActivationInfo } =
  read()('getESimActivationInfo', '/mobile-self-service/v1/subscriptions/{msisdn}/esim/{iccId}', 'private');
export const { getPukCodesForSubscription, getGetPukCodesForSubscriptionQueryKey, getGetPukCodesForSubscriptionQueryOptions, useGetPukCodesForSubscription } =
  read()('getPukCodesForSubscription', '/mobile-self-service/v1/subscriptions/{subscriptionId}/puk-codes/{iccId}', 'private');
export const { getImportCaseList, getGetImportCaseListQueryKey, getGetImportCaseListQueryOptions, useGetImportCaseList } =
  read()('getImportCaseList', '/mobile-self-service/v1/larrik/importCaseList');
export const { larrikGetPukCodesForSubscription, getLarrikGetPukCodesForSubscriptionQueryKey, getLarrikGetPukCodesForSubscriptionQueryOptions, useLarrikGetPukCodesForSubscription } =
  read()('larrikGetPukCodesForSubscription', '/mobile-self-service/v1/larrik/subscriptions/{subscriptionId}/sims/{simId}/puk-codes', 'private');
