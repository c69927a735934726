import { getString, type TextKey } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeShortcutList, type OptionalShortcut } from '@/screens/shared/cards/makeShortcutList';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import type { Reading } from '@/screens/shared/reading/queryState';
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
  shortcuts: OptionalShortcut[];
}

const makeTotalCard = ({ monthName, isCorporate, total }: Usage): ContentItem =>
  makeCard('total', [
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
  ]);

interface AreaCard {
  title: TextKey;
  tagline: TextKey;
  amount: number | undefined;
  reading: Reading<unknown>;
  onPress: () => void;
}

const makeAreaCard = ({ title, tagline, amount, reading: { error }, onPress }: AreaCard): ContentItem =>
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
  const { data: costs } = traffic;
  return [
    {
      key: 'total',
      data: [
        makeTotalCard(usage),
        !total.data && total.error && makeReadErrorCard(total.error, total.refetch),
      ],
    },
    {
      key: 'details',
      title: getString('usage_details_header'),
      data: [
        makeAreaCard({
          title: 'usage_summary_home_data_title',
          tagline: 'usage_summary_home_data_tagline',
          amount: costs && costs.homeData + costs.telephony,
          reading: traffic,
          onPress: () => onOpen('UsageHomeDataScreen'),
        }),
        makeAreaCard({
          title: 'generic_outside_eu',
          tagline: 'usage_summary_roaming_tagline',
          amount: costs?.abroadData,
          reading: traffic,
          onPress: () => onOpen('UsageRoamingScreen'),
        }),
        makeAreaCard({
          title: 'usage_recurring_usage_details_title',
          tagline: 'usage_recurring_usage_details_tagline',
          amount: fixed.data?.totalPrice,
          reading: fixed,
          onPress: () => onOpen('UsageRecurringAndOtherScreen'),
        }),
        isCorporate && {
          type: 'disclaimerText',
          key: 'disclaimer',
          props: { text: getString('usage_summary_disclaimer') },
        },
      ],
    },
    { key: 'shortcuts', title: getString('generic_shortcuts'), data: [makeShortcutList(shortcuts)] },
  ];
}
