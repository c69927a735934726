import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getAllAccounts, getGetAllAccountsQueryKey, getGetAllAccountsQueryOptions, useGetAllAccounts } =
  read()('getAllAccounts', '/invoices/v2/billing-accounts');
export const { getStatementByCustomer, getGetStatementByCustomerQueryKey, getGetStatementByCustomerQueryOptions, useGetStatementByCustomer } =
  read()('getStatementByCustomer', '/invoices/v2/billing-accounts/account-statement?accessType');
export const { sendAccountStatementByCustomer, getSendAccountStatementByCustomerMutationOptions, useSendAccountStatementByCustomer } =
  write()('POST', 'sendAccountStatementByCustomer', '/invoices/v2/billing-accounts/account-statement?accessType', 'json');
export const { getAvailableCharges, getGetAvailableChargesQueryKey, getGetAvailableChargesQueryOptions, useGetAvailableCharges } =
  read()('getAvailableCharges', '/invoices/v2/billing-accounts/available-charges?');
export const { getInstalmentPlansForAccount, getGetInstalmentPlansForAccountMutationOptions, useGetInstalmentPlansForAccount } =
  write()('POST', 'getInstalmentPlansForAccount', '/invoices/v2/billing-accounts/cancel-instalment-plan/{instalmentPlanId}');
export const { confirmInstalmentPlanSuggestion, getConfirmInstalmentPlanSuggestionMutationOptions, useConfirmInstalmentPlanSuggestion } =
  write()('POST', 'confirmInstalmentPlanSuggestion', '/invoices/v2/billing-accounts/confirm-instalment-suggestion/{suggestionId}', 'json');
export const { getOrsentaAccounts, getGetOrsentaAccountsQueryKey, getGetOrsentaAccountsQueryOptions, useGetOrsentaAccounts } =
  read()('getOrsentaAccounts', '/invoices/v2/billing-accounts/orsenta-accounts');
export const { getServiceFee, getGetServiceFeeQueryKey, getGetServiceFeeQueryOptions, useGetServiceFee } =
  read()('getServiceFee', '/invoices/v2/billing-accounts/service-fee?');
export const { getSettlementPreview, getGetSettlementPreviewQueryKey, getGetSettlementPreviewQueryOptions, useGetSettlementPreview } =
  read()('getSettlementPreview', '/invoices/v2/billing-accounts/settlement-preview?');
export const { invoicesv2getTransactions, getInvoicesv2getTransactionsQueryKey, getInvoicesv2getTransactionsQueryOptions, useInvoicesv2getTransactions } =
  read()('invoicesv2getTransactions', '/invoices/v2/billing-accounts/transactions?accessType&transactionType');
export const { getAccountInformation, getGetAccountInformationQueryKey, getGetAccountInformationQueryOptions, useGetAccountInformation } =
  read()('getAccountInformation', '/invoices/v2/billing-accounts/{accountId}');
export const { patchBillingAccount, getPatchBillingAccountMutationOptions, usePatchBillingAccount } =
  write()('PATCH', 'patchBillingAccount', '/invoices/v2/billing-accounts/{accountId}', 'json');
export const { getStatementByAccount, getGetStatementByAccountQueryKey, getGetStatementByAccountQueryOptions, useGetStatementByAccount } =
  read()('getStatementByAccount', '/invoices/v2/billing-accounts/{accountId}/account-statement?accessType');
export const { sendAccountStatementByAccount, getSendAccountStatementByAccountMutationOptions, useSendAccountStatementByAccount } =
  write()('POST', 'sendAccountStatementByAccount', '/invoices/v2/billing-accounts/{accountId}/account-statement?accessType', 'json');
export const { cancelUnbilledCharges, getCancelUnbilledChargesMutationOptions, useCancelUnbilledCharges } =
  write()('POST', 'cancelUnbilledCharges', '/invoices/v2/billing-accounts/{accountId}/cancel-unbilled-charges', 'json');
export const { getCollectionCases, getGetCollectionCasesQueryKey, getGetCollectionCasesQueryOptions, useGetCollectionCases } =
  read()('getCollectionCases', '/invoices/v2/billing-accounts/{accountId}/collection-cases?accessType');
export const { createNewCharge, getCreateNewChargeMutationOptions, useCreateNewCharge } =
  write()('POST', 'createNewCharge', '/invoices/v2/billing-accounts/{accountId}/create-fee?chargeId');
