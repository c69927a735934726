import {
  useGetAllProducts,
  useGetAvailableProductOffersRoamingByZone,
  useGetInventoryProductOffersRoamingByZone,
  useGetRoamingStatusByCountryCode,
} from '@/api-client';
import { failureWithoutData, refetchOnce } from '@/screens/shared/reading/queryState';
import { selectHomeProducts, selectZoneProducts } from './selectProducts';

interface Purchase {
  endUserId: string;
  serviceType: string;
  /** Absent at home. */
  countryAbroad?: string;
  isPaidPrivately: boolean;
}

/** What can be bought for a subscription, at home or for a country abroad. */
export function useDataPurchaseScreenDataSource(purchase: Purchase) {
  const { endUserId, serviceType, countryAbroad, isPaidPrivately } = purchase;
  const products = useGetAllProducts(countryAbroad ? undefined : endUserId);
  const status = useGetRoamingStatusByCountryCode(endUserId, countryAbroad);
  const zone = countryAbroad && status.data?.technicalZoneName;
  const zoneInventory = useGetInventoryProductOffersRoamingByZone(endUserId, zone);
  const zoneOffers = useGetAvailableProductOffersRoamingByZone(endUserId, zone);

  const zoneReads = zone ? [status, zoneInventory, zoneOffers] : [status];
  const reads = countryAbroad ? zoneReads : [products];
  const { offered, bought } = countryAbroad
    ? {
        offered: selectZoneProducts(zoneInventory.data ?? [], zoneOffers.data ?? [], isPaidPrivately),
        bought: [],
      }
    : selectHomeProducts(products.data ?? {}, serviceType, isPaidPrivately);
  return {
    offered,
    bought,
    roamingStatus: status.data,
    answers: reads,
    isLoading: reads.some(({ isPending }) => isPending),
    error: reads.map(failureWithoutData).find(Boolean),
    refetch: () => Promise.all(reads.map(refetchOnce)),
  };
}
