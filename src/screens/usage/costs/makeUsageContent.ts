import { getString, type TextKey } from '@/core/texts/getString';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import { makeShortcutList, type Shortcut } from '@/screens/Security/model/makeShortcutList';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import type { Reading } from '@/screens/shared/queryState';
import type { RecurringAndOtherModel } from '../model/costs/recurringAndOtherModel';
import type { TotalCosts, TrafficCosts } from '../model/costs/useTotalCosts';
import { describeCost, makeCostText } from './makeCostText';

type Place = 'UsageHomeDataScreen' | 'UsageRoamingScreen' | 'UsageRecurringAndOtherScreen';

interface Usage {
  monthName: string;
  isCorporate?: boolean;
  total: Reading<TotalCosts>;
  traffic: Reading<TrafficCosts>;
  fixed: Reading<RecurringAndOtherModel>;
  onOpen: (place: Place) => void;
  shortcuts: Shortcut[];
}

const makeTotalCard = ({ monthName, isCorporate, total }: Usage): ContentItem =>
  makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'titleDescription',
            key: 'month',
            props: {
              title: getString('usage_summary_screen_title__format', { monthName }),
              description: getString('usage_data_telephone_other_costs'),
              isInteractive: false,
            },
          },
          {
            type: 'titleDescription',
            key: 'total',
            isLoading: !total.data && !total.error,
            props: {
              title: describeCost(total.data?.price, total.error),
              description: isCorporate ? getString('generic_excl_vat') : '',
              isInteractive: false,
            },
          },
        ],
      },
    ],
    'total',
  );

const makeAreaCard = (
  title: TextKey,
  tagline: TextKey,
  amount: number | undefined,
  { error }: Reading<unknown>,
  onPress: () => void,
): ContentItem =>
  makeScreenStack(
    [
      {
        onPress,
        blocks: [
          {
            type: 'titleTagline',
            key: 'title',
            props: { title: getString(title), tagline: getString(tagline), isInteractive: true },
          },
          makeCostText('cost', amount, error),
        ],
      },
    ],
    title,
  );

/** What a subscription costs this month, by area. */
export function makeUsageContent(usage: Usage): ScreenSection[] {
  const { isCorporate, total, traffic, fixed, onOpen, shortcuts } = usage;
  const { homeData = 0, telephony = 0, aboradData } = traffic.data ?? {};
  return [
    {
      type: 'blank',
      key: 'total',
      data: [
        makeTotalCard(usage),
        !total.data && total.error ? makeReadErrorCard(total.error, total.refetch) : { type: 'none' },
      ],
    },
    {
      type: 'title',
      key: 'details',
      title: getString('usage_details_header'),
      data: [
        makeAreaCard(
          'usage_summary_home_data_title',
          'usage_summary_home_data_tagline',
          traffic.data && homeData + telephony,
          traffic,
          () => onOpen('UsageHomeDataScreen'),
        ),
        makeAreaCard('generic_outside_eu', 'usage_summary_roaming_tagline', aboradData, traffic, () =>
          onOpen('UsageRoamingScreen'),
        ),
        makeAreaCard(
          'usage_recurring_usage_details_title',
          'usage_recurring_usage_details_tagline',
          fixed.data?.totalPrice,
          fixed,
          () => onOpen('UsageRecurringAndOtherScreen'),
        ),
        isCorporate
          ? {
              type: 'disclaimerText',
              key: 'disclaimer',
              props: { text: getString('usage_summary_disclaimer') },
            }
          : { type: 'none' },
      ],
    },
    {
      type: 'title',
      key: 'shortcuts',
      title: getString('generic_shortcuts'),
      data: [makeShortcutList(shortcuts)],
    },
  ];
}
