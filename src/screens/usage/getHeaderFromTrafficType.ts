import { getString, type TextKey } from '@/core/texts/getString';

const titles = new Map<unknown, TextKey>([
  ['TALK', 'cost_events_talk_screen_title'],
  ['DATA', 'cost_events_data_screen_title'],
  ['SMS', 'cost_events_sms_screen_title'],
  ['MMS', 'cost_events_mms_screen_title'],
]);

export const getHeaderFromTrafficType = (trafficType: unknown): string =>
  getString(titles.get(trafficType) ?? 'cost_events_other_screen_title');