export const { createHotBill, getCreateHotBillMutationOptions, useCreateHotBill } =
  write()('POST', 'createHotBill', '/invoices/v2/billing-accounts/{accountId}/create-hot-bill', 'json');
export const { createInstalmentPlanSuggestion_1, getCreateInstalmentPlanSuggestion1MutationOptions, useCreateInstalmentPlanSuggestion1 } =
  write()('POST', 'createInstalmentPlanSuggestion_1', '/invoices/v2/billing-accounts/{accountId}/create-instalment-suggestion?accessType&instalmentUnit');
export const { creditCharge, getCreditChargeMutationOptions, useCreditCharge } =
  write()('POST', 'creditCharge', '/invoices/v2/billing-accounts/{accountId}/credit-charge?chargeId');
export const { customAmountCorrection, getCustomAmountCorrectionMutationOptions, useCustomAmountCorrection } =
  write()('POST', 'customAmountCorrection', '/invoices/v2/billing-accounts/{accountId}/custom-amount-correction?accessType', 'json');
export const { dunningHistoryForAccount, getDunningHistoryForAccountQueryKey, getDunningHistoryForAccountQueryOptions, useDunningHistoryForAccount } =
  read()('dunningHistoryForAccount', '/invoices/v2/billing-accounts/{accountId}/dunning-history?accessType');
export const { dunningStrategy, getDunningStrategyQueryKey, getDunningStrategyQueryOptions, useDunningStrategy } =
  read()('dunningStrategy', '/invoices/v2/billing-accounts/{accountId}/dunning-strategy?accessType');
export const { getInstalmentPlansForAccount_1, getGetInstalmentPlansForAccount1QueryKey, getGetInstalmentPlansForAccount1QueryOptions, useGetInstalmentPlansForAccount1 } =
  read()('getInstalmentPlansForAccount_1', '/invoices/v2/billing-accounts/{accountId}/instalment-plans?accessType');
export const { sendInvoiceCopy, getSendInvoiceCopyMutationOptions, useSendInvoiceCopy } =
  write()('POST', 'sendInvoiceCopy', '/invoices/v2/billing-accounts/{accountId}/invoice-copy?accessType', 'json');
export const { orderPayout, getOrderPayoutMutationOptions, useOrderPayout } =
  write()('POST', 'orderPayout', '/invoices/v2/billing-accounts/{accountId}/order-payout?accessType', 'json');
export const { reopenAccount, getReopenAccountMutationOptions, useReopenAccount } =
  write()('POST', 'reopenAccount', '/invoices/v2/billing-accounts/{accountId}/reopen-account?accessType', 'json');
export const { getAccountSubscriptions, getGetAccountSubscriptionsQueryKey, getGetAccountSubscriptionsQueryOptions, useGetAccountSubscriptions } =
  read()('getAccountSubscriptions', '/invoices/v2/billing-accounts/{accountId}/subscriptions?');
export const { searchAccountSubscriptions, getSearchAccountSubscriptionsQueryKey, getSearchAccountSubscriptionsQueryOptions, useSearchAccountSubscriptions } =
  read()('searchAccountSubscriptions', '/invoices/v2/billing-accounts/{accountId}/subscriptions-search?');
export const { transactionsForBillingAccount, getTransactionsForBillingAccountQueryKey, getTransactionsForBillingAccountQueryOptions, useTransactionsForBillingAccount } =
  read()('transactionsForBillingAccount', '/invoices/v2/billing-accounts/{accountId}/transactions?accessType');
export const { getUnbilledCharges, getGetUnbilledChargesQueryKey, getGetUnbilledChargesQueryOptions, useGetUnbilledCharges } =
  read()('getUnbilledCharges', '/invoices/v2/billing-accounts/{accountId}/unbilled-charges');
export const { getUnbilledUsages, getGetUnbilledUsagesQueryKey, getGetUnbilledUsagesQueryOptions, useGetUnbilledUsages } =
  read()('getUnbilledUsages', '/invoices/v2/billing-accounts/{accountId}/unbilled-usage?');
export const { updateAccountDueDay, getUpdateAccountDueDayMutationOptions, useUpdateAccountDueDay } =
  write()('POST', 'updateAccountDueDay', '/invoices/v2/billing-accounts/{accountId}/update-due-day?dueDay');
export const { getAllInvoices, getGetAllInvoicesQueryKey, getGetAllInvoicesQueryOptions, useGetAllInvoices } =
  read()('getAllInvoices', '/invoices/v2/invoices?accessType&invoiceStatus');
