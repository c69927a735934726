import { inDays, inMonths } from '../build/dates';
import { makeMobileInvoice, paid } from '../build/invoice';
import { makeDeduction } from '../build/invoiceControl';
import type { Areas } from '../PersonData';

/** The employer pays the invoices and takes a part back. */
export const makeCosts = (): Pick<Areas, 'mobileInvoices' | 'deductions' | 'deductionNotice'> => ({
  mobileInvoices: {
    invoices: [
      makeMobileInvoice('441100390', { amount: 1047, dueDate: inDays(12), userIsPayer: false }),
      ...[1, 2].map((months) =>
        makeMobileInvoice(String(441100390 - months * 11), {
          amount: 898,
          dueDate: inMonths(-months),
          ...paid({ dueDate: inMonths(-months) }),
          userIsPayer: false,
        }),
      ),
    ],
    creditMemos: [],
    vippsReceipts: [{ invoiceId: '900441012', invoiceDate: inDays(-15), amount: 99 }],
  },
  deductions: {
    4744180230: [
      makeDeduction(70412, 1, { inNorway: 349, abroad: 180, content: 65 }),
      makeDeduction(70377, 2, { inNorway: 149 }),
      makeDeduction(70341, 3, {}),
      makeDeduction(70305, 4, { content: 120 }),
    ],
    4744180240: [makeDeduction(70413, 1, { inNorway: 249 }), makeDeduction(70378, 2, {})],
  },
  deductionNotice: 'ON_DEDUCTION',
});
