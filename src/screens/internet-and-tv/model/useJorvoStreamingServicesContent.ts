import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import type { ContentItem } from '@/framework/content/types';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import {
  findTuvraRecord,
  type TuvraSubscriptionRecord,
  useRefetchTvContent,
} from './useGetTuvraSubscriptionsData';
import { useJorvoStreamingServices } from './useJorvoStreamingServices';

export const makeTvServicesErrorCard = (error: Error, refetch: () => unknown) =>
  makeReadErrorCard(error, refetch, {
    title: getString('frontpage_services_error_title'),
    key: 'tv_services_error',
  });

/** A card for each streaming service that the customer spends points on. */
export function useJorvoStreamingServicesContent(
  records: readonly TuvraSubscriptionRecord[],
  id: string | undefined,
): ContentItem[] {
  const refetch = useRefetchTvContent();
  const { paidStreamingServices = [], isPending: isLoading, error } = useJorvoStreamingServices(records, id);
  if (error) return [makeTvServicesErrorCard(error, refetch)];
  if (!paidStreamingServices.length)
    return findTuvraRecord(records, id)?.isLoading ? makeLoadingSection('tv_services_loading') : [];
  return paidStreamingServices.map(({ productId, name = '', description, image = '' }, index) => {
    const key = productId || `streaming${index}`;
    const props = {
      title: name,
      tagline: description,
      hardwareUri: image,
      isInteractive: false,
      interactiveIcon: 'ExternalLinkIcon',
    } as const;
    return makeCard({ key, isLoading }, [{ type: 'hardware', key: `${key}_row_1`, props, isLoading }]);
  });
}
