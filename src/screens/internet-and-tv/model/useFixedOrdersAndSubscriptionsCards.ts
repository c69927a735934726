import { useFindSubscriptionOrders } from '@/api-client';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { makeFixedLocations } from './fixedLocations';
import { useGetFixedSubscriptionsV2WithFix } from './useGetFixedSubscriptionsV2WithFix';

/** What the front page lists below its carousels, as long as internet has no segment of its own there. */
export function useFixedOrdersAndSubscriptionsCards() {
  const showOrders = useFeature('featureFlagFixedOrders');
  const isShown = !useFeature('featureFlagShowInternetTab');
  const [primary] = useOnboardingValuesPreference();
  const orders = useFindSubscriptionOrders({ query: { enabled: showOrders && isShown } });
  const subscriptions = useGetFixedSubscriptionsV2WithFix(isShown);
  const { data, isPending, refetch } = subscriptions;
  return {
    data: isShown ? makeFixedLocations(orders.data, data?.subscriptions, primary?.primaryFixedAddress) : [],
    isLoading: isShown && isPending,
    error: isShown ? failureWithoutData(subscriptions) : undefined,
    refetchFixedOrders: orders.refetch,
    refetchFixedSubscriptions: refetch,
  };
}
