import { getGetAllTransactionsForACustomerQueryOptions } from '@/api-client';
import type { PaymentKind } from './paymentKinds';

export const invoicePayments: PaymentKind = {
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
