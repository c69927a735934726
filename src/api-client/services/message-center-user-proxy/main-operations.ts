import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getUserSettingCategory_1, getGetUserSettingCategory1QueryKey, getGetUserSettingCategory1QueryOptions, useGetUserSettingCategory1 } =
  read()('getUserSettingCategory_1', '/message-center-user-proxy/v1/external-recipients/settings/categories');
export const { updateUserSettingCategories_2, getUpdateUserSettingCategories2MutationOptions, useUpdateUserSettingCategories2 } =
  write()('PUT', 'updateUserSettingCategories_2', '/message-center-user-proxy/v1/external-recipients/settings/categories', 'json');
export const { updateUserSettingCategory_1, getUpdateUserSettingCategory1MutationOptions, useUpdateUserSettingCategory1 } =
  write()('PUT', 'updateUserSettingCategory_1', '/message-center-user-proxy/v1/external-recipients/settings/categories/{id}', 'json');
export const { updateUserSettingCategories_1, getUpdateUserSettingCategories1MutationOptions, useUpdateUserSettingCategories1 } =
  write()('PUT', 'updateUserSettingCategories_1', '/message-center-user-proxy/v1/organisations/settings/categories', 'json');
export const { getOrganisationsCategory, getGetOrganisationsCategoryQueryKey, getGetOrganisationsCategoryQueryOptions, useGetOrganisationsCategory } =
  read()('getOrganisationsCategory', '/message-center-user-proxy/v1/organisations/{organisationId}/settings/categories');
export const { adminGetUserSettingCategory, getAdminGetUserSettingCategoryQueryKey, getAdminGetUserSettingCategoryQueryOptions, useAdminGetUserSettingCategory } =
  read()('adminGetUserSettingCategory', '/message-center-user-proxy/v1/users/admin/settings/categories');
export const { updateRootUserSettingCategories, getUpdateRootUserSettingCategoriesMutationOptions, useUpdateRootUserSettingCategories } =
  write()('PUT', 'updateRootUserSettingCategories', '/message-center-user-proxy/v1/users/admin/settings/categories', 'json');
export const { updateRootUserSettingCategory, getUpdateRootUserSettingCategoryMutationOptions, useUpdateRootUserSettingCategory } =
  write()('PUT', 'updateRootUserSettingCategory', '/message-center-user-proxy/v1/users/admin/settings/categories/{organisationId}', 'json');
export const { getUserSettingCategory, getGetUserSettingCategoryQueryKey, getGetUserSettingCategoryQueryOptions, useGetUserSettingCategory } =
  read()('getUserSettingCategory', '/message-center-user-proxy/v1/users/settings/categories');
export const { updateUserSettingCategories, getUpdateUserSettingCategoriesMutationOptions, useUpdateUserSettingCategories } =
  write()('PUT', 'updateUserSettingCategories', '/message-center-user-proxy/v1/users/settings/categories', 'json');
export const { updateUserSettingCategory, getUpdateUserSettingCategoryMutationOptions, useUpdateUserSettingCategory } =
  write()('PUT', 'updateUserSettingCategory', '/message-center-user-proxy/v1/users/settings/categories/{id}', 'json');