export const { getHistoricalInvoiceLines, getGetHistoricalInvoiceLinesQueryKey, getGetHistoricalInvoiceLinesQueryOptions, useGetHistoricalInvoiceLines } =
  read()('getHistoricalInvoiceLines', '/invoices/v2/invoices/{invoiceId}/historical-invoice-lines?');
export const { getInvoiceById, getGetInvoiceByIdQueryKey, getGetInvoiceByIdQueryOptions, useGetInvoiceById } =
  read()('getInvoiceById', '/invoices/v2/invoices/{invoiceId}?accessType');
export const { getInvoiceByIdAndBusinessArea, getGetInvoiceByIdAndBusinessAreaQueryKey, getGetInvoiceByIdAndBusinessAreaQueryOptions, useGetInvoiceByIdAndBusinessArea } =
  read()('getInvoiceByIdAndBusinessArea', '/invoices/v2/invoices/{invoiceId}/business-area?');
export const { cancelDispute, getCancelDisputeMutationOptions, useCancelDispute } =
  write()('POST', 'cancelDispute', '/invoices/v2/invoices/{invoiceId}/cancel-dispute?accessType', 'json');
export const { createInstalmentPlanSuggestion, getCreateInstalmentPlanSuggestionMutationOptions, useCreateInstalmentPlanSuggestion } =
  write()('POST', 'createInstalmentPlanSuggestion', '/invoices/v2/invoices/{invoiceId}/create-instalment-suggestion?accessType&instalmentUnit');
export const { createCreditNote_1, getCreateCreditNote1MutationOptions, useCreateCreditNote1 } =
  write()('POST', 'createCreditNote_1', '/invoices/v2/invoices/{invoiceId}/credit-note', 'json');
export const { getCreditNotes, getGetCreditNotesQueryKey, getGetCreditNotesQueryOptions, useGetCreditNotes } =
  read()('getCreditNotes', '/invoices/v2/invoices/{invoiceId}/credit-notes?transactionType');
export const { getCreditNotesReferencesForTransaction, getGetCreditNotesReferencesForTransactionQueryKey, getGetCreditNotesReferencesForTransactionQueryOptions, useGetCreditNotesReferencesForTransaction } =
  read()('getCreditNotesReferencesForTransaction', '/invoices/v2/invoices/{invoiceId}/credit-notes-references?transactionType');
export const { createDispute, getCreateDisputeMutationOptions, useCreateDispute } =
  write()('POST', 'createDispute', '/invoices/v2/invoices/{invoiceId}/dispute?accessType', 'json');
export const { createCreditNote, getCreateCreditNoteMutationOptions, useCreateCreditNote } =
  write()('POST', 'createCreditNote', '/invoices/v2/invoices/{invoiceId}/historical-credit-note', 'json');
export const { getInvoiceLines, getGetInvoiceLinesQueryKey, getGetInvoiceLinesQueryOptions, useGetInvoiceLines } =
  read()('getInvoiceLines', '/invoices/v2/invoices/{invoiceId}/invoice-lines');
export const { getPdfInvoice, getGetPdfInvoiceQueryKey, getGetPdfInvoiceQueryOptions, useGetPdfInvoice } =
  read<Blob>()('getPdfInvoice', '/invoices/v2/invoices/{invoiceId}/pdf?accessType&language', 'private');
export const { getInvoicePdfFile, getGetInvoicePdfFileQueryKey, getGetInvoicePdfFileQueryOptions, useGetInvoicePdfFile } =
  read<Blob>()('getInvoicePdfFile', '/invoices/v2/invoices/{invoiceId}/pdf-file?accessType&language', 'private');
export const { postponeInvoice, getPostponeInvoiceMutationOptions, usePostponeInvoice } =
  write()('POST', 'postponeInvoice', '/invoices/v2/invoices/{invoiceId}/postpone?accessType');
export const { getPostponeCost, getGetPostponeCostQueryKey, getGetPostponeCostQueryOptions, useGetPostponeCost } =
  read()('getPostponeCost', '/invoices/v2/invoices/{invoiceId}/postpone/cost?accessType');
export const { getInvoiceUrl, getGetInvoiceUrlQueryKey, getGetInvoiceUrlQueryOptions, useGetInvoiceUrl } =
  read()('getInvoiceUrl', '/invoices/v2/invoices/{invoiceId}/url?accessType&language', 'private');
