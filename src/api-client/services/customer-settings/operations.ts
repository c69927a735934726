import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { CustomerSetting, NewSettingValue } from './types';

export const { getSettingsForLoggedInUser, getGetSettingsForLoggedInUserQueryKey, getGetSettingsForLoggedInUserQueryOptions, useGetSettingsForLoggedInUser } =
  read<CustomerSetting[]>()('getSettingsForLoggedInUser', '/customer-settings/v1/customer?', 'list');
export const { getSettingForLoggedInUser, getGetSettingForLoggedInUserQueryKey, getGetSettingForLoggedInUserQueryOptions, useGetSettingForLoggedInUser } =
  read<CustomerSetting>()('getSettingForLoggedInUser', '/customer-settings/v1/customer/{key}?', 'record');
export const { updateSettingForLoggedInUser, getUpdateSettingForLoggedInUserMutationOptions, useUpdateSettingForLoggedInUser } =
  write<unknown, NewSettingValue>()('PUT', 'updateSettingForLoggedInUser', '/customer-settings/v1/customer/{key}', 'form');
export const { createSettingForLoggedInUser, getCreateSettingForLoggedInUserMutationOptions, useCreateSettingForLoggedInUser } =
  write<unknown, NewSettingValue>()('POST', 'createSettingForLoggedInUser', '/customer-settings/v1/customer/{key}', 'form');
export const { deleteSettingForLoggedInUser, getDeleteSettingForLoggedInUserMutationOptions, useDeleteSettingForLoggedInUser } =
  write()('DELETE', 'deleteSettingForLoggedInUser', '/customer-settings/v1/customer/{key}?');
export const { getSettings, getGetSettingsQueryKey, getGetSettingsQueryOptions, useGetSettings } =
  read()('getSettings', '/customer-settings/v1/{endUserId}');
export const { getSetting, getGetSettingQueryKey, getGetSettingQueryOptions, useGetSetting } =
  read()('getSetting', '/customer-settings/v1/{endUserId}/{key}');
export const { updateSetting, getUpdateSettingMutationOptions, useUpdateSetting } =
  write()('PUT', 'updateSetting', '/customer-settings/v1/{endUserId}/{key}', 'form');
export const { createSetting, getCreateSettingMutationOptions, useCreateSetting } =
  write()('POST', 'createSetting', '/customer-settings/v1/{endUserId}/{key}', 'form');
export const { deleteSetting, getDeleteSettingMutationOptions, useDeleteSetting } =
  write()('DELETE', 'deleteSetting', '/customer-settings/v1/{endUserId}/{key}');
