import { useQueryClient } from '@tanstack/react-query';
import {
  deferInvoiceByBelmoId,
  getGetAllTransactionsForACustomerQueryKey,
  useGetInvoiceDeferralInformationByBelmoId,
} from '@/api-client';
import type { ScreenProps } from '@/framework/navigation/types';
import { holdChange } from '@/screens/shared/holdChange';
import { PostponeInvoice } from './PostponeInvoice';
import { useTransactionById } from './useTransactionById';

export function PostponeMobileInvoiceScreen({
  params: { invoiceId },
}: Pick<ScreenProps<'PostponeMobileInvoiceScreen'>, 'params'>) {
  const queryClient = useQueryClient();
  const { data, error, isPending, refetch } = useTransactionById(invoiceId);
  const canBePostponed = data?.internalType === 'invoice' && data.canBeDeferred === true;
  const cost = useGetInvoiceDeferralInformationByBelmoId(invoiceId, { query: { enabled: canBePostponed } });
  return (
    <PostponeInvoice
      service="invoices"
      invoiceId={invoiceId}
      invoice={{ canBePostponed, isPending, error: data ? null : error, refetch }}
      cost={cost}
      postpone={() => deferInvoiceByBelmoId(invoiceId)}
      hold={(newDueDate) =>
        holdChange(queryClient, getGetAllTransactionsForACustomerQueryKey(), (bills) => ({
          ...bills,
          invoices: bills.invoices.map((bill) =>
            bill.invoiceId === invoiceId ? { ...bill, newDueDate, canBeDeferred: false } : bill,
          ),
        }))
      }
    />
  );
}
