import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { FixedInvoice, FixedInvoiceDeferral, FixedTransaction, FixedTransactionFilter } from './types';

export const { getInvoices, getGetInvoicesQueryKey, getGetInvoicesQueryOptions, useGetInvoices } =
  read()('getInvoices', '/fixed-invoice/v1/invoices');
export const { getInvoice, getGetInvoiceQueryKey, getGetInvoiceQueryOptions, useGetInvoice } =
  read<FixedInvoice>()('getInvoice', '/fixed-invoice/v1/invoices/{invoiceId}', 'record');
export const { deferInvoice, getDeferInvoiceMutationOptions, useDeferInvoice } =
  write()('POST', 'deferInvoice', '/fixed-invoice/v1/invoices/{invoiceId}/deferral');
export const { getDeferral, getGetDeferralQueryKey, getGetDeferralQueryOptions, useGetDeferral } =
  read<FixedInvoiceDeferral>()('getDeferral', '/fixed-invoice/v1/invoices/{invoiceId}/deferral/cost', 'record');
export const { getInvoicePdf, getGetInvoicePdfQueryKey, getGetInvoicePdfQueryOptions, useGetInvoicePdf } =
  read<Blob>()('getInvoicePdf', '/fixed-invoice/v1/invoices/{invoiceId}/pdf', 'private');
export const { getTransactions, getGetTransactionsQueryKey, getGetTransactionsQueryOptions, useGetTransactions } =
  read<FixedTransaction[], FixedTransactionFilter>()('getTransactions', '/fixed-invoice/v1/transactions?transactionTypes', 'list');
