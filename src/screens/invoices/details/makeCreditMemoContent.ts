import { formatDate } from '@/core/dates';
import { formatPrice } from '@/core/format/numbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import type { OptionalItem } from '@/framework/content/types';
import { type CreditMemo, creditMemoStatusToText, getSettledDate } from '../model/creditMemoStatus';
import { invoiceTypeToTitles } from '../model/invoiceTexts';
import { makeAmountFact, makeDetailsContent, makeFact } from './makeDetailsContent';
import { makeDownloadErrorCard, makeDownloadItem } from './makeDownloadItems';
import { makeExplanationItem } from './makeMobileInvoiceContent';
import type { DownloadState } from './usePdfDownload';

interface CreditMemoDetails {
  memo: CreditMemo & { invoiceDate?: Date; originalAmount?: number; remainingAmount?: number };
  type: 'MOBILE' | 'FTV';
  /** Missing where the service has no document. */
  download?: { state: DownloadState; start: () => void };
  openLink: (link: string) => void;
}

/** Money that the customer gets back. */
export function makeCreditMemoContent({ memo, type, download, openLink }: CreditMemoDetails) {
  const { invoiceDate } = memo;
  const settledDate = getSettledDate(memo);
  const facts: OptionalItem[] = [
    makeFact('status', 'generic_status', creditMemoStatusToText(memo)),
    makeFact('transactionType', 'generic_type', `${getString('credit_memo')} ${invoiceTypeToTitles[type]()}`),
    makeAmountFact('originalAmount', 'invoice_original', memo.originalAmount, formatPrice),
    makeAmountFact('remainingAmount', 'invoice_remaining', memo.remainingAmount, formatPrice),
    makeFact('date', 'generic_date', invoiceDate && formatDate(invoiceDate)),
    makeFact('settled_date', 'credit_memo_settled_on', settledDate && formatDate(settledDate)),
  ];
  const options: OptionalItem[] = [
    download && makeDownloadItem(getString('CreditMemoDetailsScreen:download_credit_memo'), download),
    makeExplanationItem(remoteText('URLinvoiceExplanation'), openLink),
    download &&
      makeDownloadErrorCard(download, getString('CreditMemoDetailsScreen:download_credit_memo_error')),
  ];
  return makeDetailsContent(invoiceDate, facts, options);
}
