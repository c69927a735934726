import { getInvoiceAsPdf, useGetInvoiceAsWebview } from '@/api-client';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { refetchOnce } from '@/screens/shared/queryState';
import { useFollowNews } from '@/screens/shared/useRefreshOnFocus';
import { makeInvoiceNotFound, makeMissingDocument } from './makeDetailsContent';
import { makeMobileInvoiceContent } from './makeMobileInvoiceContent';
import { useInvoicePayment } from './useInvoicePayment';
import { usePdfDownload } from './usePdfDownload';
import { useTransactionById } from './useTransactionById';

type Props = ScreenProps<'MobileInvoiceDetails'>;

function MobileInvoice({ params: { invoiceId, paymentSuccess }, navigation }: Props) {
  const record = useTransactionById(invoiceId);
  const transaction = record.data;
  const invoice = transaction?.internalType === 'invoice' ? transaction : undefined;
  const payment = useInvoicePayment(invoiceId, invoice, {
    hasPaid: paymentSuccess,
    onNoted: () => navigation.setParams({ paymentSuccess: undefined }),
  });
  const refetch = () => Promise.all([record, payment.source].map((read) => read && refetchOnce(read)));
  useFollowNews(refetch);
  const webPage = useGetInvoiceAsWebview(invoiceId, undefined, { query: { enabled: Boolean(invoice) } });
  const download = usePdfDownload({
    documentId: invoiceId,
    read: (options) => getInvoiceAsPdf(invoiceId, undefined, options),
    isRepeatable: true,
  });
  const openLink = useTrustedLinkOpener();

  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch, ...(invoice ? [webPage.refetch] : []), download.reset]}
      content={
        transaction
          ? makeMobileInvoiceContent({
              transaction,
              payment,
              webPage: {
                isReady: Boolean(invoice && webPage.data),
                hasFailed: webPage.isError && !webPage.data,
                open: () => openLink(webPage.data?.url, { isPrivate: true }),
              },
              download,
              postpone: () => navigation.navigate('PostponeMobileInvoiceScreen', { invoiceId }),
              openLink,
            })
          : makeMissingDocument(record, makeInvoiceNotFound())
      }
    />
  );
}

/** A link may open another invoice on the same screen: the key starts that one anew. */
export const MobileInvoiceDetailsScreen = (props: Props) => (
  <MobileInvoice key={props.params.invoiceId} {...props} />
);
