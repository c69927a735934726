import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { DeductionDetail, DeductionLevelDetails, DeductionProfile, DeductionSummary, UserPreferencesRequest, UserPreferencesResponse } from './types';

export const { getDeductionRuns, getGetDeductionRunsQueryKey, getGetDeductionRunsQueryOptions, useGetDeductionRuns } =
  read()('getDeductionRuns', '/invoice-control/v2/agreements/{agreementId}/deduction-runs?distributionStatus&distributionType&sortField');
export const { runSimulation, getRunSimulationMutationOptions, useRunSimulation } =
  write()('POST', 'runSimulation', '/invoice-control/v2/agreements/{agreementId}/deduction-runs', 'json');
export const { getDeductionRun, getGetDeductionRunQueryKey, getGetDeductionRunQueryOptions, useGetDeductionRun } =
  read()('getDeductionRun', '/invoice-control/v2/agreements/{agreementId}/deduction-runs/{deductionRunId}');
export const { getDeductions, getGetDeductionsQueryKey, getGetDeductionsQueryOptions, useGetDeductions } =
  read()('getDeductions', '/invoice-control/v2/agreements/{agreementId}/deduction-runs/{deductionRunId}/deductions?sortField');
export const { getDeductionList, getGetDeductionListQueryKey, getGetDeductionListQueryOptions, useGetDeductionList } =
  read()('getDeductionList', '/invoice-control/v2/agreements/{agreementId}/deduction-runs/{deductionRunId}/deductions/list?sortField');
export const { getDeductionRunStatistics, getGetDeductionRunStatisticsQueryKey, getGetDeductionRunStatisticsQueryOptions, useGetDeductionRunStatistics } =
  read()('getDeductionRunStatistics', '/invoice-control/v2/agreements/{agreementId}/deduction-runs/{deductionRunId}/statistics');
export const { getDistributionProfiles, getGetDistributionProfilesQueryKey, getGetDistributionProfilesQueryOptions, useGetDistributionProfiles } =
  read()('getDistributionProfiles', '/invoice-control/v2/agreements/{agreementId}/distribution-profiles');
export const { createDistributionProfile, getCreateDistributionProfileMutationOptions, useCreateDistributionProfile } =
  write()('POST', 'createDistributionProfile', '/invoice-control/v2/agreements/{agreementId}/distribution-profiles', 'json');
export const { getDistributionProfile, getGetDistributionProfileQueryKey, getGetDistributionProfileQueryOptions, useGetDistributionProfile } =
  read()('getDistributionProfile', '/invoice-control/v2/agreements/{agreementId}/distribution-profiles/{distributionProfileId}');
export const { updateDistributionProfile, getUpdateDistributionProfileMutationOptions, useUpdateDistributionProfile } =
  write()('PUT', 'updateDistributionProfile', '/invoice-control/v2/agreements/{agreementId}/distribution-profiles/{distributionProfileId}', 'json');
export const { deleteDistributionProfile, getDeleteDistributionProfileMutationOptions, useDeleteDistributionProfile } =
  write()('DELETE', 'deleteDistributionProfile', '/invoice-control/v2/agreements/{agreementId}/distribution-profiles/{distributionProfileId}');
export const { patchDistributionProfile, getPatchDistributionProfileMutationOptions, usePatchDistributionProfile } =
  write()('PATCH', 'patchDistributionProfile', '/invoice-control/v2/agreements/{agreementId}/distribution-profiles/{distributionProfileId}', 'json');
export const { previewDistributionProfile, getPreviewDistributionProfileQueryKey, getPreviewDistributionProfileQueryOptions, usePreviewDistributionProfile } =
  read()('previewDistributionProfile', '/invoice-control/v2/agreements/{agreementId}/distribution-profiles/{distributionProfileId}/preview');
export const { getNotifications, getGetNotificationsQueryKey, getGetNotificationsQueryOptions, useGetNotifications } =
  read()('getNotifications', '/invoice-control/v2/agreements/{agreementId}/notifications');
export const { updateNotifications, getUpdateNotificationsMutationOptions, useUpdateNotifications } =
  write()('PATCH', 'updateNotifications', '/invoice-control/v2/agreements/{agreementId}/notifications', 'json');
export const { getProfiles, getGetProfilesQueryKey, getGetProfilesQueryOptions, useGetProfiles } =
  read()('getProfiles', '/invoice-control/v2/agreements/{agreementId}/profiles?sortField');
export const { createProfile, getCreateProfileMutationOptions, useCreateProfile } =
  write()('POST', 'createProfile', '/invoice-control/v2/agreements/{agreementId}/profiles', 'json');
