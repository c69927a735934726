import { useGetConsumerSecurityStatus } from '@/api-client';
import { remoteList } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';

/** Whether the customer has the security subscription Glenvo. After a failed request they seem to have none. */
export function useHasGlenvo() {
  const isShown = useFeature('featureFlagShowGlenvo');
  const { data, isPending, refetch } = useGetConsumerSecurityStatus({ query: { enabled: isShown } });
  return {
    hasGlenvo: isShown && !!data?.securitySubscriptionType,
    isPending: isShown && isPending,
    refetch: async () => {
      if (isShown) await refetch();
    },
  };
}

/** Whether a mobile or internet subscription brings Glenvo along. */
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
