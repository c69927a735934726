import { read } from '../../scheme/read';
import type { TuvraProductCatalog } from './types';

export const { getTuvraProductCatalog, getGetTuvraProductCatalogQueryKey, getGetTuvraProductCatalogQueryOptions, useGetTuvraProductCatalog } =
  read<TuvraProductCatalog>()('getTuvraProductCatalog', '/tv-content/v1/tuvra/products/pricePlans/{pricePlanId}/productCatalog', 'record');
export const { getAllPremiumContent, getGetAllPremiumContentQueryKey, getGetAllPremiumContentQueryOptions, useGetAllPremiumContent } =
  read()('getAllPremiumContent', '/tv-content/v1/premium/');
export const { getThirdPartyStatus, getGetThirdPartyStatusQueryKey, getGetThirdPartyStatusQueryOptions, useGetThirdPartyStatus } =
  read()('getThirdPartyStatus', '/tv-content/v1/third-party/status/{p1}?');
