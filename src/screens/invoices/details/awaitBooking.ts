import type { QueryClient } from '@tanstack/react-query';
import { getGetAllTransactionsForACustomerQueryKey, getGetPaymentByKidQueryKey } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import { wait } from '@/core/wait';

export const bookingInterval = 2500;
const mostReads = 24;

/** Refetches the bills and payments until the invoice has changed. Returns false if it hasn't after a minute. */
export async function awaitBooking(
  queryClient: QueryClient,
  { invoiceId, kid, remainingAmount }: MobileInvoice,
) {
  const billsKey = getGetAllTransactionsForACustomerQueryKey();
  const isBooked = () =>
    queryClient
      .getQueryData(billsKey)
      ?.invoices.some((bill) => bill.invoiceId === invoiceId && bill.remainingAmount !== remainingAmount);

  for (let reads = 0; reads < mostReads && !isBooked(); reads++) {
    await Promise.all([
      queryClient.invalidateQueries({ queryKey: billsKey }),
      queryClient.invalidateQueries({ queryKey: getGetPaymentByKidQueryKey(kid) }),
      wait(bookingInterval),
    ]);
  }
  return isBooked() === true;
}
