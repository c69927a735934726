import { formatDate } from '@/core/dates';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { describeCreditMemo } from '../model/creditMemoStatus';
import { invoiceStatusToText, invoiceTypeToTitles } from '../model/invoiceTexts';
import type { MobileTransaction } from '../model/mergeTransactions';
import type { PaymentState } from './getPaymentState';
import { makeAmountFact, makeDetailsContent, makeFact } from './makeDetailsContent';
import { makeDownloadErrorCard, makeDownloadItem } from './makeDownloadItems';
import type { DownloadState } from './usePdfDownload';

interface MobileInvoiceDetails {
  transaction: MobileTransaction;
  payment: {
    state: PaymentState;
    refusal?: { title: string; description: string };
    isBusy: boolean;
    pay: () => void;
    /** What tells whether the invoice is paid; missing where it can't be. */
    source?: { error: unknown; isFetching: boolean; refetch: () => unknown };
  };
  webPage: { isReady: boolean; hasFailed: boolean; open: () => void };
  download: { state: DownloadState; start: () => void };
  postpone: () => void;
  openLink: (link: string) => void;
}

/** The web page that explains an invoice; an employer's look different. */
export const getExplanationLink = (userIsPayer: boolean) =>
  remoteText(userIsPayer ? 'URLinvoiceExplanation' : 'URLinvoiceExplanationBusiness');

export const makeExplanationItem = (link: string, openLink: (link: string) => void): OptionalItem =>
  link && {
    type: 'linkGroupItem',
    key: 'view_explanation',
    props: {
      text: getString('generic_view_explanation'),
      icon: 'ExternalLinkIcon',
      onPress: () => openLink(link),
    },
  };

export const makePostponeItem = (onPress: () => void): ContentItem => ({
  type: 'linkGroupItem',
  key: 'defer',
  props: { text: getString('invoice_postpone_payment'), icon: 'CalendarIcon', onPress },
});

/** Shown instead of the invoice's own status. */
const paymentStatuses: Partial<Record<PaymentState, string>> = {
  started: 'STARTED',
  'on its way': 'IN_PROGRESS',
  paid: 'CLOSED',
};

function makeStatus(details: MobileInvoiceDetails): string | undefined {
  const { transaction, payment } = details;
  switch (transaction.internalType) {
    case 'vippsReceipt':
      return undefined;
    case 'creditMemo':
      return describeCreditMemo(transaction);
    default: {
      const status = paymentStatuses[payment.state];
      return status
        ? invoiceStatusToText(status)
        : invoiceStatusToText(transaction.status, transaction.paidDate);
    }
  }
}

const names = {
  invoice: { type: undefined, open: 'invoice_open_invoice' },
  creditMemo: { type: 'credit_memo', open: 'credit_memo_details_open_credit_memo' },
  vippsReceipt: { type: 'vipps_receipt', open: 'vipps_receipt' },
} as const;

function makeTypeTitle(transaction: MobileTransaction): string {
  const name = names[transaction.internalType].type;
  if (name) return getString(name);
  const invoiceType = 'invoiceType' in transaction ? transaction.invoiceType : undefined;
  return (invoiceTypeToTitles[invoiceType ?? 'OTHER'] ?? invoiceTypeToTitles.OTHER)();
}

function makePaymentItems({ payment }: MobileInvoiceDetails): OptionalItem[] {
  const { state, pay, isBusy, refusal, source } = payment;
  const button = makeButton('payment_button', {
    type: 'primary',
    widthSize: 'MAX',
    label: getString('invoice_pay_invoice'),
    disabled: isBusy,
    onPress: pay,
  });
  switch (state) {
    case 'not payable':
    case 'on its way':
    case 'paid':
      return [];
    case 'unknown':
    case 'unanswered':
      if (source?.error) return [makeReadErrorCard(source.error, source.refetch)];
      return [
        (source?.isFetching || state === 'unanswered') &&
          makeGroup('payment_unknown', [{ ...button, isLoading: true }]),
      ];
    default:
      return [
        button,
        state === 'cancelled' &&
          makeFeedbackCard(getString('generic_payment_canceled'), '', 'warning', {
            key: 'payment_cancelled',
          }),
        state === 'refused' &&
          refusal &&
          makeFeedbackCard(refusal.title, refusal.description, 'critical', { key: 'payment_error' }),
      ];
  }
}

/** It is or may be paid although the invoice looks open, and mustn't be paid or postponed. */
const mayBePaid = ({ state }: MobileInvoiceDetails['payment']) =>
  state === 'on its way' || state === 'paid' || state === 'unanswered' || state === 'unknown';

/** An invoice, receipt or credit memo for a mobile subscription, with what can be done about it. */
export function makeMobileInvoiceContent(details: MobileInvoiceDetails) {
  const { transaction, payment, webPage, download, postpone, openLink } = details;
  const invoice = transaction.internalType === 'invoice' ? transaction : undefined;
  const amounts = transaction.internalType === 'vippsReceipt' ? undefined : transaction;
  const facts: OptionalItem[] = [
    makeFact('status', 'generic_status', makeStatus(details)),
    makeFact('transactionType', 'generic_type', makeTypeTitle(transaction)),
    makeAmountFact('originalAmount', 'invoice_original', amounts?.originalAmount),
    makeAmountFact('remainingAmount', 'invoice_remaining', amounts?.remainingAmount),
    makeFact('originalDueDate', 'generic_due_date', invoice && formatDate(invoice.dueDate)),
    makeFact('newDueDate', 'generic_new_due_date', invoice?.newDueDate && formatDate(invoice.newDueDate)),
    ...makePaymentItems(details),
  ];
  const options: OptionalItem[] = [
    {
      type: 'linkGroupItem',
      key: 'open_invoice',
      props: {
        text: getString(names[transaction.internalType].open),
        icon: webPage.hasFailed ? 'WarningCircleOutlineIcon' : 'ExternalLinkIcon',
        disabled: !webPage.isReady,
        onPress: webPage.open,
      },
    },
  ];
  if (invoice?.userIsPayer) options.push(makeDownloadItem(getString('invoice_download_invoice'), download));
  if (invoice?.canBeDeferred && !mayBePaid(payment)) options.push(makePostponeItem(postpone));
  if (invoice) options.push(makeExplanationItem(getExplanationLink(invoice.userIsPayer), openLink));
  options.push(makeDownloadErrorCard(download, getString('invoice_download_invoice')));
  return makeDetailsContent(transaction.invoiceDate, facts, options);
}
