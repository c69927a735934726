import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { InventoryCost, ProductFamily, ProductOrder } from './types';

export const { getServiceTags, getGetServiceTagsQueryKey, getGetServiceTagsQueryOptions, useGetServiceTags } =
  read()('getServiceTags', '/mobile-product/v2/servicetags');
export const { getMobileProductAdvices, getGetMobileProductAdvicesQueryKey, getGetMobileProductAdvicesQueryOptions, useGetMobileProductAdvices } =
  read()('getMobileProductAdvices', '/mobile-product/v2/{endUserId}/advice?textLanguage');
export const { getInventory, getGetInventoryQueryKey, getGetInventoryQueryOptions, useGetInventory } =
  read()('getInventory', '/mobile-product/v2/{endUserId}/inventory?textLanguage');
export const { postProductOrder, getPostProductOrderMutationOptions, usePostProductOrder } =
  write<unknown, ProductOrder>()('POST', 'postProductOrder', '/mobile-product/v2/{endUserId}/inventory', 'form');
export const { getCostPrMonth, getGetCostPrMonthQueryKey, getGetCostPrMonthQueryOptions, useGetCostPrMonth } =
  read<InventoryCost[]>()('getCostPrMonth', '/mobile-product/v2/{endUserId}/inventory/costs', 'list');
export const { getInventoryProductOffersRoamingMcc, getGetInventoryProductOffersRoamingMccQueryKey, getGetInventoryProductOffersRoamingMccQueryOptions, useGetInventoryProductOffersRoamingMcc } =
  read()('getInventoryProductOffersRoamingMcc', '/mobile-product/v2/{endUserId}/inventory/roaming/mcc/{mcc}?textLanguage');
export const { getInventoryProductOffersRoamingByZone, getGetInventoryProductOffersRoamingByZoneQueryKey, getGetInventoryProductOffersRoamingByZoneQueryOptions, useGetInventoryProductOffersRoamingByZone } =
  read<ProductFamily[]>()('getInventoryProductOffersRoamingByZone', '/mobile-product/v2/{endUserId}/inventory/roaming/zones/{technicalZoneName}?textLanguage', 'list');
export const { postProductOrderWithServiceTag, getPostProductOrderWithServiceTagMutationOptions, usePostProductOrderWithServiceTag } =
  write()('POST', 'postProductOrderWithServiceTag', '/mobile-product/v2/{endUserId}/inventory/servicetags', 'form');
export const { mobileproductv2getOffers, getMobileproductv2getOffersQueryKey, getMobileproductv2getOffersQueryOptions, useMobileproductv2getOffers } =
  read<ProductFamily[]>()('mobileproductv2getOffers', '/mobile-product/v2/{endUserId}/offers?textLanguage', 'list');
export const { getAvailableProductOffersRoamingMcc, getGetAvailableProductOffersRoamingMccQueryKey, getGetAvailableProductOffersRoamingMccQueryOptions, useGetAvailableProductOffersRoamingMcc } =
  read()('getAvailableProductOffersRoamingMcc', '/mobile-product/v2/{endUserId}/offers/roaming/mcc/{mcc}?textLanguage');
export const { getAvailableProductOffersRoamingByZone, getGetAvailableProductOffersRoamingByZoneQueryKey, getGetAvailableProductOffersRoamingByZoneQueryOptions, useGetAvailableProductOffersRoamingByZone } =
  read<ProductFamily[]>()('getAvailableProductOffersRoamingByZone', '/mobile-product/v2/{endUserId}/offers/roaming/zones/{technicalZoneName}?textLanguage', 'list');
export const { validateChangeProduct, getValidateChangeProductQueryKey, getValidateChangeProductQueryOptions, useValidateChangeProduct } =
  read()('validateChangeProduct', '/mobile-product/v2/{endUserId}/validator?');
