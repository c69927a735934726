import { formatTimeToReadableDuration } from '@/core/format/durations';
import { formatKronerAndOre } from '@/core/format/numbers';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import type { TelephonyUsageAndCost, TrafficTotal } from '../model/costs/calculateTelephonyAndCost';

/** The traffic whose single events can be listed. */
export type EventType = 'TALK' | 'OTHER' | 'SMS' | 'MMS';

const rows: [keyof Omit<TelephonyUsageAndCost, 'totalPrice'>, EventType, TextKey][] = [
  ['talk', 'TALK', 'usage_telephony_details_telephony_title'],
  ['specialNumbers', 'OTHER', 'usage_telephony_details_special_title'],
  ['sms', 'SMS', 'usage_telephony_details_sms_title'],
  ['mms', 'MMS', 'usage_telephony_details_mms_title'],
];

/** "1 hour 2 minutes 5 seconds", "2 pcs" or "-". */
function getSubtitleFromValueAndUnit({ value, unit }: Pick<TrafficTotal, 'value' | 'unit'>): string {
  if (!value) return '-';
  if (unit === 'SECONDS') return formatTimeToReadableDuration(value);
  const pieces = getString(
    value === 1 ? 'generic_abbreviation_pieces_singular' : 'generic_abbreviation_pieces',
  );
  return `${value} ${pieces}`;
}

/** `getOpener` returns the press that opens the list of single calls or messages, if there is one. */
export const makeTelephonyCards = (
  usage: TelephonyUsageAndCost,
  getOpener: (type: EventType) => (() => void) | undefined,
): ContentItem[] =>
  rows.map(([field, type, title]) => {
    const onPress = getOpener(type);
    const props = {
      title: getString(title),
      tagline: getSubtitleFromValueAndUnit(usage[field]),
      isInteractive: onPress !== undefined,
    };
    return makeScreenStack(
      [
        {
          onPress,
          blocks: [
            { type: 'titleTagline', key: 'use', props },
            { type: 'titleText', key: 'price', props: { title: formatKronerAndOre(usage[field].price) } },
          ],
        },
      ],
      field,
    );
  });
