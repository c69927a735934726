import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { LirvoUserStatus, MessageFilter, MessageWrapper, NotificationSwitch } from './types';

export const { getExternalRecipients, getGetExternalRecipientsQueryKey, getGetExternalRecipientsQueryOptions, useGetExternalRecipients } =
  read()('getExternalRecipients', '/message-center-user-proxy/v1/external-recipients?');
export const { putExternalRecipient, getPutExternalRecipientMutationOptions, usePutExternalRecipient } =
  write()('PUT', 'putExternalRecipient', '/message-center-user-proxy/v1/external-recipients', 'json');
export const { createExternalRecipient, getCreateExternalRecipientMutationOptions, useCreateExternalRecipient } =
  write()('POST', 'createExternalRecipient', '/message-center-user-proxy/v1/external-recipients', 'json');
export const { getOrganisations, getGetOrganisationsQueryKey, getGetOrganisationsQueryOptions, useGetOrganisations } =
  read()('getOrganisations', '/message-center-user-proxy/v1/external-recipients/organisationInfo?');
export const { getExternalRecipient, getGetExternalRecipientQueryKey, getGetExternalRecipientQueryOptions, useGetExternalRecipient } =
  read()('getExternalRecipient', '/message-center-user-proxy/v1/external-recipients/{id}');
export const { deleteExternalRecipient, getDeleteExternalRecipientMutationOptions, useDeleteExternalRecipient } =
  write()('DELETE', 'deleteExternalRecipient', '/message-center-user-proxy/v1/external-recipients/{id}');
export const { geAllMunicipalities, getGeAllMunicipalitiesQueryKey, getGeAllMunicipalitiesQueryOptions, useGeAllMunicipalities } =
  read()('geAllMunicipalities', '/message-center-user-proxy/v1/geography/municipalities?');
export const { getMessages_2, getGetMessages2QueryKey, getGetMessages2QueryOptions, useGetMessages2 } =
  read<MessageWrapper[], MessageFilter>()('getMessages_2', '/message-center-user-proxy/v1/messages?page&sizePerPage&read&sourceSystem&msisdn', 'list');
export const { getSingleMessages_1, getGetSingleMessages1QueryKey, getGetSingleMessages1QueryOptions, useGetSingleMessages1 } =
  read<MessageWrapper>()('getSingleMessages_1', '/message-center-user-proxy/v1/messages/{messageId}', 'record');
export const { takeMessageAction, getTakeMessageActionMutationOptions, useTakeMessageAction } =
  write()('PUT', 'takeMessageAction', '/message-center-user-proxy/v1/messages/{id}/action/{mcAction}');
export const { connectSelectionGroup, getConnectSelectionGroupMutationOptions, useConnectSelectionGroup } =
  write()('PUT', 'connectSelectionGroup', '/message-center-user-proxy/v1/messages/{messageId}/connect/selection/{selectionId}');
export const { disconnectSelectionGroup, getDisconnectSelectionGroupMutationOptions, useDisconnectSelectionGroup } =
  write()('PUT', 'disconnectSelectionGroup', '/message-center-user-proxy/v1/messages/{messageId}/disconnect/selection/{selectionId}');
export const { download, getDownloadQueryKey, getDownloadQueryOptions, useDownload } =
  read<Blob>()('download', '/message-center-user-proxy/v1/messages/{messageId}/download/blob', 'blob', 'private');
export const { getSingleMessages, getGetSingleMessagesQueryKey, getGetSingleMessagesQueryOptions, useGetSingleMessages } =
  read()('getSingleMessages', '/message-center-user-proxy/v1/lirvo/messages?');
export const { getMessages_1, getGetMessages1QueryKey, getGetMessages1QueryOptions, useGetMessages1 } =
  read()('getMessages_1', '/message-center-user-proxy/v1/lirvo/messages/{p1}?');
export const { getUserStatus, getGetUserStatusQueryKey, getGetUserStatusQueryOptions, useGetUserStatus } =
  read<LirvoUserStatus>()('getUserStatus', '/message-center-user-proxy/v1/lirvo/userinfo/{phoneNumber}', 'record');
