import { max, startOfMonth } from 'date-fns';
import type { UnbilledUsageRecordPayer, UnbilledUsageRecordType } from '@/api-client/value-sets';
import { inDays } from './dates';
import { both } from './text';

export const gigabyte = 1024 ** 3;

/** One call, message or data connection since the month began. */
export interface TrafficEvent {
  type: UnbilledUsageRecordType;
  isRoaming: boolean;
  payer: UnbilledUsageRecordPayer;
  /** A number, or the name of a service. */
  other: string;
  time: Date;
  seconds?: number;
  bytes?: number;
  /** In kroner. */
  amount: number;
}

export interface LineUsage {
  events: TrafficEvent[];
  /** Data left over from last month, in GB. */
  carriedOver: number;
  /** Minutes of calls that the plan includes, where it counts them. */
  includedMinutes?: number;
}

export interface UsageFacts {
  gigabytes?: number;
  carriedOver?: number;
  includedMinutes?: number;
  calls?: number;
  texts?: number;
  pictures?: number;
  /** Calls to services that cost extra. */
  services?: number;
  /** Outside the EU, where everything costs. */
  abroad?: { gigabytes?: number; calls?: number; texts?: number };
  /** Who pays for services. */
  payer?: UnbilledUsageRecordPayer;
}

const friends = ['42001187', '43110264', '44520931', '49018822', '42770345'];
const paidServices = [
  both('Nummeropplysning', 'Directory enquiries'),
  both('Parkering', 'Parking'),
  both('Avstemning på TV', 'Television vote'),
];
const pick = (list: string[], index: number) => list[index % list.length] ?? '';

type Draft = Partial<Omit<TrafficEvent, 'time'>> & Pick<TrafficEvent, 'type'>;

/** Events at even distances since the month's first day; those abroad are of a trip in the last days. */
function spread(count: number, draft: (index: number) => Draft): TrafficEvent[] {
  const month = startOfMonth(new Date());
  const start = (draft(0).isRoaming ? max([month, inDays(-4)]) : month).getTime();
  const step = (Date.now() - start) / (count + 1);
  return Array.from({ length: count }, (_, index) => ({
    isRoaming: false,
    payer: 'NORMAL',
    other: pick(friends, index),
    amount: 0,
    ...draft(index),
    time: new Date(start + step * (index + 1)),
  }));
}

function spreadData(gigabytes: number, facts: Partial<Draft> = {}): TrafficEvent[] {
  const count = gigabytes ? 6 : 0;
  // The six connections take 1/21, 2/21 … 6/21 of the data.
  const bytes = (index: number) => Math.round((gigabytes * gigabyte * (index + 1)) / 21);
  return spread(count, (index) => ({ type: 'DATA', other: 'Internett', bytes: bytes(index), ...facts }));
}

export function makeUsage({ abroad = {}, payer = 'NORMAL', ...facts }: UsageFacts): LineUsage {
  const { gigabytes = 0, carriedOver = 0, calls = 0, texts = 0, pictures = 0, services = 0 } = facts;
  const seconds = (index: number) => 35 + ((index * 157) % 900);
  return {
    carriedOver,
    includedMinutes: facts.includedMinutes,
    events: [
      ...spreadData(gigabytes),
      ...spreadData(abroad.gigabytes ?? 0, { isRoaming: true, amount: 49 }),
      ...spread(calls, (index) => ({ type: 'TALK', seconds: seconds(index) })),
      ...spread(abroad.calls ?? 0, (index) => ({
        type: 'TALK',
        isRoaming: true,
        seconds: seconds(index),
        amount: 14.9,
      })),
      ...spread(texts, () => ({ type: 'SMS' })),
      ...spread(abroad.texts ?? 0, () => ({ type: 'SMS', isRoaming: true, amount: 4.9 })),
      ...spread(pictures, () => ({ type: 'MMS' })),
      ...spread(services, (index) => ({
        type: 'OTHER',
        payer,
        other: pick(paidServices, index),
        seconds: seconds(index),
        amount: 19.9,
      })),
    ],
  };
}
