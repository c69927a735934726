import { type ValueOf, valueSet } from '../valueSet';

export const TransactionStatus = valueSet('OPEN', 'CLOSED', 'PARTIALLY_PAID', 'DEBT_COLLECTION_OPEN', 'DEBT_COLLECTION_CLOSED', 'POSTPONED', 'CREDITED', 'UNKNOWN');
export type TransactionStatus = ValueOf<typeof TransactionStatus>;
export const TransactionDeferrable = valueSet('NO', 'MAYBE');
export type TransactionDeferrable = ValueOf<typeof TransactionDeferrable>;
export const GetTransactionsTransactionTypesItem = valueSet('INVOICE', 'FEE', 'CLOSING_FEE', 'LATE_FEE', 'PAYMENT', 'PAYMENT_FROM_COLLECTION', 'CREDIT_NOTE', 'CREDIT_PAYMENT', 'DEPRECIATION', 'BAD_DEBT', 'WRITE_OFF', 'ACCRUAL', 'INTEREST', 'RECONCILIATION', 'TRANSFER_POSTINGS', 'LATE_FEE_CORRECTION', 'CLOSING_FEE_CORRECTION');
export type GetTransactionsTransactionTypesItem = ValueOf<typeof GetTransactionsTransactionTypesItem>;
