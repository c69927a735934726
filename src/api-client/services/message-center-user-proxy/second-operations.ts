import { read } from '../../scheme/read';

export const { getUserOrganisations_1, getGetUserOrganisations1QueryKey, getGetUserOrganisations1QueryOptions, useGetUserOrganisations1 } =
  read()('getUserOrganisations_1', '/message-center-user-proxy/v1/alerts/departments/{p1}?');
export const { getSimpleMessagesForOrganisations, getGetSimpleMessagesForOrganisationsQueryKey, getGetSimpleMessagesForOrganisationsQueryOptions, useGetSimpleMessagesForOrganisations } =
  read()('getSimpleMessagesForOrganisations', '/message-center-user-proxy/v1/alerts/plannedWork?');
export const { getUserOrganisations, getGetUserOrganisationsQueryKey, getGetUserOrganisationsQueryOptions, useGetUserOrganisations } =
  read()('getUserOrganisations', '/message-center-user-proxy/v1/alerts/userOrganisations/{p1}?');
export const { getDefaultDisplayCategoryByOrganisationNumber, getGetDefaultDisplayCategoryByOrganisationNumberQueryKey, getGetDefaultDisplayCategoryByOrganisationNumberQueryOptions, useGetDefaultDisplayCategoryByOrganisationNumber } =
  read()('getDefaultDisplayCategoryByOrganisationNumber', '/message-center-user-proxy/v1/external-recipients/organisation/{organisationNumber}/defaultCategories');
