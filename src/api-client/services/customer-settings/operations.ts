import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getSettingsForLoggedInUser, getGetSettingsForLoggedInUserQueryKey, getGetSettingsForLoggedInUserQueryOptions, useGetSettingsForLoggedInUser } =
  read<unknown>()('getSettingsForLoggedInUser', '/customer-settings/v1/customer?');
export const { getSettingForLoggedInUser, getGetSettingForLoggedInUserQueryKey, getGetSettingForLoggedInUserQueryOptions, useGetSettingForLoggedInUser } =
  read<unknown>()('getSettingForLoggedInUser', '/customer-settings/v1/customer/{key}?');
export const { updateSettingForLoggedInUser, getUpdateSettingForLoggedInUserMutationOptions, useUpdateSettingForLoggedInUser } =
  write<unknown, unknown>()('PUT', 'updateSettingForLoggedInUser', '/customer-settings/v1/customer/{key}', 'form');
export const { createSettingForLoggedInUser, getCreateSettingForLoggedInUserMutationOptions, useCreateSettingForLoggedInUser } =
  write<unknown, unknown>()('POST', 'createSettingForLoggedInUser', '/customer-settings/v1/customer/{key}', 'form');
export const { deleteSettingForLoggedInUser, getDeleteSettingForLoggedInUserMutationOptions, useDeleteSettingForLoggedInUser } =
  write<unknown>()('DELETE', 'deleteSettingForLoggedInUser', '/customer-settings/v1/customer/{key}?');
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
