import type { FixedInvoice } from '@/api-client/services/fixed-invoice/types';
import { formatDate } from '@/core/dates';
import { getString } from '@/core/texts/getString';
import type { OptionalItem } from '@/framework/content/types';
import { hasNothingToPay } from '../model/dueCounts';
import { invoiceStatusToText, invoiceTypeToTitles } from '../model/invoiceTexts';
import { makeAmountFact, makeDetailsContent, makeFact } from './makeDetailsContent';
import { makeDownloadErrorCard, makeDownloadItem } from './makeDownloadItems';
import { getExplanationLink, makeExplanationItem, makePostponeItem } from './makeMobileInvoiceContent';
import type { DownloadState } from './usePdfDownload';

interface FixedInvoiceDetails {
  invoice: FixedInvoice;
  download: { state: DownloadState; start: () => void };
  postpone: () => void;
  openLink: (link: string) => void;
}

/** An invoice for internet and TV, which is paid outside of the app. */
export function makeFixedInvoiceContent(details: FixedInvoiceDetails) {
  const { invoice, download, postpone, openLink } = details;
  const { status, invoiceDate, dueDate, newDueDate, paidDate, userIsPayer } = invoice;
  const isToBePaid = status === 'OPEN' && userIsPayer !== false && !hasNothingToPay(invoice);
  const facts: OptionalItem[] = [
    makeFact('status', 'generic_status', invoiceStatusToText(status, paidDate)),
    makeFact('transactionType', 'generic_type', invoiceTypeToTitles.FIXED_AND_INTERNET()),
    makeAmountFact('originalAmount', 'invoice_original', invoice.originalAmount),
    makeAmountFact('remainingAmount', 'invoice_remaining', invoice.remainingAmount),
    makeFact('originalDueDate', 'generic_due_date', dueDate && formatDate(dueDate)),
    makeFact('newDueDate', 'generic_new_due_date', newDueDate && formatDate(newDueDate)),
    isToBePaid && {
      type: 'supportiveText',
      key: 'online_banking',
      props: { text: getString('invoice_ftv_info_online_banking') },
    },
  ];
  const options: OptionalItem[] = [
    invoice.pdfAvailable && userIsPayer && makeDownloadItem(getString('invoice_download_invoice'), download),
    invoice.deferrable === 'MAYBE' && makePostponeItem(postpone),
    makeExplanationItem(getExplanationLink(userIsPayer), openLink),
    makeDownloadErrorCard(download, getString('invoice_download_invoice')),
  ];
  return makeDetailsContent(invoiceDate, facts, options);
}
