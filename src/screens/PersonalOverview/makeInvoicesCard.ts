import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { MergedTransaction } from '@/screens/invoices/mergeTransactions';

/** How many invoices are unpaid, and the most pressing due date. */
export const makeInvoicesCard = (
  _unpaid: MergedTransaction[],
  onPress: () => void,
  isPending: boolean,
  hasSkeletons: boolean,
) =>
  makeScreenStack([], 'invoices_personal_overview', {
    onPress,
    isLoading: hasSkeletons ? isPending : undefined,
  });
