import {
  getInvoiceAsPdf,
  getInvoicePdf,
  useGetAllTransactionsForACustomer,
  useGetTransactions,
} from '@/api-client';
import { repeatListNames } from '@/api-client/request/repeatListNames';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeCreditMemoContent } from './makeCreditMemoContent';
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
  const makeNotFoundCard = () =>
    makeReadErrorCard(undefined, query.refetch, {
      description: getString('CreditMemoDetailsScreen:credit_memo_error'),
    });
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
          : makeScreenContent([
              {
                data: makeMissingContent(query, {
                  spinnerSize: 'large',
                  isExpected: true,
                  none: makeNotFoundCard,
                  makeErrorCard: makeNotFoundCard,
                }),
              },
            ])
      }
    />
  );
}
