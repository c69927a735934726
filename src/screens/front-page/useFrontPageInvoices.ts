import { useFeature } from '@/core/remote-config/useFeature';
import { useUnpaidTransactions } from '@/screens/invoices/model/useUnpaidTransactions';

/** The unpaid invoices, as long as invoices have no tab of their own. */
export function useFrontPageInvoices() {
  const { data, answers, refetch } = useUnpaidTransactions(useFeature('featureFlagMoveInvoicesToBottomTab'));
  return { invoices: data, answers, refresh: refetch };
}
