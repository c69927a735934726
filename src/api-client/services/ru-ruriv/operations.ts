/*
 * Declares the calls for watching a customer's assets for leaks, in groups that the path tells
 * apart: customer service, self-service and subscription. The self-service calls have typed
 * answers or bodies where a type is given, and they build on each other. An address is added, its
 * ownership is proved with a token, leaks are read, and their `matchIds` are then acknowledged.
 * The customer service paths use `belmoId` and the subscription paths `masterId`, so the two ids
 * must not be swapped.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { AssetVerification, LeakedAssets, LeaksByDomain, MatchAcknowledgement, MonitoredAsset, MonitoringFeature, MonitoringStatus, NewMonitoredAsset } from './types';

export const { checkEmailCustomerService, getCheckEmailCustomerServiceMutationOptions, useCheckEmailCustomerService } =
  write()('POST', 'checkEmailCustomerService', '/ru-ruriv/v1/customer-service/check-email', 'json');
export const { addAssetToRoDavor, getAddAssetToRoDavorMutationOptions, useAddAssetToRoDavor } =
  write()('POST', 'addAssetToRoDavor', '/ru-ruriv/v1/customer-service/customers/{belmoId}/assets', 'json');
/**
 * Removes an asset of the customer named by `belmoId`. The self-service `deleteAsset` has no
 * customer in its path, just the asset's id.
 */
export const { removeAsset, getRemoveAssetMutationOptions, useRemoveAsset } =
  write()('DELETE', 'removeAsset', '/ru-ruriv/v1/customer-service/customers/{belmoId}/assets/{assetId}');
export const { getCustomerEmailAssets, getGetCustomerEmailAssetsQueryKey, getGetCustomerEmailAssetsQueryOptions, useGetCustomerEmailAssets } =
  read()('getCustomerEmailAssets', '/ru-ruriv/v1/customer-service/customers/{belmoId}/emails');
export const { tokenizeCustomerService, getTokenizeCustomerServiceMutationOptions, useTokenizeCustomerService } =
  write()('POST', 'tokenizeCustomerService', '/ru-ruriv/v1/customer-service/tokenize-email', 'json');
export const { pushNotifications, getPushNotificationsMutationOptions, usePushNotifications } =
  write()('POST', 'pushNotifications', '/ru-ruriv/v1/vuz-ed-ev/notifications/{masterId}', 'json');
export const { getLanguage, getGetLanguageQueryKey, getGetLanguageQueryOptions, useGetLanguage } =
  read()('getLanguage', '/ru-ruriv/v1/language/?');
/**
 * The `id` of a `MonitoredAsset` is optional, but `deleteAsset` needs one in its path, so check
 * for it before offering removal.
 */
export const { getAssets, getGetAssetsQueryKey, getGetAssetsQueryOptions, useGetAssets } =
  read<MonitoredAsset[]>()('getAssets', '/ru-ruriv/v1/self-service/assets', 'list', 'private');
/**
 * Shares its path with `getAssets` and `addAsset`, and differs from the latter by `PUT`. The body
 * is just the token: no asset id is sent along.
 */
export const { verifyAssetOwnership, getVerifyAssetOwnershipMutationOptions, useVerifyAssetOwnership } =
  write<unknown, AssetVerification>()('PUT', 'verifyAssetOwnership', '/ru-ruriv/v1/self-service/assets', 'json');
/**
 * The body calls the address `value`, while `getAssets` returns it as `text`, so an asset that was
 * read can't be posted as it is.
 */
export const { addAsset, getAddAssetMutationOptions, useAddAsset } =
  write<unknown, NewMonitoredAsset>()('POST', 'addAsset', '/ru-ruriv/v1/self-service/assets', 'json');
export const { deleteAsset, getDeleteAssetMutationOptions, useDeleteAsset } =
  write()('DELETE', 'deleteAsset', '/ru-ruriv/v1/self-service/assets/{assetId}');
export const { getFeatures, getGetFeaturesQueryKey, getGetFeaturesQueryOptions, useGetFeatures } =
  read<MonitoringFeature[]>()('getFeatures', '/ru-ruriv/v1/self-service/features', 'list');