export const { getSimulations, getGetSimulationsQueryKey, getGetSimulationsQueryOptions, useGetSimulations } =
  read()('getSimulations', '/invoice-control/v2/agreements/{agreementId}/simulations?');
export const { getProfileForSubscription, getGetProfileForSubscriptionQueryKey, getGetProfileForSubscriptionQueryOptions, useGetProfileForSubscription } =
  read()('getProfileForSubscription', '/invoice-control/v2/agreements/{agreementId}/subscriptions/msisdn/{msisdn}/profile');
export const { updateProfileForSubscription, getUpdateProfileForSubscriptionMutationOptions, useUpdateProfileForSubscription } =
  write()('PUT', 'updateProfileForSubscription', '/invoice-control/v2/agreements/{agreementId}/subscriptions/msisdn/{msisdn}/profile', 'json');
export const { createJob, getCreateJobMutationOptions, useCreateJob } =
  write()('POST', 'createJob', '/invoice-control/v2/deduction-runs/{deductionRunId}/jobs');
export const { downloadSalaryFile, getDownloadSalaryFileQueryKey, getDownloadSalaryFileQueryOptions, useDownloadSalaryFile } =
  read<Blob>()('downloadSalaryFile', '/invoice-control/v2/deduction-runs/{deductionRunId}/salary-file', 'blob', 'private');
export const { getDistributionFormatTemplates, getGetDistributionFormatTemplatesQueryKey, getGetDistributionFormatTemplatesQueryOptions, useGetDistributionFormatTemplates } =
  read()('getDistributionFormatTemplates', '/invoice-control/v2/distribution-formats/templates');
export const { previewDistributionFormatTemplate, getPreviewDistributionFormatTemplateQueryKey, getPreviewDistributionFormatTemplateQueryOptions, usePreviewDistributionFormatTemplate } =
  read()('previewDistributionFormatTemplate', '/invoice-control/v2/distribution-formats/templates/{templateId}/preview');
export const { createReportSubscription, getCreateReportSubscriptionMutationOptions, useCreateReportSubscription } =
  write()('POST', 'createReportSubscription', '/invoice-control/v2/distribution-profiles/{distributionProfileId}/report-subscriptions', 'json');
export const { getEmployee, getGetEmployeeQueryKey, getGetEmployeeQueryOptions, useGetEmployee } =
  read()('getEmployee', '/invoice-control/v2/employees/msisdn/{msisdn}');
export const { updateUserReferences, getUpdateUserReferencesMutationOptions, useUpdateUserReferences } =
  write()('PATCH', 'updateUserReferences', '/invoice-control/v2/employees/msisdn/{msisdn}', 'json');
export const { searchContentExceptions, getSearchContentExceptionsQueryKey, getSearchContentExceptionsQueryOptions, useSearchContentExceptions } =
  read()('searchContentExceptions', '/invoice-control/v2/exceptions/contents?');
export const { getCountries, getGetCountriesQueryKey, getGetCountriesQueryOptions, useGetCountries } =
  read()('getCountries', '/invoice-control/v2/exceptions/countries?language');
export const { getProfile, getGetProfileQueryKey, getGetProfileQueryOptions, useGetProfile } =
  read()('getProfile', '/invoice-control/v2/profiles/{profileId}');
export const { updateProfile, getUpdateProfileMutationOptions, useUpdateProfile } =
  write()('PUT', 'updateProfile', '/invoice-control/v2/profiles/{profileId}', 'json');
export const { deleteProfile, getDeleteProfileMutationOptions, useDeleteProfile } =
  write()('DELETE', 'deleteProfile', '/invoice-control/v2/profiles/{profileId}');
export const { updateDeductionRules, getUpdateDeductionRulesMutationOptions, useUpdateDeductionRules } =
  write()('PUT', 'updateDeductionRules', '/invoice-control/v2/profiles/{profileId}/deduction-rules', 'json');
export const { invoicecontrolv2getSubscriptions, getInvoicecontrolv2getSubscriptionsQueryKey, getInvoicecontrolv2getSubscriptionsQueryOptions, useInvoicecontrolv2getSubscriptions } =
  read()('invoicecontrolv2getSubscriptions', '/invoice-control/v2/profiles/{profileId}/subscriptions?status&employeeNumber&sortField');
export const { addSubscriptions, getAddSubscriptionsMutationOptions, useAddSubscriptions } =
  write()('POST', 'addSubscriptions', '/invoice-control/v2/profiles/{profileId}/subscriptions?', 'json');
