import type { QueryClient } from '@tanstack/react-query';
import { getGetAllTransactionsForACustomerQueryKey, getGetPaymentByKidQueryKey } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import { getCurrentDate } from '@/core/dates';
import { valueHolder } from '@/core/ValueHolder';
import { wait } from '@/core/wait';

/** An invoice that the customer says to have paid, as it was then. */
interface Booking {
  remainingAmount: number;
  /** Whether the invoice is still being read again. */
  isAwaited: boolean;
}

/** By invoice. Each tab may show the same invoice, and all have to know. */
export const bookings$ = valueHolder<Readonly<Record<string, Booking>>>({});

export const bookingInterval = 2500;
const mostReads = 24;
const hour = 3_600_000;

export const isPayable = ({ status, remainingAmount, kid }: MobileInvoice) =>
  Boolean(kid && remainingAmount) && (status === 'OPEN' || status === 'PARTIALLY_PAID');

/** Has the bills and the payment read again until the invoice has changed, for a minute at most. */
export async function awaitBooking(queryClient: QueryClient, invoice: MobileInvoice) {
  const { invoiceId, kid, remainingAmount } = invoice;
  if (bookings$.get()[invoiceId]?.isAwaited) return;
  const note = (isAwaited: boolean) =>
    bookings$.set({ ...bookings$.get(), [invoiceId]: { remainingAmount, isAwaited } });
  const billsKey = getGetAllTransactionsForACustomerQueryKey();
  const isBooked = () =>
    queryClient
      .getQueryData(billsKey)
      ?.invoices.some((bill) => bill.invoiceId === invoiceId && bill.remainingAmount !== remainingAmount);

  note(true);
  for (let reads = 0; reads < mostReads && !isBooked(); reads++) {
    await Promise.all([
      queryClient.invalidateQueries({ queryKey: billsKey }),
      queryClient.invalidateQueries({ queryKey: getGetPaymentByKidQueryKey(kid) }),
      wait(bookingInterval),
    ]);
  }
  note(false);
}

export const getLatestPayment = (payments: readonly InvoicePayment[] = []): InvoicePayment | undefined =>
  [...payments].sort((one, other) => Number(other.startTime ?? 0) - Number(one.startTime ?? 0))[0];

/** The status of a payment that its invoice doesn't tell of yet; such an invoice must not be paid once more. */
export function getUnbookedStatus(
  invoice: MobileInvoice,
  latest: InvoicePayment | undefined,
  booking: Booking | undefined,
): string | undefined {
  if (!isPayable(invoice)) return undefined;
  if (latest?.status === 'IN_PROGRESS') return latest.status;
  if (booking?.remainingAmount !== invoice.remainingAmount) return undefined;
  // An older payment may have been for another part of the amount.
  const isPaid =
    latest?.status === 'CLOSED' && getCurrentDate().getTime() - Number(latest.startTime ?? 0) < hour;
  if (isPaid) return latest.status;
  return booking.isAwaited ? 'IN_PROGRESS' : undefined;
}
