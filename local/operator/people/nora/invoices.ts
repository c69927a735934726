/*
 * Builds bills in which the first invoices each combine amount, due date and status differently,
 * followed by nine paid ones, credit memos and a receipt. Due dates count from the day of the
 * call, so what is overdue or due today stays so.
 */
import { inDays, inMonths } from '../build/dates';
import { type MobileBills, makeCreditMemo, makeMobileInvoice, paid } from '../build/invoice';

/** One for each state that an invoice can be in. */
export const makeInvoices = (): MobileBills => ({
  invoices: [
    makeMobileInvoice('410200318', { amount: 1489, dueDate: inDays(14), canBeDeferred: true }),
    makeMobileInvoice('410200301', { amount: 399, dueDate: inDays(0), canBeDeferred: true }),
    makeMobileInvoice('410200277', {
      amount: 1512.5,
      remainingAmount: 512.5,
      dueDate: inDays(5),
      status: 'PARTIALLY_PAID',
    }),
    makeMobileInvoice('410200263', { amount: 249, dueDate: inDays(-6) }),
    makeMobileInvoice('410200250', { amount: 1434, dueDate: inDays(-4), newDueDate: inDays(10) }),
    makeMobileInvoice('410200214', {
      amount: 879,
      dueDate: inMonths(-2),
      status: 'DEBT_COLLECTION_OPEN',
    }),
    makeMobileInvoice('410200188', {
      amount: 649,
      remainingAmount: 0,
      dueDate: inMonths(-5),
      status: 'DEBT_COLLECTION_CLOSED',
    }),
    makeMobileInvoice('410200175', {
      amount: 320,
      dueDate: inMonths(-6),
      invoiceType: 'RADIO_SERVICE',
      ...paid({ dueDate: inMonths(-6) }),
    }),
    ...[1, 2, 3, 4, 7, 8, 9, 10, 11].map((months) => {
      // Kept in a constant because the invoice and its payment details must start from the same
      // due date.
      const dueDate = inMonths(-months);
      // Month 1 gives number 410200231 and amount 1407, month 11 gives 410200141 and 1477. None of
      // these numbers equals one written out above, which a new step or month could change.
      return makeMobileInvoice(String(410200240 - months * 9), {
        amount: 1400 + months * 7,
        dueDate,
        ...paid({ dueDate }),
      });
    }),
  ],
  creditMemos: [
    makeCreditMemo('410300042', 120, inDays(-10)),
    makeCreditMemo('410300017', 379, inMonths(-4), inMonths(-3)),
  ],
  vippsReceipts: [{ invoiceId: '900410077', invoiceDate: inDays(-25), amount: 99 }],
});
