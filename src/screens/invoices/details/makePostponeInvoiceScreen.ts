import { formatKroner } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem } from '@/framework/content/types';

/** What a postponement costs; `note` tells that the fee is being read, or why it isn't known. */
export function makePostponeInvoiceScreen(
  fee: number | undefined,
  isPostponing: boolean,
  note: OptionalItem = undefined,
) {
  const rows: OptionalItem[] = isPostponing
    ? [makeSpinner('loading', 'large')]
    : [
        {
          type: 'circleIconGraphic',
          key: 'calendarIcon',
          props: { icon: 'CalendarIcon', size: 'S', variant: 'primary' },
        },
        fee !== undefined && {
          type: 'canvasListItem',
          key: 'postponeFeeInfo',
          props: {
            textLeft: getString('invoice_postpone_title_fee'),
            textRight: formatKroner(fee),
          },
        },
        note,
        makeText('postponeInvoiceDisclaimer', getString('invoice_postpone_subtitle__format')),
      ];
  return makeScreenContent([{ key: 'postponement', data: rows }]);
}
