import { formatDate } from '@/core/dates';
import { getString } from '@/core/texts/getString';

/** As the services tell it: a memo for a mobile subscription has a closed date, one for internet and TV a paid date. */
export interface CreditMemo {
  status?: string;
  closedDate?: Date;
  paidDate?: Date;
}

/** The services close a memo or credit it; either way the customer has the money. */
export const isSettled = ({ status }: CreditMemo) => status === 'CLOSED' || status === 'CREDITED';

export const getSettledDate = (memo: CreditMemo): Date | undefined =>
  isSettled(memo) ? (memo.closedDate ?? memo.paidDate) : undefined;

/** With the day on which the customer got the money, once that has happened. */
export function describeCreditMemo(memo: CreditMemo): string {
  const date = getSettledDate(memo);
  return date
    ? getString('credit_memo_status_paid_with_date', { date: formatDate(date) })
    : creditMemoStatusToText(memo);
}

export function creditMemoStatusToText(memo: CreditMemo): string {
  if (isSettled(memo)) return getString('credit_memo_status_paid');
  return getString(
    memo.status === 'PARTIALLY_PAID' ? 'credit_memo_status_partially_paid' : 'credit_memo_status_open',
  );
}
