import type { QueryState } from '@/core/cache/freshness';
import { capitalize } from '@/core/format/text';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeMenuCard } from '@/screens/shared/cards/makeMenuCard';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { getDisplayDate } from '../getDisplayDate';
import type { MergedTransaction, TransactionMonths } from '../model/mergeTransactions';
import { isOpen, makeInvoiceCard } from './makeInvoiceCard';
import { makeInvoiceMonthlySummaryCard } from './makeInvoiceMonthlySummaryCard';

export type CustomerSegment = 'PRIVATE' | 'BUSINESS';

const isInvoice = ({ internalType }: MergedTransaction) =>
  internalType === 'invoice' || internalType === 'ftvInvoice';
const isCreditMemo = ({ internalType }: MergedTransaction) =>
  internalType === 'creditMemo' || internalType === 'ftvCreditMemo';
/** A missing status is an unknown one. */
const has = (transaction: MergedTransaction, ...statuses: string[]) =>
  statuses.includes(('status' in transaction && transaction.status) || 'UNKNOWN');
const isPaid = (transaction: MergedTransaction) => {
  if (isInvoice(transaction)) return has(transaction, 'CLOSED', 'UNKNOWN');
  return !isCreditMemo(transaction) || has(transaction, 'CLOSED', 'CREDITED');
};
const isPaidByEmployer = (transaction: MergedTransaction) =>
  isInvoice(transaction) && 'userIsPayer' in transaction && transaction.userIsPayer === false;

interface Overview {
  months: TransactionMonths;
  answers: readonly QueryState[];
  segment: CustomerSegment;
  onSegment: (segment: CustomerSegment) => void;
  /** By the month's key. */
  expanded: Readonly<Record<number, boolean>>;
  onToggleExpanded: (month: number) => void;
  /** Missing where the customer has no streaming bundle. */
  openStreamingInvoices?: () => void;
  /** Missing where no employer shares the costs. */
  invoiceControl?: { open: () => void; isInApp: boolean };
  /** It isn't known whether an employer does. */
  invoiceControlFailure?: { error: unknown; refetch: () => unknown };
  onOpen: (transaction: MergedTransaction) => void;
}

/** Shown when nothing is listed. "No invoices" would be wrong if there are others, such as in debt collection. */
const makeEmptyState = ({ months, answers }: Overview): ContentItem[] =>
  makeMissingContent(answers, {
    none: (say) =>
      months.size
        ? makeFeedbackCard(say('empty_view_default_title'), '', 'info')
        : makeFeedbackCard(
            say('InvoiceOverviewScreen:no_invoices_title'),
            say('InvoiceOverviewScreen:no_invoices_description'),
            'info',
          ),
  });

const makeLinkCards = ({
  openStreamingInvoices,
  invoiceControl,
  invoiceControlFailure,
}: Overview): OptionalItem[] => [
  openStreamingInvoices &&
    makeMenuCard({
      key: 'lyndaro_invoice_card',
      rowKey: 'lyndaro_invoice',
      title: 'PersonalOverviewScreen:sub_segment_lyndaro',
      tagline: 'InvoiceOverviewScreen:lyndaro_card_description',
      icon: 'VideoOnDemandIcon',
      interactiveIcon: 'ExternalLinkIcon',
      onPress: openStreamingInvoices,
    }),
  invoiceControl &&
    makeMenuCard({
      key: 'invoice_control_card',
      rowKey: 'invoice_control',
      title: 'invoice_company_expenses_title',
      tagline: 'invoice_company_expenses_tagline',
      icon: 'SplitIcon',
      interactiveIcon: invoiceControl.isInApp ? 'ChevronRightIcon' : 'ExternalLinkIcon',
      onPress: invoiceControl.open,
    }),
  invoiceControlFailure &&
    makeReadErrorCard(invoiceControlFailure.error, invoiceControlFailure.refetch, {
      key: 'invoice_control_error',
      title: getString('invoice_company_expenses_title'),
    }),
];

/** The customer's bills: what is to be paid, then what is paid, month by month. */
export function makeInvoiceOverviewContent(overview: Overview) {
  const { months, segment, onSegment, expanded, onToggleExpanded, onOpen } = overview;
  const all = [...months.values()].flat();
  const makeCards = (transactions: MergedTransaction[]) =>
    transactions.map((item) => makeInvoiceCard(item, { onPress: () => onOpen(item) }));

  const segments: ContentItem = {
    type: 'segmentedButton',
    key: 'private_and_business_control',
    props: {
      segments: [{ label: getString('generic_private') }, { label: getString('generic_business') }],
      selectedIndex: segment === 'PRIVATE' ? 0 : 1,
      onChange: (index) => onSegment(index === 0 ? 'PRIVATE' : 'BUSINESS'),
    },
  };

  if (segment === 'BUSINESS') {
    const attachments = makeCards(all.filter(isPaidByEmployer));
    return makeScreenContent([
      { key: 'invoices_segment_section', data: [segments] },
      { title: getString('invoice_detail_attachment_title'), data: attachments },
      { key: 'no_attachments', data: attachments.length ? [] : makeEmptyState(overview) },
    ]);
  }
  const unpaid = all.filter((item) => isInvoice(item) && isOpen(item));
  const openMemos = all.filter((item) => isCreditMemo(item) && isOpen(item));
  const paidMonths = [...months].flatMap(([month, items]) =>
    makeInvoiceMonthlySummaryCard({
      title: capitalize(getDisplayDate(month, true)),
      onItemPress: onOpen,
      paidItems: items.filter(isPaid),
      isExpanded: expanded[month] ?? false,
      onToggle: () => onToggleExpanded(month),
    }),
  );
  return makeScreenContent([
    { key: 'invoices_segment_section', data: [segments] },
    { key: 'links', data: makeLinkCards(overview) },
    { title: getString('invoice_unpaid_invoices_header'), data: makeCards([...unpaid, ...openMemos]) },
    { title: getString('invoice_paid_invoices_header'), data: paidMonths },
    {
      key: 'no_invoices',
      data: paidMonths.length || unpaid.length || openMemos.length ? [] : makeEmptyState(overview),
    },
  ]);
}
