import type { InvoiceLine } from '@/api-client/services/invoice-control/types';
import { monthStart } from './dates';
import { both } from './text';

/** What one month of a subscription cost, by level of the employer's rules. */
export interface Deduction {
  id: number;
  invoiceMonth: Date;
  /** By the id of the level. */
  costs: Partial<Record<number, InvoiceLine[]>>;
}

export const makeDeduction = (
  id: number,
  monthsAgo: number,
  { inNorway = 0, abroad = 0, content = 0 }: { inNorway?: number; abroad?: number; content?: number },
): Deduction => ({
  id,
  invoiceMonth: monthStart(-monthsAgo),
  costs: {
    1: [{ invoiceText: both('Bedrift, månedspris', 'Business, monthly price'), invoiceAmount: 449 }],
    ...(inNorway && {
      2: [
        { invoiceText: both('Ekstra data', 'Extra data'), invoiceAmount: inNorway - 49 },
        { invoiceText: both('Spesialnumre', 'Special numbers'), invoiceAmount: 49 },
      ],
    }),
    ...(abroad && {
      3: [{ invoiceText: both('Data i Sveits', 'Data in Switzerland'), invoiceAmount: abroad }],
    }),
    ...(content && {
      4: [{ invoiceText: both('Innholdstjenester', 'Content services'), invoiceAmount: content }],
    }),
  },
});
