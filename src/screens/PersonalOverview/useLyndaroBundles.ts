import { useQueryClient } from '@tanstack/react-query';
import {
  getGetFacadeThirdPartyStatusQueryOptions,
  useGetFacadeBundles,
  useGetProductContent,
} from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { Customer } from '@/api-client/shared-types';
import { isOfService } from '@/core/cache/outdateReads';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { type LinkOpener, useLinkOpener, useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { isMissing } from '@/screens/shared/failureOf';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { failureWithoutData, isAwaited, refetchOnce } from '@/screens/shared/queryState';
import { createErrorCard } from './cards/createErrorCard';
import { getLyndaroCarouselItems } from './cards/getLyndaroCarouselItems';
import { hasLyndaroSubscription } from './model/hasLyndaroSubscription';
import { readBundles } from './model/readBundles';
import { getLyndaroServices } from './services/getLyndaroServices';
import type { SegmentResult } from './types';

/** The streaming bundles with their partners' services: a segment, and rows of "Your services". */
export function useLyndaroBundles(customer: Customer | undefined) {
  const isShown = useFeature('featureFlagShowLyndaro');
  const openLink = useLinkOpener();
  const openTrustedLink = useTrustedLinkOpener();
  const queryClient = useQueryClient();
  const changeOnWeb = (open: LinkOpener) => (address: string) => {
    open(address);
    // The customer may be back before the answers are old enough to be read again.
    void queryClient.invalidateQueries({ predicate: isOfService(['lyndaro']), refetchType: 'none' });
  };
  const bundleList = useGetFacadeBundles({
    query: {
      enabled: isShown,
      queryFn: readBundles,
      // One that has ended may still be on the list.
      select: ({ subscribedBundles = [] }) => subscribedBundles.filter(({ status }) => status !== 'INACTIVE'),
    },
  });
  const bundles = bundleList.data ?? [];
  const hasBundle =
    isShown && hasLyndaroSubscription({ bundles, isLoading: bundleList.isPending, error: bundleList.error });
  // After a failed refresh the earlier list stays. Who is refused has nothing there to ask for again.
  const listFailure = isShown && !isMissing(bundleList.error) ? failureWithoutData(bundleList) : null;
  const content = useGetProductContent({ query: { enabled: hasBundle } });
  const plans = hasBundle
    ? bundles.flatMap(({ bundleId, subscribedPlanVariant }) =>
        (subscribedPlanVariant ?? []).flatMap(({ partnerId }) =>
          bundleId && partnerId ? { bundleId, partnerId } : [],
        ),
      )
    : [];
  const statusQueries = useReads(
    plans.map(({ bundleId, partnerId }) => getGetFacadeThirdPartyStatusQueryOptions(bundleId, partnerId)),
  );
  const statuses = statusQueries.flatMap(({ data }, index) => (data ? { ...data, ...plans[index] } : []));
  const unread = plans.filter((_, index) => !statusQueries[index]?.data);

  // A failed list keeps its segment while it is being retried.
  const isListAwaited = bundleList.isPending && bundleList.failureCount === 0;
  const isLoading = isShown && (isListAwaited || statusQueries.some(isAwaited));
  const cards = getLyndaroCarouselItems({
    bundles: bundles.map((bundle) => ({
      ...bundle,
      numOfActivePlans: unread.some(({ bundleId }) => bundleId === bundle.bundleId)
        ? undefined
        : statuses.filter(
            ({ bundleId, thirdPartyStatus }) => bundleId === bundle.bundleId && thirdPartyStatus?.activated,
          ).length,
    })),
    isLoading: bundleList.isPending,
    error: listFailure,
    customer,
    openLink: changeOnWeb(openTrustedLink),
    urlManageServices: remoteText('URLLyndaroManageServices'),
    urlWhatToWatch: remoteText('URLLyndaroWhatToWatch'),
    urlManagePayment: remoteText('URLLyndaroManagePayment'),
  });
  const refetch = async () => {
    const { data } = await bundleList.refetch({ cancelRefetch: false });
    if (data?.length) await Promise.allSettled([content, ...statusQueries].map(refetchOnce));
  };
  const lyndaroResult: SegmentResult = hasBundle
    ? { content: cards.cardItems, isLoading }
    : {
        content: listFailure ? [createErrorCard(1, listFailure)] : [],
        error: listFailure,
        isLoading,
        refetch,
      };
  const contentFailure = failureWithoutData(content);
  const getServices = () =>
    contentFailure
      ? bundles.map(({ bundleId }) => ({
          bundleKey: bundleId,
          services: [
            makeReadErrorCard(contentFailure, () => refetchOnce(content), {
              title: getString('frontpage_services_error_title'),
            }),
          ],
        }))
      : getLyndaroServices(bundles, content.data?.contents, statuses, changeOnWeb(openLink));
  return {
    lyndaroResult,
    /** `undefined` while it isn't known. */
    hasLyndaro: hasBundle || (bundleList.data && !bundleList.error ? false : undefined),
    lyndaroServices: isShown ? getServices() : undefined,
    /** Missing while there is nothing to refresh. */
    refetch: hasBundle || listFailure ? refetch : undefined,
  };
}
