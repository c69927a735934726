import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { PartnerContents, StreamingBundles } from './types';

export const { lyndarov1getPrices, getLyndarov1getPricesQueryKey, getLyndarov1getPricesQueryOptions, useLyndarov1getPrices } =
  read()('lyndarov1getPrices', '/lyndaro/v1/bff/prices');
export const { getProductContent, getGetProductContentQueryKey, getGetProductContentQueryOptions, useGetProductContent } =
  read<PartnerContents>()('getProductContent', '/lyndaro/v1/bff/productcontent', 'record', { lists: ['contents?'] });
export const { getFacadeAccount, getGetFacadeAccountQueryKey, getGetFacadeAccountQueryOptions, useGetFacadeAccount } =
  read()('getFacadeAccount', '/lyndaro/v1/me');
export const { createFacadeAccount, getCreateFacadeAccountMutationOptions, useCreateFacadeAccount } =
  write()('POST', 'createFacadeAccount', '/lyndaro/v1/me');
export const { deleteFacadeAccount, getDeleteFacadeAccountMutationOptions, useDeleteFacadeAccount } =
  write()('DELETE', 'deleteFacadeAccount', '/lyndaro/v1/me');
export const { getFacadeBundles, getGetFacadeBundlesQueryKey, getGetFacadeBundlesQueryOptions, useGetFacadeBundles } =
  read<StreamingBundles>()('getFacadeBundles', '/lyndaro/v1/me/bundles', 'record', { lists: ['subscribedBundles?'] });
export const { createFacadeBundle, getCreateFacadeBundleMutationOptions, useCreateFacadeBundle } =
  write()('POST', 'createFacadeBundle', '/lyndaro/v1/me/bundles', 'json');
export const { getFacadeBundle, getGetFacadeBundleQueryKey, getGetFacadeBundleQueryOptions, useGetFacadeBundle } =
  read()('getFacadeBundle', '/lyndaro/v1/me/bundles/{bundleId}');
export const { updateFacadeBundle, getUpdateFacadeBundleMutationOptions, useUpdateFacadeBundle } =
  write()('PUT', 'updateFacadeBundle', '/lyndaro/v1/me/bundles/{bundleId}', 'json');
export const { deleteFacadeBundle, getDeleteFacadeBundleMutationOptions, useDeleteFacadeBundle } =
  write()('DELETE', 'deleteFacadeBundle', '/lyndaro/v1/me/bundles/{bundleId}');
export const { setDefaultPaymentMethod, getSetDefaultPaymentMethodMutationOptions, useSetDefaultPaymentMethod } =
  write()('POST', 'setDefaultPaymentMethod', '/lyndaro/v1/me/bundles/{bundleId}/payment/default-payment-method', 'json');
export const { getPaymentHistory, getGetPaymentHistoryQueryKey, getGetPaymentHistoryQueryOptions, useGetPaymentHistory } =
  read()('getPaymentHistory', '/lyndaro/v1/me/bundles/{bundleId}/payment/history');
export const { removePaymentMethod, getRemovePaymentMethodMutationOptions, useRemovePaymentMethod } =
  write()('DELETE', 'removePaymentMethod', '/lyndaro/v1/me/bundles/{bundleId}/payment/payment-method/{paymentMethodId}');
export const { getStripePaymentMethods, getGetStripePaymentMethodsQueryKey, getGetStripePaymentMethodsQueryOptions, useGetStripePaymentMethods } =
  read()('getStripePaymentMethods', '/lyndaro/v1/me/bundles/{bundleId}/payment/payment-methods', 'private');
export const { getStripeSetupIntent, getGetStripeSetupIntentQueryKey, getGetStripeSetupIntentQueryOptions, useGetStripeSetupIntent } =
  read()('getStripeSetupIntent', '/lyndaro/v1/me/bundles/{bundleId}/payment/stripe-setup-intent', 'private');
export const { getUpcomingPayment, getGetUpcomingPaymentQueryKey, getGetUpcomingPaymentQueryOptions, useGetUpcomingPayment } =
  read()('getUpcomingPayment', '/lyndaro/v1/me/bundles/{bundleId}/payment/upcoming');
export const { getPendingBundleUpdate, getGetPendingBundleUpdateQueryKey, getGetPendingBundleUpdateQueryOptions, useGetPendingBundleUpdate } =
  read()('getPendingBundleUpdate', '/lyndaro/v1/me/bundles/{bundleId}/update-pending?');
export const { validateFacadeBundle, getValidateFacadeBundleMutationOptions, useValidateFacadeBundle } =
  write()('PUT', 'validateFacadeBundle', '/lyndaro/v1/me/bundles/{bundleId}/validate', 'json');
export const { getBundleCatalog, getGetBundleCatalogQueryKey, getGetBundleCatalogQueryOptions, useGetBundleCatalog } =
  read()('getBundleCatalog', '/lyndaro/v1/tenants/{tenantId}/bundleCatalog');