/**
 * `lists` names `assets` without a question mark, in line with the required field of
 * `LeakedAssets`.
 */
export const { getAllLeakedAssets, getGetAllLeakedAssetsQueryKey, getGetAllLeakedAssetsQueryOptions, useGetAllLeakedAssets } =
  read<LeakedAssets>()('getAllLeakedAssets', '/ru-ruriv/v1/self-service/leaks', 'record', { lists: ['assets'] }, 'private');
/**
 * Takes an array of `matchIds`, so one call can cover all matches of a leaked asset or a breached
 * domain. Both types leave `matchIds` optional, so a caller needs a fallback when it is missing.
 */
export const { acknowledgeMatch, getAcknowledgeMatchMutationOptions, useAcknowledgeMatch } =
  write<unknown, MatchAcknowledgement>()('PUT', 'acknowledgeMatch', '/ru-ruriv/v1/self-service/leaks/acknowledge', 'json');
/**
 * `lists` names just `domains`, because `assets` is optional in `LeaksByDomain`. The
 * `assetIndexes` of a domain are positions in that same answer's `assets`: [0, 2] means its first
 * and third asset. Filtering or sorting `assets` before the lookup would therefore link domains to
 * the wrong items.
 */
export const { getLeakedAssetsByDomain, getGetLeakedAssetsByDomainQueryKey, getGetLeakedAssetsByDomainQueryOptions, useGetLeakedAssetsByDomain } =
  read<LeaksByDomain>()('getLeakedAssetsByDomain', '/ru-ruriv/v1/self-service/leaks/domain?read', 'record', { lists: ['domains'] }, 'private');
/**
 * Sends its criteria in a `POST` body, so despite its name it has mutation helpers and no query
 * key.
 */
export const { getSpecificLeakedAssetsByDomain, getGetSpecificLeakedAssetsByDomainMutationOptions, useGetSpecificLeakedAssetsByDomain } =
  write()('POST', 'getSpecificLeakedAssetsByDomain', '/ru-ruriv/v1/self-service/leaks/specific', 'json');
/**
 * The plain function is exported as `status`, which is also a browser global. If the import is
 * forgotten, the name may still resolve, but to something else.
 */
export const { status, getStatusQueryKey, getStatusQueryOptions, useStatus } =
  read<MonitoringStatus>()('status', '/ru-ruriv/v1/self-service/status', 'record');
export const { getCustomer, getGetCustomerQueryKey, getGetCustomerQueryOptions, useGetCustomer } =
  read()('getCustomer', '/ru-ruriv/v1/subscription/{masterId}');
/**
 * Reading, changing, creating, deleting and setting the active state of a customer share this one
 * path. The method alone tells them apart, so a wrong method string would run another operation.
 */
export const { updateCustomerPlan, getUpdateCustomerPlanMutationOptions, useUpdateCustomerPlan } =
  write()('PUT', 'updateCustomerPlan', '/ru-ruriv/v1/subscription/{masterId}', 'json');
export const { createCustomer, getCreateCustomerMutationOptions, useCreateCustomer } =
  write()('POST', 'createCustomer', '/ru-ruriv/v1/subscription/{masterId}', 'json');
export const { deleteCustomer, getDeleteCustomerMutationOptions, useDeleteCustomer } =
  write()('DELETE', 'deleteCustomer', '/ru-ruriv/v1/subscription/{masterId}');
export const { setCustomerActiveStatus, getSetCustomerActiveStatusMutationOptions, useSetCustomerActiveStatus } =
  write()('PATCH', 'setCustomerActiveStatus', '/ru-ruriv/v1/subscription/{masterId}', 'json');
/**
 * Adds an asset under the customer's `masterId`, whereas `addAssetToRoDavor` does so under a
 * `belmoId`.
 */
export const { onboardingAddAsset, getOnboardingAddAssetMutationOptions, useOnboardingAddAsset } =
  write()('POST', 'onboardingAddAsset', '/ru-ruriv/v1/subscription/{masterId}/assets', 'json');
