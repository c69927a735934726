import { deferInvoice, useGetDeferral, useGetInvoice } from '@/api-client';
import type { ScreenProps } from '@/framework/navigation/types';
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
    />
  );
}
