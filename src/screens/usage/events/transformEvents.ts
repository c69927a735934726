import type { UnbilledEvent } from '@/api-client/services/mobile-usage/types';
import { formatDate } from '@/core/dates';
import { durationToSeconds, formatTimeToReadableDuration } from '@/core/format/durations';
import { formatKronerAndOre } from '@/core/format/numbers';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import type { StackSlot } from '@/framework/content/types';
import type { RouteParams } from '@/framework/navigation/types';
import { formatBytes } from '../model/dataAmounts';

type TrafficType = RouteParams<'UsageEventsScreen'>['trafficType'];
const footers: Partial<Record<TrafficType, TextKey>> = {
  TALK: 'cost_events_talk_footer',
  DATA: 'cost_events_data_footer',
  SMS: 'cost_events_sms_footer',
  MMS: 'cost_events_mms_footer',
};
export const getFooterFromTrafficType = (trafficType: TrafficType) =>
  getString(footers[trafficType] ?? 'cost_events_other_footer');

/** "05 march, 09:07" */
function formatDateForUsageEvent(time: Date | undefined): string {
  if (!time) return '';
  const [day, hours, minutes] = [time.getDate(), time.getHours(), time.getMinutes()].map((part) =>
    String(part).padStart(2, '0'),
  );
  const month = formatDate(time, { format: { day: undefined, month: 'long', year: undefined } });
  return `${day} ${month.toLowerCase()}, ${hours}:${minutes}`;
}

function formatValueAndUnit({ duration, volumeInKb }: UnbilledEvent, trafficType: TrafficType) {
  const time = duration && { hours: 0, minutes: 0, seconds: 0, ...duration };
  if (time && (trafficType === 'TALK' || (trafficType === 'OTHER' && durationToSeconds(time))))
    return formatTimeToReadableDuration(time);
  return trafficType === 'DATA' && volumeInKb ? formatBytes(volumeInKb * 1024) : undefined;
}

/** Whom an event was with: a number, with its contact's name, or what a special service calls itself. */
function getTitle({ event = '' }: UnbilledEvent, trafficType: TrafficType, contactName?: string): string {
  if (trafficType === 'OTHER') return event;
  return [formatMsisdn(event), contactName].filter(Boolean).join(' - ');
}

const timeOf = ({ time }: UnbilledEvent) => time?.getTime() ?? 0;

/** One row an event, the newest first. `names` has the names of contacts by their numbers. */
export const transformEvents = (
  events: UnbilledEvent[],
  trafficType: TrafficType,
  names: Partial<Record<string, string>>,
): StackSlot[] =>
  [...events]
    .sort((one, other) => timeOf(other) - timeOf(one))
    .map((event, index) => ({
      blocks: [
        {
          type: 'titleTaglinesText',
          key: 'event',
          props: {
            title: getTitle(event, trafficType, names[event.event ?? '']),
            taglines: [
              formatDateForUsageEvent(event.time),
              formatValueAndUnit(event, trafficType) ?? '',
            ].filter(Boolean),
          },
        },
        makeText(`price_${index}`, formatKronerAndOre(event.amount ?? 0)),
      ],
    }));
