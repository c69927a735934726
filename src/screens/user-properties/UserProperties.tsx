import { QueryClient, QueryClientContext, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { setCustomValueForFeedback } from '@/access/surveys';
import { useGetMobileSubscriptions } from '@/api-client';
import { captureException } from '@/core/captureException';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { makeUserProperties, type SubscriptionAnalyticsInfo } from './makeUserProperties';
import { useSubscriptionAnalyticsInfo } from './useSubscriptionAnalyticsInfo';

function describeCustomer(info: SubscriptionAnalyticsInfo) {
  try {
    return makeUserProperties(info);
  } catch (error) {
    captureException(new Error('failed to track user info'), { error });
    return undefined;
  }
}

/** Sends what is known of the customer as soon as all of it has been read. */
function useTrackBasicAttributes(onSent: () => void): void {
  const analyticsService = useAnalyticsService();
  const info = useSubscriptionAnalyticsInfo();
  const send = useEffectEvent(() => {
    const properties = info && describeCustomer(info);
    if (!properties) return;
    analyticsService.setUserProperties(properties);
    for (const [key, value] of Object.entries(properties)) setCustomValueForFeedback({ key, value });
    onSent();
  });
  const isKnown = info !== undefined;
  useEffect(() => {
    if (isKnown) send();
  }, [isKnown]);
}

function CustomerReader({ onSent }: { onSent: () => void }) {
  useTrackBasicAttributes(onSent);
  return null;
}

/** Whether the page that the app started on has what it needs: more reads beside its own would hold it up. */
function useIsPageLoaded(): boolean {
  const [isLoaded, setIsLoaded] = useState(false);
  const client = useQueryClient();
  useEffect(() => {
    if (isLoaded) return;
    // Polls the cache: `useIsFetching` would count all queries again whenever one changes, as long as the app runs.
    const timer = setInterval(() => setIsLoaded(client.isFetching() === 0), 500);
    return () => clearInterval(timer);
  }, [isLoaded, client]);
  return isLoaded;
}

/** Tells analytics and surveys once what kind of customer this is. Draws nothing. */
export function UserProperties() {
  const [isSent, setIsSent] = useState(false);
  const isPageLoaded = useIsPageLoaded();
  const { data: subscriptions } = useGetMobileSubscriptions({ query: { enabled: false } });
  const client = useQueryClient();
  // Shares the cache, but leaves it to the screens to repeat a failed read.
  const [clientWithoutRetryOnMount] = useState(
    () =>
      new QueryClient({
        queryCache: client.getQueryCache(),
        defaultOptions: { queries: { ...client.getDefaultOptions().queries, retryOnMount: false } },
      }),
  );
  // Unmounted once the properties are sent: its queries would otherwise be refetched after every change.
  if (isSent || !subscriptions || !isPageLoaded) return null;
  return (
    <QueryClientContext value={clientWithoutRetryOnMount}>
      <CustomerReader onSent={() => setIsSent(true)} />
    </QueryClientContext>
  );
}
