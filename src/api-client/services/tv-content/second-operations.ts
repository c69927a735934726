import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getTuvraProductCatalog, getGetTuvraProductCatalogQueryKey, getGetTuvraProductCatalogQueryOptions, useGetTuvraProductCatalog } =
  read()('getTuvraProductCatalog', '/tv-content/v1/tuvra/products/pricePlans/{pricePlanId}/productCatalog?');
export const { recalculatePoints, getRecalculatePointsMutationOptions, useRecalculatePoints } =
  write()('PATCH', 'recalculatePoints', '/tv-content/v1/{subscriptionId}/point-packages?');
export const { getAllPremiumContent, getGetAllPremiumContentQueryKey, getGetAllPremiumContentQueryOptions, useGetAllPremiumContent } =
  read()('getAllPremiumContent', '/tv-content/v1/premium');
export const { getCampaigns, getGetCampaignsQueryKey, getGetCampaignsQueryOptions, useGetCampaigns } =
  read()('getCampaigns', '/tv-content/v1/campaigns/{p1}');
export const { stbgetCampaigns, getStbgetCampaignsQueryKey, getStbgetCampaignsQueryOptions, useStbgetCampaigns } =
  read()('stbgetCampaigns', '/tv-content/v1/stb/campaigns');
export const { tvcontentv1getThirdPartyStatus, getTvcontentv1getThirdPartyStatusQueryKey, getTvcontentv1getThirdPartyStatusQueryOptions, useTvcontentv1getThirdPartyStatus } =
  read()('tvcontentv1getThirdPartyStatus', '/tv-content/v1/third-party/status/{p1}?');
