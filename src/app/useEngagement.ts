import { useEffect } from 'react';
import { useGetLoggedInCustomer } from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { engagement } from '@/platform/engagement';

/** Lets the engagement service know the customer, and forget them when there is none. */
export function useEngagement(): void {
  const isLoggedIn = !!usePreference('auth')[0];
  const { data: customer, isPending } = useGetLoggedInCustomer({ query: { enabled: isLoggedIn } });
  const masterId = isLoggedIn ? customer?.customerIds?.masterId : undefined;
  const isUnknown = isLoggedIn && isPending;
  useEffect(() => {
    if (isUnknown) return;
    if (masterId) {
      engagement.changeUser(String(masterId));
      engagement.setAdTrackingEnabled(false);
      engagement.enableSDK();
    } else {
      engagement.requestImmediateDataFlush();
      engagement.wipeData();
    }
  }, [masterId, isUnknown]);
}
