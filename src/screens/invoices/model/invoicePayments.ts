import { millisecondsInSecond } from 'date-fns/constants';
import {
  getGetAllTransactionsForACustomerQueryOptions,
  getGetPaymentByKidQueryOptions,
  getPaymentByKid,
} from '@/api-client';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import type { PaymentKind } from '@/screens/payments/model/paymentKinds';
import { hasNoPayment } from '@/screens/shared/reading/failureOf';
import { getInvoiceState, mayBePaid } from './getInvoiceState';
import { findTransaction } from './mergeTransactions';

/** The payments for an invoice that the customer pays; none where the service knows no payment. */
export const readPayments = (kid: string, signal?: AbortSignal): Promise<InvoicePayment[]> =>
  getPaymentByKid(kid, undefined, signal).catch((error: unknown) => {
    if (hasNoPayment(error)) return [];
    throw error;
  });

/** The invoice's page and `PaymentFollower` share these answers. */
export const getPaymentsOptions = (kid: string) =>
  getGetPaymentByKidQueryOptions(kid, {
    query: { queryFn: ({ signal }) => readPayments(kid, signal), staleTime: 0 },
  });

export const invoicePayments: PaymentKind = {
  invalidates: ['invoices', 'payment-connect'],
  takesDays: true,
  /**
   * Only the invoice tells for certain that it is paid: payments are listed without their amounts, and those for an
   * employer's invoice can't be read.
   */
  read: async ({ id, amount }, queryClient) => {
    /** From the list of all bills. That is long, so it is read again only if it is older than `seconds`. */
    const readInvoice = async (seconds: number) => {
      const bills = await queryClient.fetchQuery({
        ...getGetAllTransactionsForACustomerQueryOptions(),
        staleTime: seconds * millisecondsInSecond,
      });
      const bill = findTransaction(bills, id);
      return bill?.internalType === 'invoice' ? bill : undefined;
    };
    const { kid, userIsPayer } = (await readInvoice(Infinity)) ?? {};
    const payments =
      kid && userIsPayer ? await queryClient.fetchQuery(getPaymentsOptions(kid)).catch(() => []) : [];
    // Where no payment is listed, or the list can't be read, nothing else tells.
    const invoice = await readInvoice(payments.length ? 10 : 1);
    if (!invoice) return { state: 'open' };
    if (invoice.remainingAmount !== amount) return { state: 'done' };
    return { state: mayBePaid(getInvoiceState({ invoice, payments })) ? 'pending' : 'open' };
  },
};
