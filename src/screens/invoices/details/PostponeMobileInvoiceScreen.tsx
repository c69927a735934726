import {
  deferInvoiceByBelmoId,
  getGetAllTransactionsForACustomerQueryKey,
  useGetInvoiceDeferralInformationByBelmoId,
} from '@/api-client';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { mayBePaid } from '../model/getInvoiceState';
import { invoiceStatusToText } from '../model/invoiceTexts';
import { PostponeInvoice } from './PostponeInvoice';
import { useInvoiceState } from './useInvoiceState';
import { useTransactionById } from './useTransactionById';

export function PostponeMobileInvoiceScreen({
  params: { invoiceId },
}: Pick<ScreenProps<'PostponeMobileInvoiceScreen'>, 'params'>) {
  const record = useTransactionById(invoiceId);
  const invoice = record.data?.internalType === 'invoice' ? record.data : undefined;
  // Once it is paid, the fee would still be charged.
  const { state, source } = useInvoiceState(invoice ?? { invoiceId });
  const isOffered = invoice?.canBeDeferred === true;
  const canBePostponed = isOffered && !mayBePaid(state);
  const unread = state === 'unknown' ? source : undefined;
  const cost = useGetInvoiceDeferralInformationByBelmoId(invoiceId, { query: { enabled: isOffered } });
  return (
    <PostponeInvoice
      service="invoices"
      invoiceId={invoiceId}
      invoice={{
        canBePostponed,
        isPending: record.isPending || (unread !== undefined && !unread.error),
        error: unread?.error ?? failureWithoutData(record),
        refetch: unread?.refetch ?? record.refetch,
        note: mayBePaid(state) && makeFeedbackCard(invoiceStatusToText('IN_PROGRESS'), '', 'info'),
      }}
      cost={cost}
      postpone={() => deferInvoiceByBelmoId(invoiceId)}
      showNewDueDate={(queryClient, newDueDate) =>
        updateOptimistically(queryClient, getGetAllTransactionsForACustomerQueryKey(), (bills) => ({
          ...bills,
          invoices: bills.invoices.map((bill) =>
            bill.invoiceId === invoiceId ? { ...bill, newDueDate, canBeDeferred: false } : bill,
          ),
        }))
      }
    />
  );
}
