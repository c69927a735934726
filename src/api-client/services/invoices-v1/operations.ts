import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { InvoiceLink, MobileInvoiceDeferral, MobileTransactions } from './types';

export const { getUrlToInvoiceHotelForEfakturaDetails, getGetUrlToInvoiceHotelForEfakturaDetailsMutationOptions, useGetUrlToInvoiceHotelForEfakturaDetails } =
  write()('POST', 'getUrlToInvoiceHotelForEfakturaDetails', '/invoices/v1/internal/efaktura/signed-url', 'json');
export const { getAllInvoicesByBelmoId, getGetAllInvoicesByBelmoIdQueryKey, getGetAllInvoicesByBelmoIdQueryOptions, useGetAllInvoicesByBelmoId } =
  read()('getAllInvoicesByBelmoId', '/invoices/v1/invoices?types');
export const { deferInvoiceByBelmoId, getDeferInvoiceByBelmoIdMutationOptions, useDeferInvoiceByBelmoId } =
  write()('POST', 'deferInvoiceByBelmoId', '/invoices/v1/invoices/{invoiceId}/deferral');
export const { getInvoiceDeferralInformationByBelmoId, getGetInvoiceDeferralInformationByBelmoIdQueryKey, getGetInvoiceDeferralInformationByBelmoIdQueryOptions, useGetInvoiceDeferralInformationByBelmoId } =
  read<MobileInvoiceDeferral>()('getInvoiceDeferralInformationByBelmoId', '/invoices/v1/invoices/{invoiceId}/deferral/cost', 'record');
export const { getInvoiceAsPdf, getGetInvoiceAsPdfQueryKey, getGetInvoiceAsPdfQueryOptions, useGetInvoiceAsPdf } =
  read<Blob>()('getInvoiceAsPdf', '/invoices/v1/invoices/{invoiceId}/pdf?textLanguage', 'private');
export const { getInvoiceAsWebview, getGetInvoiceAsWebviewQueryKey, getGetInvoiceAsWebviewQueryOptions, useGetInvoiceAsWebview } =
  read<InvoiceLink>()('getInvoiceAsWebview', '/invoices/v1/invoices/{invoiceId}/url?textLanguage', 'record', 'private');
export const { getAllTransactionsForACustomer, getGetAllTransactionsForACustomerQueryKey, getGetAllTransactionsForACustomerQueryOptions, useGetAllTransactionsForACustomer } =
  read<MobileTransactions>()('getAllTransactionsForACustomer', '/invoices/v1/transactions', 'record', { lists: ['invoices', 'creditMemos', 'vippsReceipts'] });
