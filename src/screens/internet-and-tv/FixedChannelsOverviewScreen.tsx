import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { type FixedChannel, useFixedChannels } from './model/useFixedChannels';
import { useRefetchTvContent } from './model/useGetTuvraSubscriptionsData';

/** As cards with logos, if there are any. */
function makeChannelRows(channels: FixedChannel[]): ContentItem[] {
  const haveLogos = channels.some(({ logoSrc }) => logoSrc);
  return channels.map(({ productId, productName, logoSrc = '' }) => {
    if (!haveLogos)
      return {
        type: 'listDescription',
        key: productId,
        props: { description: productName, icon: 'TvIcon', size: 'S' },
      };
    const props = { title: productName, hardwareUri: logoSrc, isInteractive: false };
    const blocks: ContentItem[] = [{ type: 'hardware', key: `${productId}_row_1`, props }];
    return makeCard({ key: productId, separatorSize: 'M' }, blocks);
  });
}

function makeChannelList(channels: FixedChannel[], isLoading = false): ContentItem {
  const description: ContentItem = {
    type: 'descriptionText',
    key: 'description',
    props: { description: getString('tv_fixed_channels_description') },
    isLoading,
  };
  return makeScreenStack(
    [
      { blocks: [description], hideSeparatorLine: true, slotSeparatorSize: 'L' },
      { blocks: makeChannelRows(channels) },
    ],
    'fixed_channels',
    { transparent: true, fullWidthCanvas: true, separatorSize: 'XL' },
  );
}

/** The channels that a TV subscription always has. */
export function FixedChannelsOverviewScreen({ params }: ScreenProps<'FixedChannelsOverviewScreen'>) {
  const { fixedChannels, answers } = useFixedChannels(params.subscriptionId);
  const refetch = useRefetchTvContent();
  const data = fixedChannels.length
    ? [makeChannelList(fixedChannels)]
    : makeMissingContent(answers, {
        loading: [makeChannelList([], true)],
        title: getString('generic_error_message'),
      });
  return <Screen layout="default" refreshHandlers={[refetch]} content={makeScreenContent([{ data }])} />;
}
