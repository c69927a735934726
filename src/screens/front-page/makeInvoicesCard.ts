import { getCurrentDate, getRelativeDaysBetween } from '@/core/dates';
import { getString } from '@/core/texts/getString';
import type { SayNone } from '@/core/texts/noneTexts';
import { makeCard } from '@/framework/content/commonItems';
import { getDueDate, getInvoicesDueInDays } from '@/screens/invoices/model/dueCounts';
import type { MergedTransaction } from '@/screens/invoices/model/mergeTransactions';

const nearDays = [
  { days: -1, text: 'invoice_due_yesterday' },
  { days: 0, text: 'invoice_due_today' },
  { days: 1, text: 'invoice_due_tomorrow' },
] as const;

/** When no invoice is due soon, the card shows the first invoice of the newest month. */
function getDueText(invoice: MergedTransaction | undefined, today: Date): string | undefined {
  const dueDate = invoice && getDueDate(invoice);
  if (!dueDate || ('status' in invoice && invoice.status === 'POSTPONED')) return undefined;
  const days = getRelativeDaysBetween(dueDate, today);
  return days > 0
    ? getString('invoice_due_in_days__format', { numDays: days })
    : getString('invoice_overdue_for_days__format', { numDays: -days });
}

function getDueDetails(unpaid: MergedTransaction[], today: Date) {
  const counts = nearDays.map(({ days, text }) => ({
    text,
    count: getInvoicesDueInDays(unpaid, days, today),
  }));
  const [yesterday, , tomorrow] = counts;
  const nearest = counts.find(({ count }) => count > 0);
  return {
    details: nearest
      ? `${nearest.count} ${getString(nearest.text)}`
      : getDueText(
          unpaid.find((invoice) => getDueDate(invoice)),
          today,
        ),
    state: yesterday?.count
      ? ('critical' as const)
      : tomorrow?.count
        ? ('warning' as const)
        : ('info' as const),
  };
}

function getTagline(unpaid: MergedTransaction[], say?: SayNone): string {
  if (!unpaid.length) return say?.('invoice_no_unpaid_invoices') ?? getString('generic_loading');
  const noun = getString(unpaid.length > 1 ? 'invoice_unpaid_invoices_header' : 'generic_unpaid');
  return `${unpaid.length} ${noun.toLowerCase()}`;
}

/** How many invoices are unpaid, and the most pressing due date. `say` is missing until there are known to be none. */
export function makeInvoicesCard(
  unpaid: MergedTransaction[],
  onPress: () => void,
  say: SayNone | undefined,
  hasSkeletons: boolean,
  today = getCurrentDate(),
) {
  const { details, state } = getDueDetails(unpaid, today);
  return makeCard(
    {
      key: 'invoices_personal_overview',
      onPress,
      isLoading: hasSkeletons ? !unpaid.length && !say : undefined,
    },
    [
      {
        type: 'circleIcon',
        key: 'header',
        props: {
          title: getString('generic_invoice'),
          tagline: getTagline(unpaid, say),
          icon: 'CoinsIcon',
          isInteractive: true,
        },
      },
      details && { type: 'details', key: 'info', props: { details, state, alignment: 'circleIcon' } },
    ],
  );
}
