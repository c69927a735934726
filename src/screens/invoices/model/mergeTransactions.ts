import type { FixedTransaction } from '@/api-client/services/fixed-invoice/types';
import type {
  MobileCreditMemo,
  MobileInvoice,
  MobileTransactions,
  VippsReceipt,
} from '@/api-client/services/invoices-v1/types';
import { withoutDuplicates } from '@/core/arrays';
import { getCurrentDate } from '@/core/dates';

type FixedDates = 'invoiceDate' | 'dueDate' | 'newDueDate' | 'paidDate';
type FixedRecord = Omit<FixedTransaction, 'invoiceId' | FixedDates> & { invoiceId: string } & {
  [Name in FixedDates]?: Date;
};

/** A bill for a mobile subscription. */
export type MobileTransaction =
  | (MobileInvoice & { internalType: 'invoice' })
  | (MobileCreditMemo & { internalType: 'creditMemo' })
  | (VippsReceipt & { internalType: 'vippsReceipt' });

/** One entry of the customer's bills, be it for a mobile subscription or for internet and TV ("ftv"). */
export type MergedTransaction =
  MobileTransaction | (FixedRecord & { internalType: 'ftvInvoice' | 'ftvCreditMemo' });

/** Local midnight at the start of a month, in milliseconds since 1970, to what belongs to it; newest first. */
export type TransactionMonths = ReadonlyMap<number, readonly MergedTransaction[]>;

/** The services may write an amount as a text, "50.00". */
const readAmounts = <T extends { originalAmount?: number; remainingAmount?: number }>(record: T): T => ({
  ...record,
  originalAmount: record.originalAmount && Number(record.originalAmount),
  remainingAmount: record.remainingAmount && Number(record.remainingAmount),
});

const asInvoice = (record: MobileInvoice): MobileTransaction => ({
  ...readAmounts(record),
  internalType: 'invoice',
});
const asCreditMemo = (record: MobileCreditMemo): MobileTransaction => ({
  ...readAmounts(record),
  internalType: 'creditMemo',
});
const asReceipt = (record: VippsReceipt): MobileTransaction => ({
  ...record,
  internalType: 'vippsReceipt',
});

export const fromMobileTransactions = ({ creditMemos, vippsReceipts, invoices }: MobileTransactions) => [
  ...creditMemos.map(asCreditMemo),
  ...vippsReceipts.map(asReceipt),
  ...invoices.map(asInvoice),
];

/** The fixed-invoice service also sends dates in forms that the response reader leaves as texts. */
function toDate(value: Date | string | undefined): Date | undefined {
  const date = new Date(value || Number.NaN);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

export const fromFixedTransactions = (transactions: FixedTransaction[]) =>
  transactions.map(
    (record): MergedTransaction => ({
      ...readAmounts(record),
      invoiceId: String(record.invoiceId),
      invoiceDate: toDate(record.invoiceDate),
      dueDate: toDate(record.dueDate),
      newDueDate: toDate(record.newDueDate),
      paidDate: toDate(record.paidDate),
      internalType: record.transactionType === 'CREDIT_NOTE' ? 'ftvCreditMemo' : 'ftvInvoice',
    }),
  );

function getMonth(transaction: MergedTransaction): number {
  const { internalType, invoiceDate } = transaction;
  const dueDate =
    internalType === 'creditMemo' || internalType === 'vippsReceipt' ? undefined : transaction.dueDate;
  // Entries without any date are listed under the current month, so that nobody overlooks them.
  const date = dueDate ?? invoiceDate ?? getCurrentDate();
  return new Date(date.getFullYear(), date.getMonth()).getTime();
}

/** A bill that the service lists twice, all the same, is one. */
export function groupByMonth(transactions: readonly MergedTransaction[]): TransactionMonths {
  const months = new Map<number, MergedTransaction[]>();
  for (const transaction of withoutDuplicates(transactions, (bill) => JSON.stringify(bill))) {
    const month = getMonth(transaction);
    const others = months.get(month);
    if (others) others.push(transaction);
    else months.set(month, [transaction]);
  }
  return new Map([...months].sort(([a], [b]) => b - a));
}

const unpaidStatuses: Partial<Record<MergedTransaction['internalType'], readonly (string | undefined)[]>> = {
  invoice: ['OPEN', 'PARTIALLY_PAID'],
  ftvInvoice: ['OPEN', 'POSTPONED'],
};

export const getUnpaid = (months: TransactionMonths): MergedTransaction[] =>
  [...months.values()]
    .flat()
    .filter(
      (transaction) =>
        'status' in transaction && unpaidStatuses[transaction.internalType]?.includes(transaction.status),
    );

/** Where ids are shared, an invoice goes before a receipt and a receipt before a credit memo. */
export function findTransaction(
  { invoices, vippsReceipts, creditMemos }: MobileTransactions,
  invoiceId: string | undefined,
): MobileTransaction | undefined {
  const sorted = [
    ...invoices.map(asInvoice),
    ...vippsReceipts.map(asReceipt),
    ...creditMemos.map(asCreditMemo),
  ];
  return sorted.find((transaction) => transaction.invoiceId === invoiceId);
}
