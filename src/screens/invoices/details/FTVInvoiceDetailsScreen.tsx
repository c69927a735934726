import { getInvoicePdf, useGetInvoice } from '@/api-client';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useKeepFresh } from '@/screens/shared/reading/useKeepFresh';
import { makeMissingInvoice } from './makeDetailsContent';
import { makeFixedInvoiceContent } from './makeFixedInvoiceContent';
import { usePdfDownload } from './usePdfDownload';

type Props = ScreenProps<'FTVInvoiceDetails'>;

function FixedInvoice({ params: { invoiceId }, navigation }: Props) {
  // The id comes from a link, so it may be any text.
  const id = Number(invoiceId) || undefined;
  const invoice = useGetInvoice(id);
  const answer = id ? invoice : undefined;
  useKeepFresh(() => answer?.refetch());
  const download = usePdfDownload({
    documentId: invoiceId,
    read: (options) => getInvoicePdf(Number(invoiceId), options),
    isRepeatable: true,
  });
  const openLink = useTrustedLinkOpener();
  return (
    <Screen
      layout="default"
      refreshHandlers={answer ? [answer.refetch, download.reset] : []}
      content={
        invoice.data
          ? makeFixedInvoiceContent({
              invoice: invoice.data,
              download,
              postpone: () => navigation.navigate('PostponeFTVInvoiceScreen', { invoiceId }),
              openLink,
            })
          : makeMissingInvoice(answer)
      }
    />
  );
}

/** A link may open another invoice on the same screen: the key starts that one anew. */
export const FTVInvoiceDetailsScreen = (props: Props) => (
  <FixedInvoice key={props.params.invoiceId} {...props} />
);
