import type { ContentItem } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { TuvraSubscriptionRecord } from './useGetTuvraSubscriptionsData';
import { useJorvoStreamingServices } from './useJorvoStreamingServices';

/** A card for each streaming service that the customer spends points on. */
export function useJorvoStreamingServicesContent(
  records: readonly TuvraSubscriptionRecord[],
  id: string | undefined,
): ContentItem[] {
  const { paidStreamingServices, isPending: isLoading } = useJorvoStreamingServices(records, id);
  if (!paidStreamingServices.length) return [{ type: 'none' }];
  return paidStreamingServices.map(({ productId, name = '', description, image = '' }, index) => {
    const key = productId || `streaming${index}`;
    const props = {
      title: name,
      tagline: description,
      hardwareUri: image,
      isInteractive: false,
      interactiveIcon: 'ExternalLinkIcon',
    } as const;
    return makeScreenStack([{ blocks: [{ type: 'hardware', key: `${key}_row_1`, props, isLoading }] }], key, {
      isLoading,
    });
  });
}
