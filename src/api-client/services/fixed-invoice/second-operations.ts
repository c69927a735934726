import { read } from '../../scheme/read';

export const { getOmsInvoices, getGetOmsInvoicesQueryKey, getGetOmsInvoicesQueryOptions, useGetOmsInvoices } =
  read()('getOmsInvoices', '/fixed-invoice/v1/invoices/oms?businessArea');
