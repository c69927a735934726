import { useGetTuvraProductCatalog } from '@/api-client';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { getOptionalTvChannelsUsage } from './tvPoints';
import { findTuvraSubscription, type TuvraSubscriptionRecord } from './useGetTuvraSubscriptionsData';
import { useJorvoStreamingServices } from './useJorvoStreamingServices';

/** How many points go to channels of the customer's choice. Pressed, it lets them choose. */
export function useTuvraOptionalChannelsContent(
  records: readonly TuvraSubscriptionRecord[],
  id: string | undefined,
): ContentItem[] {
  const openLink = useTrustedLinkOpener();
  const subscription = findTuvraSubscription(records, id);
  const { data: catalog, isPending } = useGetTuvraProductCatalog(subscription?.pricePlanId);
  const services = useJorvoStreamingServices(records, id);
  const usage =
    isPending || services.isPending
      ? undefined
      : getOptionalTvChannelsUsage({
          usedPointCount: subscription?.usedPointCount ?? 0,
          slotSize: catalog?.productCatalog?.pointsInPointPackage ?? 0,
          numberOfPaidStreamingServices: services.paidStreamingServices.length,
        });
  if (!usage) return [{ type: 'none' }];

  const key = 'tuvra_optional_channels';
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
  return [
    makeScreenStack([{ blocks }], key, { onPress: () => openLink(remoteText('URLSelectJorvoChannels')) }),
  ];
}
