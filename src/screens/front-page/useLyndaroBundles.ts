import { useQueryClient } from '@tanstack/react-query';
import {
  getGetFacadeThirdPartyStatusQueryOptions,
  useGetFacadeBundles,
  useGetProductContent,
} from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { StreamingBundle } from '@/api-client/services/lyndaro/types';
import type { Customer } from '@/api-client/shared-types';
import { isOfService } from '@/core/cache/refetchAfterChange';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { type LinkOpener, useLinkOpener, useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { isMissing } from '@/screens/shared/reading/failureOf';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData, isAwaited, refetchOnce } from '@/screens/shared/reading/queryState';
import { createErrorCard } from './cards/createErrorCard';
import { getLyndaroCarouselItems } from './cards/getLyndaroCarouselItems';
import { readBundles } from './model/readBundles';
import { getLyndaroServices } from './services/getLyndaroServices';
import type { SegmentResult } from './types';

/** The streaming bundles with their partners' services: a segment, and rows of "Your services". */
export function useLyndaroBundles(customer: Customer | undefined) {
  const isShown = useFeature('featureFlagShowLyndaro');
  const openLink = useLinkOpener();
  const openTrustedLink = useTrustedLinkOpener();
  const queryClient = useQueryClient();
  const list = useGetFacadeBundles({
    query: {
      enabled: isShown,
      queryFn: readBundles,
      // The service may still list a bundle that has ended.
      select: ({ subscribedBundles = [] }) => subscribedBundles.filter(({ status }) => status !== 'INACTIVE'),
    },
  });
  const { data = [] } = list;
  // A disabled query still returns what another part of the app has read.
  const bundles = isShown ? data : [];
  const hasBundle = bundles.length > 0;
  const content = useGetProductContent({ query: { enabled: hasBundle } });
  const plans = bundles.flatMap(({ bundleId, subscribedPlanVariant }) =>
    (subscribedPlanVariant ?? []).flatMap(({ partnerId }) =>
      bundleId && partnerId ? { bundleId, partnerId } : [],
    ),
  );
  const statusQueries = useReads(
    plans.map(({ bundleId, partnerId }) => getGetFacadeThirdPartyStatusQueryOptions(bundleId, partnerId)),
  );
  if (!isShown) return { lyndaroResult: { content: [], error: null, isLoading: false } };

  const statuses = statusQueries.flatMap(({ data }, index) => (data ? { ...data, ...plans[index] } : []));
  const countActive = ({ bundleId }: StreamingBundle) => {
    const known = statuses.filter((status) => status.bundleId === bundleId);
    if (known.length < plans.filter((plan) => plan.bundleId === bundleId).length) return undefined;
    return known.filter(({ thirdPartyStatus }) => thirdPartyStatus?.activated).length;
  };
  const changeOnWeb = (open: LinkOpener) => (address: string) => {
    open(address);
    // The customer may change something there, and return before the cached answers count as stale.
    void queryClient.invalidateQueries({ predicate: isOfService(['lyndaro']), refetchType: 'none' });
  };
  // The earlier list stays after a failed refresh. A refusal means that the customer has no bundles, so it's no error.
  const listFailure = isMissing(list.error) ? null : failureWithoutData(list);
  const { cardItems } = getLyndaroCarouselItems({
    bundles: bundles.map((bundle) => ({ ...bundle, numOfActivePlans: countActive(bundle) })),
    isLoading: list.isPending,
    error: listFailure,
    customer,
    openLink: changeOnWeb(openTrustedLink),
    urlManageServices: remoteText('URLLyndaroManageServices'),
    urlWhatToWatch: remoteText('URLLyndaroWhatToWatch'),
    urlManagePayment: remoteText('URLLyndaroManagePayment'),
  });
  const refetch = async () => {
    const { data } = await list.refetch({ cancelRefetch: false });
    if (data?.length) await Promise.allSettled([content, ...statusQueries].map(refetchOnce));
  };
  const lyndaroResult: SegmentResult = {
    content: listFailure ? [createErrorCard(1, listFailure)] : cardItems,
    error: listFailure,
    // Unlike a failed status, a failed list counts as loading while it is asked for again, so that its segment stays.
    isLoading: (list.isPending && list.failureCount === 0) || statusQueries.some(isAwaited),
    refetch,
  };
  const contentFailure = failureWithoutData(content);
  return {
    lyndaroResult,
    /** `undefined` while it isn't known. */
    hasLyndaro: hasBundle || (list.data && !list.error ? false : undefined),
    lyndaroServices: contentFailure
      ? bundles.map(({ bundleId }) => ({
          bundleKey: bundleId,
          services: [
            makeReadErrorCard(contentFailure, () => refetchOnce(content), {
              title: getString('frontpage_services_error_title'),
            }),
          ],
        }))
      : getLyndaroServices(bundles, content.data?.contents, statuses, changeOnWeb(openLink)),
    /** Missing while there is nothing to refresh. */
    refetch: hasBundle || listFailure ? refetch : undefined,
  };
}
