import {
  deferInvoice,
  getGetInvoiceQueryKey,
  getGetTransactionsQueryKey,
  useGetDeferral,
  useGetInvoice,
} from '@/api-client';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import type { ScreenProps } from '@/framework/navigation/types';
import { allFixedTransactions } from '../model/useAllMergedTransactions';
import { PostponeInvoice } from './PostponeInvoice';

export function PostponeFTVInvoiceScreen({
  params,
}: Pick<ScreenProps<'PostponeFTVInvoiceScreen'>, 'params'>) {
  const invoiceId = Number(params.invoiceId) || undefined;
  const { data, error, isPending, refetch } = useGetInvoice(invoiceId);
  const canBePostponed = data?.deferrable === 'MAYBE';
  const cost = useGetDeferral(invoiceId, { query: { enabled: canBePostponed } });
  return (
    <PostponeInvoice
      service="fixed-invoice"
      invoiceId={params.invoiceId}
      invoice={{ canBePostponed, isPending, error: data ? null : error, refetch }}
      cost={cost}
      postpone={() => deferInvoice(Number(params.invoiceId))}
      showNewDueDate={(queryClient, newDueDate) => {
        const postponed = { status: 'POSTPONED', deferrable: 'NO', newDueDate } as const;
        updateOptimistically(queryClient, getGetInvoiceQueryKey(invoiceId), (known) => ({
          ...known,
          ...postponed,
        }));
        updateOptimistically(queryClient, getGetTransactionsQueryKey(allFixedTransactions), (bills) =>
          bills.map((bill) => (bill.invoiceId === invoiceId ? { ...bill, ...postponed } : bill)),
        );
      }}
    />
  );
}
