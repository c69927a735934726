import { formatDate, getCurrentDate, getRelativeDaysBetween } from '@/core/dates';
import { formatKronerAndOre } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ItemOf, StackItem } from '@/framework/content/types';
import { describeCreditMemo, isSettled } from '../model/creditMemoStatus';
import { getDueDate } from '../model/dueCounts';
import { invoiceTypeTitle } from '../model/invoiceTexts';
import type { MergedTransaction } from '../model/mergeTransactions';

type Details = Pick<ItemOf<'details'>['props'], 'details' | 'state' | 'hideIcon'>;

export const isOpen = (transaction: MergedTransaction) =>
  'status' in transaction && ['OPEN', 'PARTIALLY_PAID', 'POSTPONED'].includes(transaction.status ?? '');

function getTitle(transaction: MergedTransaction): string {
  switch (transaction.internalType) {
    case 'creditMemo':
      return getString('credit_memo');
    case 'ftvCreditMemo':
      return getString('credit_memo_ftv');
    case 'vippsReceipt':
      return getString('vipps_receipt');
    default: {
      const title = invoiceTypeTitle(transaction.invoiceType);
      return transaction.status === 'POSTPONED' ? `${title} (${getString('invoice_postponed')})` : title;
    }
  }
}

function getTagline(transaction: MergedTransaction): string | undefined {
  switch (transaction.internalType) {
    case 'vippsReceipt':
      return getString('invoice_list_private_payment_vipps_subtitle');
    case 'creditMemo':
    case 'ftvCreditMemo':
      return describeCreditMemo(transaction);
    default: {
      const { invoiceId, status, userIsPayer, paidDate, newDueDate } = transaction;
      if (status === 'CLOSED')
        return paidDate && getString('invoice_list_invoice_paid__format', { date: formatDate(paidDate) });
      if (!userIsPayer) return getString('invoice_number__format', { invoiceId });
      const dueDate = getDueDate(transaction);
      const text = newDueDate ? 'invoice_list_invoice_postponed__format' : 'invoice_list_invoice_due';
      return dueDate && getString(text, { date: formatDate(dueDate) });
    }
  }
}

function getDetails(transaction: MergedTransaction): Details {
  switch (transaction.internalType) {
    case 'vippsReceipt':
      return { details: formatKronerAndOre(transaction.amount), state: 'info' };
    case 'creditMemo':
    case 'ftvCreditMemo':
      return {
        details: formatKronerAndOre(transaction.remainingAmount || transaction.originalAmount || 0),
        state: isSettled(transaction) ? 'success' : 'info',
        hideIcon: isSettled(transaction),
      };
    default: {
      const { userIsPayer, originalAmount = 0, remainingAmount = originalAmount } = transaction;
      const makeDetails = (state: Details['state'], amount: number): Details =>
        userIsPayer === false
          ? { details: formatDate(transaction.dueDate), state, hideIcon: true }
          : { details: formatKronerAndOre(amount), state };
      // Only an open invoice says that 0 kr remain.
      if (isOpen(transaction)) return makeDetails('info', remainingAmount);
      if (transaction.status === 'CLOSED') return makeDetails('success', originalAmount || remainingAmount);
      return makeDetails('critical', remainingAmount || originalAmount);
    }
  }
}

function isOverdue(transaction: MergedTransaction): boolean {
  if (transaction.internalType !== 'invoice') return false;
  const dueDate = getDueDate(transaction);
  if (!dueDate || !isOpen(transaction) || !transaction.userIsPayer) return false;
  return getRelativeDaysBetween(dueDate, getCurrentDate()) < 0;
}

interface InvoiceCard {
  onPress: () => void;
  canvas?: boolean;
}

/** An invoice, credit memo or receipt in the list. */
export function makeInvoiceCard(
  transaction: MergedTransaction,
  { onPress, canvas = false }: InvoiceCard,
): StackItem {
  // An invoice and a credit memo may have the same number.
  const key = `${transaction.internalType}_${transaction.invoiceId}`;
  return makeScreenStack(
    [
      {
        onPress,
        blocks: [
          {
            type: 'titleTagline',
            key: `${key}_titleTagline`,
            props: {
              title: getTitle(transaction),
              tagline: getTagline(transaction),
              isInteractive: true,
            },
          },
          { type: 'details', key: `${key}_details`, props: getDetails(transaction) },
          isOverdue(transaction) && {
            type: 'statusTag',
            key: `${key}_overdue_warning`,
            props: {
              label: getString('invoice_list_invoice_is_overdue'),
              status: 'warning',
              showIcon: true,
              size: 'S',
            },
          },
        ],
      },
    ],
    key,
    { canvas },
  );
}
