import { getCurrentDate } from '@/core/dates';
import { useFeature } from '@/core/remote-config/useFeature';
import { useTimeBased } from '@/core/useTimeBased';
import { useUnpaidTransactions } from '@/screens/invoices/model/useUnpaidTransactions';

/** The unpaid invoices, as long as invoices have no tab of their own. */
export function useFrontPageInvoices() {
  const { data, answers, refetch } = useUnpaidTransactions(useFeature('featureFlagMoveInvoicesToBottomTab'));
  const today = useTimeBased(() => getCurrentDate().setHours(0, 0, 0, 0));
  return { invoices: data, answers, refresh: refetch, today: new Date(today) };
}
