import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getBillRequest, getGetBillRequestQueryKey, getGetBillRequestQueryOptions, useGetBillRequest } =
  read()('getBillRequest', '/invoices/v2/billing-accounts/{accountId}/bill-request');
export const { createBillRequest, getCreateBillRequestMutationOptions, useCreateBillRequest } =
  write()('POST', 'createBillRequest', '/invoices/v2/billing-accounts/{accountId}/create-bill-request');
