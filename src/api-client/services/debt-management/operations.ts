import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { DebtAlerts, DebtConsent, DebtInformation } from './types';

export const { getConsent, getGetConsentQueryKey, getGetConsentQueryOptions, useGetConsent } =
  read<DebtConsent>()('getConsent', '/debt-management/v1/consent', 'record');
export const { postConsent, getPostConsentMutationOptions, usePostConsent } =
  write()('POST', 'postConsent', '/debt-management/v1/consent');
export const { revokeConsent, getRevokeConsentMutationOptions, useRevokeConsent } =
  write()('DELETE', 'revokeConsent', '/debt-management/v1/consent');
export const { getDebtInformation, getGetDebtInformationQueryKey, getGetDebtInformationQueryOptions, useGetDebtInformation } =
  read<DebtInformation>()('getDebtInformation', '/debt-management/v1/debt', 'record', 'private');
export const { getAlerts, getGetAlertsQueryKey, getGetAlertsQueryOptions, useGetAlerts } =
  read<DebtAlerts>()('getAlerts', '/debt-management/v1/debt/alerts', 'record', 'private');
export const { deleteAlerts, getDeleteAlertsMutationOptions, useDeleteAlerts } =
  write()('DELETE', 'deleteAlerts', '/debt-management/v1/debt/alerts');
export const { internalRevokeConsent, getInternalRevokeConsentMutationOptions, useInternalRevokeConsent } =
  write()('PUT', 'internalRevokeConsent', '/debt-management/v1/internal/consent/{belmoId}/revoke', 'json');
export const { getConsentStatusManagement, getGetConsentStatusManagementQueryKey, getGetConsentStatusManagementQueryOptions, useGetConsentStatusManagement } =
  read()('getConsentStatusManagement', '/debt-management/v1/management/{p1}/consents/consent');
