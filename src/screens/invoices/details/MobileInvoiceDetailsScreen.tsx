import { getInvoiceAsPdf, useGetInvoiceAsWebview } from '@/api-client';
import type { MobileInvoice as Invoice } from '@/api-client/services/invoices-v1/types';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { refetchOnce } from '@/screens/shared/reading/queryState';
import { useKeepFresh } from '@/screens/shared/reading/useKeepFresh';
import { makeMissingInvoice } from './makeDetailsContent';
import { makeMobileInvoiceContent } from './makeMobileInvoiceContent';
import { makeReceiptOrMemoContent } from './makeReceiptOrMemoContent';
import { useInvoicePayment } from './useInvoicePayment';
import { usePdfDownload } from './usePdfDownload';
import { useTransactionById } from './useTransactionById';

type Props = ScreenProps<'MobileInvoiceDetails'>;
type InvoiceProps = Props & { invoice: Invoice; refetchInvoice: () => Promise<unknown> };

function MobileInvoice({ invoice, refetchInvoice, params, navigation }: InvoiceProps) {
  const { invoiceId } = invoice;
  const payment = useInvoicePayment(invoice, {
    hasPaid: params.paymentSuccess,
    onNoted: () => navigation.setParams({ paymentSuccess: undefined }),
  });
  useKeepFresh(payment.refetch);
  const webPage = useGetInvoiceAsWebview(invoiceId);
  const download = usePdfDownload({
    documentId: invoiceId,
    read: (options) => getInvoiceAsPdf(invoiceId, undefined, options),
    isRepeatable: true,
  });
  const openLink = useTrustedLinkOpener();
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetchInvoice, payment.refetch, webPage.refetch, download.reset]}
      content={makeMobileInvoiceContent({
        invoice,
        payment,
        webPage: {
          isReady: Boolean(webPage.data),
          hasFailed: webPage.isError && !webPage.data,
          open: () => openLink(webPage.data?.url, { isPrivate: true }),
        },
        download,
        postpone: () => navigation.navigate('PostponeMobileInvoiceScreen', { invoiceId }),
        openLink,
      })}
    />
  );
}

export function MobileInvoiceDetailsScreen(props: Props) {
  const { invoiceId } = props.params;
  const record = useTransactionById(invoiceId);
  const transaction = record.data;
  const refetch = () => refetchOnce(record);
  useKeepFresh(refetch);
  // A link may open another invoice on the same screen: the key starts that one anew.
  if (transaction?.internalType === 'invoice')
    return <MobileInvoice key={invoiceId} {...props} invoice={transaction} refetchInvoice={refetch} />;
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={transaction ? makeReceiptOrMemoContent(transaction) : makeMissingInvoice(record)}
    />
  );
}
