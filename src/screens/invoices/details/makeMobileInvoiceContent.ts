import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import { formatDate } from '@/core/dates';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { type InvoiceState, mayBePaid } from '../model/getInvoiceState';
import { invoiceStatusToText, invoiceTypeTitle } from '../model/invoiceTexts';
import { makeAmountFact, makeDetailsContent, makeFact } from './makeDetailsContent';
import { makeDownloadErrorCard, makeDownloadItem } from './makeDownloadItems';
import type { PaymentProblem } from './useInvoicePayment';
import type { DownloadState } from './usePdfDownload';

interface MobileInvoiceDetails {
  invoice: MobileInvoice;
  payment: {
    state: InvoiceState;
    problem?: PaymentProblem;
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
export const getExplanationLink = (userIsPayer: boolean | undefined) =>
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

/**
 * Shown instead of the invoice's own status. In all other states that stays, so "unknown" and "unanswered" mostly read
 * "Unpaid", too.
 */
const paymentStatuses: Partial<Record<InvoiceState, string>> = {
  started: 'STARTED',
  'on its way': 'IN_PROGRESS',
  paid: 'CLOSED',
};

function makeStatus({ invoice, payment }: MobileInvoiceDetails): string {
  const status = paymentStatuses[payment.state];
  return status ? invoiceStatusToText(status) : invoiceStatusToText(invoice.status, invoice.paidDate);
}

function makePaymentItems({ payment }: MobileInvoiceDetails): OptionalItem[] {
  const { state, pay, isBusy, problem, source } = payment;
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
        problem &&
          makeFeedbackCard(problem.title, problem.description, problem.status, { key: 'payment_problem' }),
      ];
  }
}

/** An invoice for a mobile subscription, with what can be done about it. */
export function makeMobileInvoiceContent(details: MobileInvoiceDetails) {
  const { invoice, payment, webPage, download, postpone, openLink } = details;
  const { invoiceType, dueDate, newDueDate, userIsPayer } = invoice;
  const facts: OptionalItem[] = [
    makeFact('status', 'generic_status', makeStatus(details)),
    makeFact('transactionType', 'generic_type', invoiceTypeTitle(invoiceType)),
    makeAmountFact('originalAmount', 'invoice_original', invoice.originalAmount),
    makeAmountFact('remainingAmount', 'invoice_remaining', invoice.remainingAmount),
    makeFact('originalDueDate', 'generic_due_date', formatDate(dueDate)),
    makeFact('newDueDate', 'generic_new_due_date', newDueDate && formatDate(newDueDate)),
    ...makePaymentItems(details),
  ];
  const options: OptionalItem[] = [
    {
      type: 'linkGroupItem',
      key: 'open_invoice',
      props: {
        text: getString('invoice_open_invoice'),
        icon: webPage.hasFailed ? 'WarningCircleOutlineIcon' : 'ExternalLinkIcon',
        disabled: !webPage.isReady,
        onPress: webPage.open,
      },
    },
    userIsPayer && makeDownloadItem(getString('invoice_download_invoice'), download),
    invoice.canBeDeferred && !mayBePaid(payment.state) && makePostponeItem(postpone),
    makeExplanationItem(getExplanationLink(userIsPayer), openLink),
    makeDownloadErrorCard(download, getString('invoice_download_invoice')),
  ];
  return makeDetailsContent(invoice.invoiceDate, facts, options);
}
