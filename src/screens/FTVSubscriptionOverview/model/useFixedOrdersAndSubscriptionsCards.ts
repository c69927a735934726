import { useFindSubscriptionOrders } from '@/api-client';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { failureOf } from '@/screens/shared/failureOf';
import { makeFixedLocations } from './fixedLocations';
import { useGetFixedSubscriptionsV2WithFix } from './useGetFixedSubscriptionsV2WithFix';

/** What the front page lists below its carousels, as long as internet has no segment of its own there. */
export function useFixedOrdersAndSubscriptionsCards() {
  const showOrders = useFeature('featureFlagFixedOrders');
  const isShown = !useFeature('featureFlagShowInternetTab');
  const [primary] = useOnboardingValuesPreference();
  const orders = useFindSubscriptionOrders({ query: { enabled: showOrders && isShown } });
  const { data, error, isPending, refetch } = useGetFixedSubscriptionsV2WithFix(isShown);
  return {
    data: isShown ? makeFixedLocations(orders.data, data?.subscriptions, primary?.primaryFixedAddress) : [],
    isLoading: isShown && isPending,
    error: error ? new Error(failureOf(error).description ?? '') : undefined,
    refetchFixedOrders: orders.refetch,
    refetchFixedSubscriptions: refetch,
  };
}
