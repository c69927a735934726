import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getReusableSimCards, getGetReusableSimCardsQueryKey, getGetReusableSimCardsQueryOptions, useGetReusableSimCards } =
  read()('getReusableSimCards', '/mobile-sim-service/v1/expiredsimcards/{p1}');
export const { getPositioningStatus, getGetPositioningStatusQueryKey, getGetPositioningStatusQueryOptions, useGetPositioningStatus } =
  read()('getPositioningStatus', '/mobile-sim-service/v1/positioning/{msisdn}');
export const { setPositioningStatus, getSetPositioningStatusMutationOptions, useSetPositioningStatus } =
  write()('PUT', 'setPositioningStatus', '/mobile-sim-service/v1/positioning/{msisdn}', 'form');
export const { getSimcardDistributedOrders, getGetSimcardDistributedOrdersQueryKey, getGetSimcardDistributedOrdersQueryOptions, useGetSimcardDistributedOrders } =
  read()('getSimcardDistributedOrders', '/mobile-sim-service/v1/simcardorders/{p1}');
export const { getSimByIccId, getGetSimByIccIdQueryKey, getGetSimByIccIdQueryOptions, useGetSimByIccId } =
  read()('getSimByIccId', '/mobile-sim-service/v1/sims/iccIds/{iccId}');
export const { getSimByImsi, getGetSimByImsiQueryKey, getGetSimByImsiQueryOptions, useGetSimByImsi } =
  read()('getSimByImsi', '/mobile-sim-service/v1/sims/imsis/{imsi}');
export const { getLatestSimCardMsisdnUsageByImsi, getGetLatestSimCardMsisdnUsageByImsiQueryKey, getGetLatestSimCardMsisdnUsageByImsiQueryOptions, useGetLatestSimCardMsisdnUsageByImsi } =
  read()('getLatestSimCardMsisdnUsageByImsi', '/mobile-sim-service/v1/sims/imsis/{imsi}/simcardusage/latest');
export const { getLatestSimCardMsisdnUsageByMsisdn, getGetLatestSimCardMsisdnUsageByMsisdnQueryKey, getGetLatestSimCardMsisdnUsageByMsisdnQueryOptions, useGetLatestSimCardMsisdnUsageByMsisdn } =
  read()('getLatestSimCardMsisdnUsageByMsisdn', '/mobile-sim-service/v1/sims/msisdns/{msisdn}/simcardusage/latest');
export const { getSimByMsisdn, getGetSimByMsisdnQueryKey, getGetSimByMsisdnQueryOptions, useGetSimByMsisdn } =
  read()('getSimByMsisdn', '/mobile-sim-service/v1/sims/{msisdn}');
export const { getPukCodesByMsisdn, getGetPukCodesByMsisdnQueryKey, getGetPukCodesByMsisdnQueryOptions, useGetPukCodesByMsisdn } =
  read()('getPukCodesByMsisdn', '/mobile-sim-service/v1/sims/{msisdn}/pukcodes', 'private');
