import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getFacadeThirdPartyStatus, getGetFacadeThirdPartyStatusQueryKey, getGetFacadeThirdPartyStatusQueryOptions, useGetFacadeThirdPartyStatus } =
  read()('getFacadeThirdPartyStatus', '/lyndaro/v1/me/bundles/{bundleId}/status/providers/{providerId}');
export const { getAdminBundle, getGetAdminBundleQueryKey, getGetAdminBundleQueryOptions, useGetAdminBundle } =
  read()('getAdminBundle', '/lyndaro/v1/bff/accounts/{accountId}');
export const { getAdminBundles, getGetAdminBundlesQueryKey, getGetAdminBundlesQueryOptions, useGetAdminBundles } =
  read()('getAdminBundles', '/lyndaro/v1/bff/accounts/{accountId}/bundles');
export const { updateAdminBundle, getUpdateAdminBundleMutationOptions, useUpdateAdminBundle } =
  write()('PUT', 'updateAdminBundle', '/lyndaro/v1/bff/accounts/{accountId}/bundles/{bundleId}', 'json');
export const { deleteAdminBundle, getDeleteAdminBundleMutationOptions, useDeleteAdminBundle } =
  write()('DELETE', 'deleteAdminBundle', '/lyndaro/v1/bff/accounts/{accountId}/bundles/{bundleId}');
export const { validateAdminBundle, getValidateAdminBundleMutationOptions, useValidateAdminBundle } =
  write()('PUT', 'validateAdminBundle', '/lyndaro/v1/bff/accounts/{accountId}/bundles/{bundleId}/validate', 'json');
export const { listAccounts, getListAccountsQueryKey, getListAccountsQueryOptions, useListAccounts } =
  read()('listAccounts', '/lyndaro/v1/tenants/{tenantId}/accounts?');
export const { createAccount, getCreateAccountMutationOptions, useCreateAccount } =
  write()('POST', 'createAccount', '/lyndaro/v1/tenants/{tenantId}/accounts', 'json');
export const { getAccount, getGetAccountQueryKey, getGetAccountQueryOptions, useGetAccount } =
  read()('getAccount', '/lyndaro/v1/tenants/{tenantId}/accounts/{accountId}');
export const { deleteAccount, getDeleteAccountMutationOptions, useDeleteAccount } =
  write()('DELETE', 'deleteAccount', '/lyndaro/v1/tenants/{tenantId}/accounts/{accountId}');
export const { getBundles, getGetBundlesQueryKey, getGetBundlesQueryOptions, useGetBundles } =
  read()('getBundles', '/lyndaro/v1/tenants/{tenantId}/accounts/{accountId}/bundle');
export const { createBundle, getCreateBundleMutationOptions, useCreateBundle } =
  write()('POST', 'createBundle', '/lyndaro/v1/tenants/{tenantId}/accounts/{accountId}/bundle', 'json');
export const { getBundle, getGetBundleQueryKey, getGetBundleQueryOptions, useGetBundle } =
  read()('getBundle', '/lyndaro/v1/tenants/{tenantId}/accounts/{accountId}/bundles/{bundleId}');
export const { updateBundle, getUpdateBundleMutationOptions, useUpdateBundle } =
  write()('PUT', 'updateBundle', '/lyndaro/v1/tenants/{tenantId}/accounts/{accountId}/bundles/{bundleId}', 'json');
export const { deleteBundle, getDeleteBundleMutationOptions, useDeleteBundle } =
  write()('DELETE', 'deleteBundle', '/lyndaro/v1/tenants/{tenantId}/accounts/{accountId}/bundles/{bundleId}');
export const { getThirdPartyStatus, getGetThirdPartyStatusQueryKey, getGetThirdPartyStatusQueryOptions, useGetThirdPartyStatus } =
  read()('getThirdPartyStatus', '/lyndaro/v1/tenants/{tenantId}/accounts/{accountId}/bundles/{bundleId}/status/providers/{p4}');
export const { validateBundle, getValidateBundleMutationOptions, useValidateBundle } =
  write()('PUT', 'validateBundle', '/lyndaro/v1/tenants/{tenantId}/accounts/{accountId}/bundles/{bundleId}/validate', 'json');
export const { unlockProducts, getUnlockProductsMutationOptions, useUnlockProducts } =
  write()('POST', 'unlockProducts', '/lyndaro/v1/test/tenants/{tenantId}/accounts/{accountId}/bundles/{bundleId}/unlock', 'json');
