import { useGetConsumerSecurityStatus } from '@/api-client';
import { remoteList } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';

/** Whether the customer has the security subscription Glenvo. */
export function useHasGlenvo() {
  const isShown = useFeature('featureFlagShowGlenvo');
  const { data, error, isPending, isPaused, failureReason, errorUpdateCount, refetch } =
    useGetConsumerSecurityStatus({ query: { enabled: isShown } });
  // Without a network the request waits after its first failure.
  const hasFailed = errorUpdateCount > 0 || isPaused;
  return {
    hasGlenvo: isShown && !!data?.securitySubscriptionType,
    /** Only until the first answer or failure: a retry must not replace the page that is shown by then. */
    isPending: isShown && isPending && !hasFailed,
    /** The read failed, so it is unknown whether the customer has Glenvo. During a retry there is no `error`. */
    isUnread: isShown && !data && hasFailed,
    error: isPaused ? failureReason : error,
    refetch: async () => {
      if (isShown) await refetch();
    },
  };
}

/** Whether a mobile or internet subscription includes Glenvo. */
export const isGlenvoSubscription = (productId: number | string | undefined): boolean =>
  productId !== undefined && remoteList('glenvoSubscriptionProductIds').includes(String(productId));

/** Where the front page shows the floating status while this subscription is in view. */
export function useShowGlenvoFloatingComponent(productId: number | string | undefined) {
  const { hasGlenvo } = useHasGlenvo();
  const onMobile = useFeature('featureFlagShowGlenvoFloatingComponent');
  const onInternet = useFeature('featureFlagShowGlenvoFloatingComponentInternet');
  const hasStatus = hasGlenvo && isGlenvoSubscription(productId);
  return { showMobileOverlay: hasStatus && onMobile, showInternetOverlay: hasStatus && onInternet };
}
