import { useFeature } from '@/core/remote-config/useFeature';
import { useUnpaidTransactions } from '@/screens/invoices/model/useUnpaidTransactions';

/** The unpaid invoices, as long as invoices have no tab of their own. */
export function useFrontPageInvoices() {
  const { status, isReading, error, data, refetch } = useUnpaidTransactions(
    useFeature('featureFlagMoveInvoicesToBottomTab'),
  );
  // The first one may be newer than an earlier visit.
  const isAwaited = isReading && !data.length;
  return { status: isAwaited ? 'pending' : status, error, invoices: data, refresh: refetch };
}
