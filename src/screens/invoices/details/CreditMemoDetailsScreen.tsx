import {
  getInvoiceAsPdf,
  getInvoicePdf,
  useGetAllTransactionsForACustomer,
  useGetTransactions,
} from '@/api-client';
import { repeatListNames } from '@/api-client/request/repeatListNames';
import { getString } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeCreditMemoContent } from './makeCreditMemoContent';
import { makeMissingDocument } from './makeDetailsContent';
import { usePdfDownload } from './usePdfDownload';

export function CreditMemoDetailsScreen({
  params: { creditId, memoType },
}: Pick<ScreenProps<'CreditMemoDetailsScreen'>, 'params'>) {
  const isMobile = memoType === 'mobileCreditMemo';
  const isWanted = ({ invoiceId }: { invoiceId: string | number }) => Number(invoiceId) === Number(creditId);
  const mobile = useGetAllTransactionsForACustomer({
    query: { enabled: isMobile, select: ({ creditMemos }) => creditMemos.find(isWanted) },
  });
  const fixed = useGetTransactions(
    { transactionTypes: ['CREDIT_NOTE'] },
    {
      query: { enabled: !isMobile, select: (transactions) => transactions.find(isWanted) },
      request: repeatListNames,
    },
  );
  const query = isMobile ? mobile : fixed;
  const memo = query.data;
  const download = usePdfDownload({
    documentId: creditId,
    read: (options) =>
      isMobile ? getInvoiceAsPdf(creditId, undefined, options) : getInvoicePdf(Number(creditId), options),
  });
  const openLink = useTrustedLinkOpener();
  const hasDocument = isMobile || Boolean(fixed.data?.pdfAvailable && fixed.data.userIsPayer);
  return (
    <Screen
      layout="default"
      refreshHandlers={[query.refetch, download.reset]}
      content={
        memo
          ? makeCreditMemoContent({
              memo,
              type: isMobile ? 'MOBILE' : 'FTV',
              download: hasDocument ? download : undefined,
              openLink,
            })
          : makeMissingDocument(
              { ...query, error: null },
              { description: getString('CreditMemoDetailsScreen:credit_memo_error') },
            )
      }
    />
  );
}
