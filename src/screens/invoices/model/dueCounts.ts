import { getCurrentDate, getRelativeDaysBetween } from '@/core/dates';
import type { MergedTransaction } from './mergeTransactions';

/** An amount below 0 is given back. */
export const hasNothingToPay = ({ remainingAmount }: { remainingAmount?: number }) =>
  Number(remainingAmount) <= 0;

/**
 * A postponed invoice is due on its new date. Credit memos and receipts are never due, nor is an invoice that an employer
 * pays or that has nothing left to pay.
 */
export function getDueDate(transaction: MergedTransaction): Date | undefined {
  const { internalType } = transaction;
  if (internalType !== 'invoice' && internalType !== 'ftvInvoice') return undefined;
  if (transaction.userIsPayer === false || hasNothingToPay(transaction)) return undefined;
  return transaction.newDueDate ?? transaction.dueDate;
}

function countByDaysLeft(
  transactions: readonly MergedTransaction[],
  today: Date,
  isCounted: (days: number) => boolean,
): number {
  return transactions.filter((transaction) => {
    const dueDate = getDueDate(transaction);
    return dueDate && isCounted(getRelativeDaysBetween(dueDate, today));
  }).length;
}

/** 0 days: due today; -1: due yesterday. */
export const getInvoicesDueInDays = (
  transactions: readonly MergedTransaction[],
  days: number,
  today = getCurrentDate(),
): number => countByDaysLeft(transactions, today, (daysLeft) => daysLeft === days);

export const getInvoicesOverdue = (transactions: readonly MergedTransaction[]): number =>
  countByDaysLeft(transactions, getCurrentDate(), (daysLeft) => daysLeft < 0);
