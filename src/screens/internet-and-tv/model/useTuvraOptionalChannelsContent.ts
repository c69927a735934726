import { useGetTuvraProductCatalog } from '@/api-client';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { getOptionalTvChannelsUsage } from './tvPoints';
import {
  findTuvraRecord,
  type TuvraSubscriptionRecord,
  useRefetchTvContent,
} from './useGetTuvraSubscriptionsData';
import { useJorvoStreamingServices } from './useJorvoStreamingServices';

/** How many points go to channels of the customer's choice. Pressed, it lets them choose. */
export function useTuvraOptionalChannelsContent(
  records: readonly TuvraSubscriptionRecord[],
  id: string | undefined,
): ContentItem[] {
  const openLink = useTrustedLinkOpener();
  const refetch = useRefetchTvContent();
  const subscription = findTuvraRecord(records, id)?.data;
  const catalog = useGetTuvraProductCatalog(subscription?.pricePlanId);
  const { paidStreamingServices, isPending, error } = useJorvoStreamingServices(records, id);
  const { usedPointCount = 0 } = subscription ?? {};
  const key = 'tuvra_optional_channels';
  const failure = failureWithoutData(catalog);
  // An error that also affects the streaming services is shown only once, by their cards.
  if (failure && !error && usedPointCount)
    return [
      makeReadErrorCard(failure, refetch, { title: getString('tuvra_optional_tv_channels_title'), key }),
    ];
  const usage =
    catalog.isPending || isPending || !paidStreamingServices
      ? undefined
      : getOptionalTvChannelsUsage({
          usedPointCount,
          slotSize: catalog.data?.productCatalog?.pointsInPointPackage ?? 0,
          numberOfPaidStreamingServices: paidStreamingServices.length,
        });
  if (!usage) return [];

  const blocks: ContentItem[] = [
    {
      type: 'circleIcon',
      key: `${key}_row_1`,
      props: {
        title: getString('tuvra_optional_tv_channels_title'),
        tagline: getString('tuvra_optional_tv_channels_title_tagline'),
        icon: 'TvIcon',
        isInteractive: true,
        interactiveIcon: 'ExternalLinkIcon',
      },
    },
    {
      type: 'details',
      key: `${key}_row_2`,
      props: {
        details: getString('generic_part_of_whole_selected__format', {
          part: usage.usedChannelPoints,
          whole: usage.maximumChannelPoints,
        }),
        alignment: 'productIcon',
      },
    },
  ];
  return [makeCard({ key, onPress: () => openLink(remoteText('URLSelectJorvoChannels')) }, blocks)];
}
