import { addDays } from 'date-fns';
import type { FixedTransaction } from '@/api-client/services/fixed-invoice/types';
import type { MobileCreditMemo, MobileInvoice, VippsReceipt } from '@/api-client/services/invoices-v1/types';

/** What a service may leave out of a bill, but the operator knows of each. */
type Known = 'status' | 'invoiceDate' | 'dueDate' | 'originalAmount' | 'remainingAmount';
type Complete<Bill> = Bill & Required<Pick<Bill, Known & keyof Bill>>;

export interface MobileBills {
  invoices: Complete<MobileInvoice>[];
  creditMemos: Complete<MobileCreditMemo>[];
  vippsReceipts: Complete<VippsReceipt>[];
}
export type FixedBill = Complete<FixedTransaction>;

interface Amounts {
  amount: number;
  dueDate: Date;
}

const sharedFields = ({ amount, dueDate }: Amounts) => ({
  invoiceDate: addDays(dueDate, -20),
  dueDate,
  originalAmount: amount,
  remainingAmount: amount,
  userIsPayer: true,
});

/** What is different once everything is paid. */
export const paid = ({ dueDate }: Pick<Amounts, 'dueDate'>) => ({
  status: 'CLOSED' as const,
  remainingAmount: 0,
  paidDate: addDays(dueDate, -2),
});

/** Open, unless `facts` say otherwise. */
export const makeMobileInvoice = (
  invoiceId: string,
  { amount, dueDate, ...facts }: Amounts & Partial<Complete<MobileInvoice>>,
): Complete<MobileInvoice> => ({
  ...sharedFields({ amount, dueDate }),
  invoiceId,
  invoiceType: 'MOBILE',
  status: 'OPEN',
  kid: `00${invoiceId}4`,
  canBeDeferred: false,
  ...facts,
});

export const makeCreditMemo = (
  invoiceId: string,
  amount: number,
  invoiceDate: Date,
  closedDate?: Date,
): Complete<MobileCreditMemo> => ({
  invoiceId,
  status: closedDate ? 'CLOSED' : 'OPEN',
  invoiceDate,
  ...(closedDate && { closedDate }),
  originalAmount: amount,
  remainingAmount: closedDate ? 0 : amount,
});

/** For internet or TV; open, unless `facts` say otherwise. */
export const makeFixedInvoice = (
  invoiceId: number,
  { amount, dueDate, ...facts }: Amounts & Partial<FixedBill>,
): FixedBill => ({
  ...sharedFields({ amount, dueDate }),
  invoiceId,
  transactionType: 'INVOICE',
  invoiceType: 'ZUV',
  status: 'OPEN',
  deferrable: 'NO',
  pdfAvailable: true,
  ...facts,
});
