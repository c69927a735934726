import { inDays, inMonths } from '../build/dates';
import { type FixedBill, makeFixedInvoice, paid } from '../build/invoice';

export const makeFixedInvoices = (): FixedBill[] => [
  makeFixedInvoice(55100921, { amount: 1348, dueDate: inDays(9), deferrable: 'MAYBE' }),
  makeFixedInvoice(55100884, { amount: 649, dueDate: inDays(-3) }),
  makeFixedInvoice(55100863, {
    amount: 1407,
    dueDate: inDays(-8),
    newDueDate: inDays(6),
    status: 'POSTPONED',
  }),
  makeFixedInvoice(55100802, {
    amount: 1348,
    remainingAmount: 348,
    dueDate: inMonths(-2),
    status: 'PARTIALLY_PAID',
  }),
  makeFixedInvoice(55100760, {
    amount: 300,
    remainingAmount: 0,
    dueDate: inMonths(-3),
    paidDate: inMonths(-3),
    transactionType: 'CREDIT_NOTE',
    status: 'CREDITED',
  }),
  makeFixedInvoice(55100711, { amount: 150, dueDate: inDays(-20), transactionType: 'CREDIT_NOTE' }),
  ...[3, 4, 5, 6, 7].map((months) => {
    const dueDate = inMonths(-months);
    return makeFixedInvoice(55100700 - months * 40, {
      amount: 1348,
      dueDate,
      ...paid({ dueDate }),
      // Documents are kept for half a year.
      pdfAvailable: months < 6,
    });
  }),
];
