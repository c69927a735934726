import type { QueryClient } from '@tanstack/react-query';
import { getGetAllTransactionsForACustomerQueryKey, getGetPaymentByKidQueryKey } from '@/api-client';
import type { ServiceName } from '@/api-client/serviceName';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import { wait } from '@/core/wait';
import { tellOtherTabs } from '@/platform/otherTabs';

export const bookingInterval = 2500;
const mostReads = 24;
const outdated: readonly ServiceName[] = ['invoices', 'payment-connect'];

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

  // A tab of the browser that shows the invoice would offer to pay it again.
  tellOtherTabs(outdated);
  for (let reads = 0; reads < mostReads && !isBooked(); reads++) {
    await Promise.all([
      queryClient.invalidateQueries({ queryKey: billsKey }),
      queryClient.invalidateQueries({ queryKey: getGetPaymentByKidQueryKey(kid) }),
      wait(bookingInterval),
    ]);
  }
  tellOtherTabs(outdated);
  return isBooked() === true;
}
