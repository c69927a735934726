import { getGetAllTransactionsForACustomerQueryOptions } from '@/api-client';
import type { StartedPayment } from '@/core/preferences/schema';
import { agreementPayments } from './agreementPayments';
import { orderPayments } from './orderPayments';
import type { AppPaymentKind, PaymentKind, Purchase } from './paymentKind';

export const appPaymentKinds: Record<Purchase['kind'], AppPaymentKind> = {
  'top-up': orderPayments,
  'add-on': orderPayments,
  agreement: agreementPayments,
};

const invoicePayments: PaymentKind = {
  outdated: ['invoices', 'payment-connect'],
  /** Only the bill tells for certain: payments have no amounts, and those for an employer's invoice can't be read. */
  read: async ({ id, amount }, queryClient) => {
    const { invoices } = await queryClient.fetchQuery({
      ...getGetAllTransactionsForACustomerQueryOptions(),
      staleTime: 0,
    });
    const isBooked = invoices.some(
      ({ invoiceId, remainingAmount }) => invoiceId === id && remainingAmount !== amount,
    );
    return { state: isBooked ? 'done' : 'open' };
  },
};

export const paymentKinds: Record<StartedPayment['kind'], PaymentKind> = {
  ...appPaymentKinds,
  invoice: invoicePayments,
};
