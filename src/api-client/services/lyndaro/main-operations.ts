import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { PartnerStatus } from './types';

export const { getAllEligibleCoupons, getGetAllEligibleCouponsQueryKey, getGetAllEligibleCouponsQueryOptions, useGetAllEligibleCoupons } =
  read()('getAllEligibleCoupons', '/lyndaro/v1/bff/me/coupon/eligible?');
export const { getEligibleCouponForPromotionCode, getGetEligibleCouponForPromotionCodeQueryKey, getGetEligibleCouponForPromotionCodeQueryOptions, useGetEligibleCouponForPromotionCode } =
  read()('getEligibleCouponForPromotionCode', '/lyndaro/v1/bff/me/coupon/promotion-code/{promotionCode}?');
export const { getFacadeThirdPartyStatus, getGetFacadeThirdPartyStatusQueryKey, getGetFacadeThirdPartyStatusQueryOptions, useGetFacadeThirdPartyStatus } =
  read<PartnerStatus>()('getFacadeThirdPartyStatus', '/lyndaro/v1/me/bundles/{bundleId}/status/partner/{partnerId}', 'record');
export const { unlinkAppleId, getUnlinkAppleIdMutationOptions, useUnlinkAppleId } =
  write()('POST', 'unlinkAppleId', '/lyndaro/v1/me/partner/{bundleId}/apple/unlink');
export const { getTerminateLyndaroSubscriptionStatus, getGetTerminateLyndaroSubscriptionStatusQueryKey, getGetTerminateLyndaroSubscriptionStatusQueryOptions, useGetTerminateLyndaroSubscriptionStatus } =
  read()('getTerminateLyndaroSubscriptionStatus', '/lyndaro/v1/me/tenants/{tenantId}/subscriptions?');
export const { TerminateLyndaroSubscription, getTerminateLyndaroSubscriptionMutationOptions, useTerminateLyndaroSubscription } =
  write()('POST', 'TerminateLyndaroSubscription', '/lyndaro/v1/me/tenants/{tenantId}/subscriptions?');
export const { ResumeFromTerminateLyndaroSubscription, getResumeFromTerminateLyndaroSubscriptionMutationOptions, useResumeFromTerminateLyndaroSubscription } =
  write()('DELETE', 'ResumeFromTerminateLyndaroSubscription', '/lyndaro/v1/me/tenants/{tenantId}/subscriptions?');
export const { getFacadeBundlesV2, getGetFacadeBundlesV2QueryKey, getGetFacadeBundlesV2QueryOptions, useGetFacadeBundlesV2 } =
  read()('getFacadeBundlesV2', '/lyndaro/v1/me/v2/bundles');
export const { createFacadeBundleV2, getCreateFacadeBundleV2MutationOptions, useCreateFacadeBundleV2 } =
  write()('POST', 'createFacadeBundleV2', '/lyndaro/v1/me/v2/bundles', 'json');
export const { getPaymentPreview, getGetPaymentPreviewMutationOptions, useGetPaymentPreview } =
  write()('POST', 'getPaymentPreview', '/lyndaro/v1/me/v2/bundles/payment-preview?', 'json');
export const { getFacadeBundleV2, getGetFacadeBundleV2QueryKey, getGetFacadeBundleV2QueryOptions, useGetFacadeBundleV2 } =
  read()('getFacadeBundleV2', '/lyndaro/v1/me/v2/bundles/{bundleId}');
export const { updateFacadeBundleV2, getUpdateFacadeBundleV2MutationOptions, useUpdateFacadeBundleV2 } =
  write()('PUT', 'updateFacadeBundleV2', '/lyndaro/v1/me/v2/bundles/{bundleId}', 'json');
export const { deleteFacadeBundleV2, getDeleteFacadeBundleV2MutationOptions, useDeleteFacadeBundleV2 } =
  write()('DELETE', 'deleteFacadeBundleV2', '/lyndaro/v1/me/v2/bundles/{bundleId}');
export const { getPendingBundleUpdateV2, getGetPendingBundleUpdateV2QueryKey, getGetPendingBundleUpdateV2QueryOptions, useGetPendingBundleUpdateV2 } =
  read()('getPendingBundleUpdateV2', '/lyndaro/v1/me/v2/bundles/{bundleId}/update-pending?');
export const { validateFacadeBundleV2, getValidateFacadeBundleV2MutationOptions, useValidateFacadeBundleV2 } =
  write()('PUT', 'validateFacadeBundleV2', '/lyndaro/v1/me/v2/bundles/{bundleId}/validate', 'json');
export const { getFacadeBundlesV3, getGetFacadeBundlesV3QueryKey, getGetFacadeBundlesV3QueryOptions, useGetFacadeBundlesV3 } =
  read()('getFacadeBundlesV3', '/lyndaro/v1/me/v3/bundles');
export const { createFacadeBundleV3, getCreateFacadeBundleV3MutationOptions, useCreateFacadeBundleV3 } =
  write()('POST', 'createFacadeBundleV3', '/lyndaro/v1/me/v3/bundles', 'json');
export const { getPaymentPreviewV3, getGetPaymentPreviewV3MutationOptions, useGetPaymentPreviewV3 } =
  write()('POST', 'getPaymentPreviewV3', '/lyndaro/v1/me/v3/bundles/payment-preview?', 'json');
export const { getFacadeBundleV3, getGetFacadeBundleV3QueryKey, getGetFacadeBundleV3QueryOptions, useGetFacadeBundleV3 } =
  read()('getFacadeBundleV3', '/lyndaro/v1/me/v3/bundles/{bundleId}');
export const { updateFacadeBundleV3, getUpdateFacadeBundleV3MutationOptions, useUpdateFacadeBundleV3 } =
  write()('PUT', 'updateFacadeBundleV3', '/lyndaro/v1/me/v3/bundles/{bundleId}', 'json');
export const { getPendingBundleUpdateV3, getGetPendingBundleUpdateV3QueryKey, getGetPendingBundleUpdateV3QueryOptions, useGetPendingBundleUpdateV3 } =
  read()('getPendingBundleUpdateV3', '/lyndaro/v1/me/v3/bundles/{bundleId}/update-pending?');
export const { validateFacadeBundleV3, getValidateFacadeBundleV3MutationOptions, useValidateFacadeBundleV3 } =
  write()('PUT', 'validateFacadeBundleV3', '/lyndaro/v1/me/v3/bundles/{bundleId}/validate', 'json');
export const { unlockProductsTemp, getUnlockProductsTempMutationOptions, useUnlockProductsTemp } =
  write()('PUT', 'unlockProductsTemp', '/lyndaro/v1/pilot/tenants/{tenantId}/bundles/{bundleId}/unlock', 'json');
export const { pilotUser, getPilotUserQueryKey, getPilotUserQueryOptions, usePilotUser } =
  read()('pilotUser', '/lyndaro/v1/pilot/user');
