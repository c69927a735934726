import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { ContactsLookupStatus, ContactsSyncStatus } from './types';

export const { getContacts, getGetContactsQueryKey, getGetContactsQueryOptions, useGetContacts } =
  read()('getContacts', '/contacts/v1/?');
export const { createContact, getCreateContactMutationOptions, useCreateContact } =
  write()('POST', 'createContact', '/contacts/v1/', 'raw');
export const { getLookupStatus, getGetLookupStatusQueryKey, getGetLookupStatusQueryOptions, useGetLookupStatus } =
  read<ContactsLookupStatus>()('getLookupStatus', '/contacts/v1/contacts/lookupstatus', 'record');
export const { getContactsSize, getGetContactsSizeQueryKey, getGetContactsSizeQueryOptions, useGetContactsSize } =
  read()('getContactsSize', '/contacts/v1/contacts/size');
export const { getSyncStatus, getGetSyncStatusQueryKey, getGetSyncStatusQueryOptions, useGetSyncStatus } =
  read<ContactsSyncStatus>()('getSyncStatus', '/contacts/v1/contacts/syncstatus', 'record');
export const { getContactPhotos, getGetContactPhotosQueryKey, getGetContactPhotosQueryOptions, useGetContactPhotos } =
  read()('getContactPhotos', '/contacts/v1/photos?');
export const { updateContact, getUpdateContactMutationOptions, useUpdateContact } =
  write()('PUT', 'updateContact', '/contacts/v1/{contactId}', 'raw');
export const { deleteContact, getDeleteContactMutationOptions, useDeleteContact } =
  write()('DELETE', 'deleteContact', '/contacts/v1/{contactId}');
export const { getContactPhoto, getGetContactPhotoQueryKey, getGetContactPhotoQueryOptions, useGetContactPhoto } =
  read()('getContactPhoto', '/contacts/v1/{contactId}/photo');
export const { updateContactPhoto, getUpdateContactPhotoMutationOptions, useUpdateContactPhoto } =
  write()('PUT', 'updateContactPhoto', '/contacts/v1/{contactId}/photo', 'json');
export const { deleteContactPhoto, getDeleteContactPhotoMutationOptions, useDeleteContactPhoto } =
  write()('DELETE', 'deleteContactPhoto', '/contacts/v1/{contactId}/photo');
export const { notifyContactsChanged, getNotifyContactsChangedMutationOptions, useNotifyContactsChanged } =
  write()('POST', 'notifyContactsChanged', '/contacts/v1/{userId}/notifications');
