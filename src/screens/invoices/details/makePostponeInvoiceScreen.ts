import { formatKroner } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem } from '@/framework/content/types';

/** What a postponement costs; `placeholder` stands there until the fee is known. */
export function makePostponeInvoiceScreen(
  fee: number | undefined,
  isPostponing: boolean,
  placeholder: OptionalItem = undefined,
) {
  const rows: OptionalItem[] = isPostponing
    ? [makeSpinner('loading', 'large')]
    : [
        {
          type: 'circleIconGraphic',
          key: 'calendarIcon',
          props: { icon: 'CalendarIcon', size: 'S', variant: 'primary' },
        },
        fee === undefined
          ? placeholder
          : {
              type: 'canvasListItem',
              key: 'postponeFeeInfo',
              props: {
                textLeft: getString('invoice_postpone_title_fee'),
                textRight: formatKroner(fee),
              },
            },
        makeText('postponeInvoiceDisclaimer', getString('invoice_postpone_subtitle__format')),
      ];
  return makeScreenContent([{ key: 'postponement', data: rows }]);
}