export const { updateSubscriptions, getUpdateSubscriptionsMutationOptions, useUpdateSubscriptions } =
  write()('PATCH', 'updateSubscriptions', '/invoice-control/v2/profiles/{profileId}/subscriptions?', 'json');
export const { removeSubscription, getRemoveSubscriptionMutationOptions, useRemoveSubscription } =
  write()('DELETE', 'removeSubscription', '/invoice-control/v2/profiles/{profileId}/subscriptions/{subscriptionId}?');
export const { getReportSubscriptions, getGetReportSubscriptionsQueryKey, getGetReportSubscriptionsQueryOptions, useGetReportSubscriptions } =
  read()('getReportSubscriptions', '/invoice-control/v2/report-subscriptions?type&sortField');
export const { getReportSubscription, getGetReportSubscriptionQueryKey, getGetReportSubscriptionQueryOptions, useGetReportSubscription } =
  read()('getReportSubscription', '/invoice-control/v2/report-subscriptions/{reportSubscriptionId}');
export const { updateReportSubscription, getUpdateReportSubscriptionMutationOptions, useUpdateReportSubscription } =
  write()('PUT', 'updateReportSubscription', '/invoice-control/v2/report-subscriptions/{reportSubscriptionId}', 'json');
export const { deleteReportSubscription, getDeleteReportSubscriptionMutationOptions, useDeleteReportSubscription } =
  write()('DELETE', 'deleteReportSubscription', '/invoice-control/v2/report-subscriptions/{reportSubscriptionId}');
export const { getReports, getGetReportsQueryKey, getGetReportsQueryOptions, useGetReports } =
  read()('getReports', '/invoice-control/v2/reports?type&sortField');
export const { getReport, getGetReportQueryKey, getGetReportQueryOptions, useGetReport } =
  read()('getReport', '/invoice-control/v2/reports/{reportId}');
export const { downloadReport, getDownloadReportQueryKey, getDownloadReportQueryOptions, useDownloadReport } =
  read()('downloadReport', '/invoice-control/v2/reports/{reportId}/download?', 'private');
export const { getDeductionHistory, getGetDeductionHistoryQueryKey, getGetDeductionHistoryQueryOptions, useGetDeductionHistory } =
  read<DeductionSummary[]>()('getDeductionHistory', '/invoice-control/v2/subscriptions/{subscriptionId}/deduction-summaries', 'list');
export const { getLatestDeduction, getGetLatestDeductionQueryKey, getGetLatestDeductionQueryOptions, useGetLatestDeduction } =
  read()('getLatestDeduction', '/invoice-control/v2/subscriptions/{subscriptionId}/deduction-summaries/latest');
export const { getDeductionDetail, getGetDeductionDetailQueryKey, getGetDeductionDetailQueryOptions, useGetDeductionDetail } =
  read<DeductionDetail>()('getDeductionDetail', '/invoice-control/v2/subscriptions/{subscriptionId}/deductions/{deductionId}', 'record');
export const { getUsersInvoiceDetails, getGetUsersInvoiceDetailsQueryKey, getGetUsersInvoiceDetailsQueryOptions, useGetUsersInvoiceDetails } =
  read<DeductionLevelDetails>()('getUsersInvoiceDetails', '/invoice-control/v2/subscriptions/{subscriptionId}/deductions/{deductionId}/levels/{levelId}', 'record');
export const { getProfileForDeduction, getGetProfileForDeductionQueryKey, getGetProfileForDeductionQueryOptions, useGetProfileForDeduction } =
  read<DeductionProfile>()('getProfileForDeduction', '/invoice-control/v2/subscriptions/{subscriptionId}/deductions/{deductionId}/profile', 'record');
export const { createTaxReportJob, getCreateTaxReportJobMutationOptions, useCreateTaxReportJob } =
  write()('POST', 'createTaxReportJob', '/invoice-control/v2/tax-reports/{organizationNumber}/jobs', 'json');
export const { getUserPreferences, getGetUserPreferencesQueryKey, getGetUserPreferencesQueryOptions, useGetUserPreferences } =
  read<UserPreferencesResponse>()('getUserPreferences', '/invoice-control/v2/users/{belmoId}/preferences', 'record');
export const { updateUserPreferences, getUpdateUserPreferencesMutationOptions, useUpdateUserPreferences } =
  write<unknown, UserPreferencesRequest>()('PATCH', 'updateUserPreferences', '/invoice-control/v2/users/{belmoId}/preferences', 'json');
