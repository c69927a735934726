import { formatTimeToReadableDuration } from '@/core/format/durations';
import { formatKronerAndOre } from '@/core/format/numbers';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackSlot } from '@/framework/content/types';
import { describeMissing } from '@/screens/shared/reading/describeMissing';
import { formatBytes, hasUnlimitedData, lackHomeQuota, sumHomeData } from '@/screens/usage/model/dataAmounts';
import { describeUse, makeQuotaMeter } from '@/screens/usage/model/makeQuotaMeter';
import type { SubscriptionOverview } from './useSubscriptionOverviewScreenDatasource';

const makeFigure = (key: string, title: string, description: string): ContentItem => ({
  type: 'titleDescription',
  key,
  props: { title, description, isInteractive: false },
});

function makeDataBlocks({ subscription, counters }: SubscriptionOverview): ContentItem[] {
  const title = getString('generic_data');
  if (!counters.data) return [makeFigure('data_usage', title, describeMissing(counters.error))];
  // Without the subscription, the plan's own data is missing, and an extra package would look like all that there is.
  if (!subscription.data && lackHomeQuota(counters.data))
    return [makeFigure('data_usage', title, describeMissing(subscription.error))];
  const data = sumHomeData(counters.data, subscription.data);
  const isUnlimited = hasUnlimitedData(subscription.data);
  // Without a quota, limited data costs money by the megabyte.
  if (subscription.data?.isPrepaid || (!isUnlimited && !data.assigned))
    return [makeFigure('data_usage', title, formatBytes(data.consumed))];
  return [
    { type: 'titleText', key: 'data_usage', props: { title } },
    isUnlimited
      ? { type: 'unlimitedUsage', key: 'data_meter', props: { title: describeUse(data.consumed) } }
      : makeQuotaMeter('data_meter', data),
  ];
}

/** Sums up the calls and messages of the SIM card that has the subscription's own number. */
function describeTelephony({ msisdn, usageBySim: { data, error } }: SubscriptionOverview) {
  if (!data) return { calls: describeMissing(error), messages: describeMissing(error) };
  const { records = [] } =
    data.usagePrSims?.find(({ msisdnForSim }) => isSameNumber(msisdnForSim, msisdn)) ?? {};
  let seconds = 0;
  let messages = 0;
  for (const { type, duration = 0, events = 0 } of records) {
    if (type === 'TALK') seconds += duration;
    if (type === 'SMS' || type === 'MMS') messages += events;
  }
  const unit = getString(messages === 1 ? 'pretty_unit_messages_singular' : 'pretty_unit_messages');
  return { calls: formatTimeToReadableDuration(seconds), messages: `${messages} ${unit}` };
}

/** What was used this month, and what it costs so far. */
export function makeUsageCard(
  overview: SubscriptionOverview,
  month: string,
  onOpen: () => void,
): ContentItem {
  const { costs } = overview;
  const { calls, messages } = describeTelephony(overview);
  const costSlot: StackSlot = {
    onPress: onOpen,
    blocks: [
      {
        type: 'circleIcon',
        key: 'usage',
        props: {
          icon: 'PieChartIcon',
          title: getString('subscription_summary_usage_title__format', { month }),
          tagline: getString('usage_data_telephone_other_costs'),
          isInteractive: true,
        },
      },
      {
        type: 'details',
        key: 'usage_cost',
        props: {
          alignment: 'circleIcon',
          details: costs.data ? formatKronerAndOre(costs.data.price) : describeMissing(costs.error),
        },
      },
    ],
  };
  return makeScreenStack(
    [
      costSlot,
      { blocks: makeDataBlocks(overview) },
      { blocks: [makeFigure('calls_usage', getString('usage_telephony_details_telephony_title'), calls)] },
      { blocks: [makeFigure('message_usage', getString('generic_messages'), messages)] },
    ],
    'usage',
  );
}
