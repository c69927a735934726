import type { QueryClient, UseQueryResult } from '@tanstack/react-query';
import { useTrackInvoice } from '@/access/analytics/events';
import type { ServiceName } from '@/api-client/serviceName';
import { formatDate } from '@/core/dates';
import { getString } from '@/core/texts/getString';
import { makeButton, makeSpinner } from '@/framework/content/commonItems';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makePostponeInvoiceScreen } from './makePostponeInvoiceScreen';

interface Read {
  isPending: boolean;
  error: unknown;
  refetch: () => unknown;
}

interface PostponeInvoiceProps {
  service: ServiceName;
  invoiceId: string | number;
  invoice: Read & {
    canBePostponed: boolean;
    /** Why it can't be. */
    note?: OptionalItem;
  };
  cost: UseQueryResult<{ adminFee: number; newDueDate: Date }>;
  postpone: () => Promise<unknown>;
  /** Shows the invoice as postponed until the service does. */
  showNewDueDate: (queryClient: QueryClient, newDueDate: Date) => void;
}

/** Shows what it costs to pay an invoice later, and postpones it once that is known. */
export function PostponeInvoice(props: PostponeInvoiceProps) {
  const { service, invoiceId, invoice, cost, postpone, showNewDueDate } = props;
  const { isBusy, run } = useChange(`invoice ${invoiceId}`, [service]);
  const track = useTrackInvoice('invoice_postpone', 'Invoice postponed');
  const fee = checkAmounts(cost);
  const offer = invoice.canBePostponed ? cost.data : undefined;
  const isFeeAwaited = invoice.canBePostponed && !cost.data && cost.isFetching;
  const makeNote = (): OptionalItem => {
    if (invoice.isPending || isFeeAwaited) return makeSpinner('loading_fee');
    if (invoice.canBePostponed) return fee.problem;
    return invoice.error ? makeReadErrorCard(invoice.error, invoice.refetch) : invoice.note;
  };

  const confirm = ({ newDueDate }: { newDueDate: Date }) =>
    run({
      send: () => {
        track();
        return postpone();
      },
      followUp: (queryClient) => showNewDueDate(queryClient, newDueDate),
      describeSuccess: () => ({
        description: getString('invoice_postpone_success_message__format', { date: formatDate(newDueDate) }),
      }),
      describeFailure: (error) => ({
        title: failureOf(error).httpMessage ?? getString('generic_error'),
        description: failureOf(error).description,
      }),
    });

  return (
    <Screen
      layout="largeMargin"
      content={makePostponeInvoiceScreen(offer?.adminFee, isBusy, makeNote())}
      stickyFooter={makeButton('postponeButton', {
        label: getString('invoice_postpone'),
        disabled: !offer || !fee.areCurrent || isBusy,
        onPress: () => offer && confirm(offer),
      })}
    />
  );
}
