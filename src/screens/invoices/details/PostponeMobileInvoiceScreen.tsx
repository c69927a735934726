import { deferInvoiceByBelmoId, useGetInvoiceDeferralInformationByBelmoId } from '@/api-client';
import type { ScreenProps } from '@/framework/navigation/types';
import { PostponeInvoice } from './PostponeInvoice';
import { useTransactionById } from './useTransactionById';

export function PostponeMobileInvoiceScreen({
  params: { invoiceId },
}: Pick<ScreenProps<'PostponeMobileInvoiceScreen'>, 'params'>) {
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
    />
  );
}
