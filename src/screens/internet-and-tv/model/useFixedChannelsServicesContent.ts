import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { OptionalItem } from '@/framework/content/types';
import type { AppNavigationProp } from '@/framework/navigation/types';
import { useFixedChannels } from './useFixedChannels';

interface FixedChannelsCard {
  subscriptionIdInView: string | undefined;
  navigation: Pick<AppNavigationProp, 'navigate'>;
}

/** Leads to the channels that the TV subscription in view always has. */
export function useFixedChannelsServicesContent(card: FixedChannelsCard): OptionalItem {
  const { subscriptionIdInView: subscriptionId, navigation } = card;
  const { fixedChannels, answers } = useFixedChannels(subscriptionId);
  // The channel screen shows a failed read and offers a retry.
  const isUnread = answers.some(({ data }) => !data);
  if (!subscriptionId || !(fixedChannels.length || isUnread)) return undefined;
  const isLoading = answers.some(({ isPending }) => isPending);
  const key = 'tv_fixed_channels_card';
  const props = {
    title: getString('tv_fixed_channels_card_title'),
    tagline: getString('tv_fixed_channels_card_description'),
    icon: 'TvIcon',
    isInteractive: true,
    interactiveIcon: 'ChevronRightIcon',
  } as const;
  return makeCard(
    { key, isLoading, onPress: () => navigation.navigate('FixedChannelsOverviewScreen', { subscriptionId }) },
    [{ type: 'circleIcon', key: `${key}_row_1`, props, isLoading }],
  );
}