export const { enableDisableUser, getEnableDisableUserMutationOptions, useEnableDisableUser } =
  write<LirvoUserStatus, NotificationSwitch>()('PUT', 'enableDisableUser', '/message-center-user-proxy/v1/lirvo/userinfo/{phoneNumber}', 'json');
export const { markMessageAsRead, getMarkMessageAsReadMutationOptions, useMarkMessageAsRead } =
  write()('PUT', 'markMessageAsRead', '/message-center-user-proxy/v1/lirvo/{phoneNumber}/{messageId}', 'json');
export const { getSelectionGroups, getGetSelectionGroupsQueryKey, getGetSelectionGroupsQueryOptions, useGetSelectionGroups } =
  read()('getSelectionGroups', '/message-center-user-proxy/v1/selection-groups?');
export const { createSelectionGroupFromFile, getCreateSelectionGroupFromFileMutationOptions, useCreateSelectionGroupFromFile } =
  write()('PUT', 'createSelectionGroupFromFile', '/message-center-user-proxy/v1/selection-groups', 'json');
export const { getSelectionGroupsBySourceSystem, getGetSelectionGroupsBySourceSystemQueryKey, getGetSelectionGroupsBySourceSystemQueryOptions, useGetSelectionGroupsBySourceSystem } =
  read()('getSelectionGroupsBySourceSystem', '/message-center-user-proxy/v1/selection-groups/all/{sourceSystem}');
export const { uploadSelectionGroupFile, getUploadSelectionGroupFileMutationOptions, useUploadSelectionGroupFile } =
  write()('POST', 'uploadSelectionGroupFile', '/message-center-user-proxy/v1/selection-groups/file-upload?', 'json');
export const { getSingleSelectionGroup, getGetSingleSelectionGroupQueryKey, getGetSingleSelectionGroupQueryOptions, useGetSingleSelectionGroup } =
  read()('getSingleSelectionGroup', '/message-center-user-proxy/v1/selection-groups/{id}');
export const { deleteSelectionGroup, getDeleteSelectionGroupMutationOptions, useDeleteSelectionGroup } =
  write()('DELETE', 'deleteSelectionGroup', '/message-center-user-proxy/v1/selection-groups/{id}');
export const { updateSelectionGroupFile, getUpdateSelectionGroupFileMutationOptions, useUpdateSelectionGroupFile } =
  write()('PUT', 'updateSelectionGroupFile', '/message-center-user-proxy/v1/selection-groups/{id}/file-upload?', 'json');
export const { getMessagesUsingSelectionGroup, getGetMessagesUsingSelectionGroupQueryKey, getGetMessagesUsingSelectionGroupQueryOptions, useGetMessagesUsingSelectionGroup } =
  read()('getMessagesUsingSelectionGroup', '/message-center-user-proxy/v1/selection-groups/{id}/messages');
export const { geAllSubscriptionServices, getGeAllSubscriptionServicesQueryKey, getGeAllSubscriptionServicesQueryOptions, useGeAllSubscriptionServices } =
  read()('geAllSubscriptionServices', '/message-center-user-proxy/v1/services?categoryIdentifier');
export const { getMessages, getGetMessagesQueryKey, getGetMessagesQueryOptions, useGetMessages } =
  read()('getMessages', '/message-center-user-proxy/v1/test');
export const { createPreferredAlert, getCreatePreferredAlertMutationOptions, useCreatePreferredAlert } =
  write()('POST', 'createPreferredAlert', '/message-center-user-proxy/v1/users/settings/preferred-alert', 'json');
export const { getCurrentUserSettingsByMsisdn, getGetCurrentUserSettingsByMsisdnQueryKey, getGetCurrentUserSettingsByMsisdnQueryOptions, useGetCurrentUserSettingsByMsisdn } =
  read()('getCurrentUserSettingsByMsisdn', '/message-center-user-proxy/v1/users/settings/{msisdn}');
