import {
  getGetAllTransactionsForACustomerQueryOptions,
  getGetPaymentByKidQueryKey,
  getPaymentByKid,
} from '@/api-client';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import type { PaymentKind } from '@/screens/payments/model/paymentKinds';
import { isNotFound } from '@/screens/shared/failureOf';
import { getInvoiceState, mayBePaid } from './getInvoiceState';
import { findTransaction } from './mergeTransactions';

/** None where the service knows no payment. */
export const readPayments = (kid: string, signal?: AbortSignal): Promise<InvoicePayment[]> =>
  getPaymentByKid(kid, undefined, signal).catch((error: unknown) => {
    if (isNotFound(error)) return [];
    throw error;
  });

export const invoicePayments: PaymentKind = {
  invalidates: ['invoices', 'payment-connect'],
  takesDays: true,
  /**
   * Only the invoice tells for certain that it is paid: payments are listed without their amounts, and those for an
   * employer's invoice can't be read.
   */
  read: async ({ id, amount }, queryClient) => {
    const bills = await queryClient.fetchQuery({
      ...getGetAllTransactionsForACustomerQueryOptions(),
      staleTime: 0,
    });
    const invoice = findTransaction(bills, id);
    if (invoice?.internalType !== 'invoice') return { state: 'open' };
    if (invoice.remainingAmount !== amount) return { state: 'done' };
    const payments = invoice.userIsPayer && invoice.kid ? await readPayments(invoice.kid) : [];
    // The invoice's page uses these until it has read its own.
    if (invoice.kid) queryClient.setQueryData(getGetPaymentByKidQueryKey(invoice.kid), payments);
    return { state: mayBePaid(getInvoiceState({ invoice, payments })) ? 'pending' : 'open' };
  },
};
