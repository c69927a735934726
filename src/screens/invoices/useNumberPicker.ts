import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useSubscriptionSelectionScreenDelegate } from '@/screens/subscriptions/model/subscriptionPicker';
import type { SubscriptionFilter } from '@/screens/subscriptions/model/useGetMobileSubscriptionsWithUser';

/** Lets the customer choose a number for a screen that was opened without one. The way back skips the picker. */
export function useNumberPicker(
  route: 'InvoiceControlOverviewScreen' | 'PrepaidTopUpScreen',
  msisdn: string | undefined,
  filter?: SubscriptionFilter,
) {
  const navigation = useAppNavigation();
  const { showPicker } = useSubscriptionSelectionScreenDelegate(
    // `popTo` replaces the screen by the picker, and the picker by the screen.
    (choice) => navigation.popTo('SelectionSubscriptionScreen', choice),
    (picked) => navigation.popTo(route, { msisdn: picked }),
    filter,
  );
  const askForNumber = useEffectEvent(showPicker);
  useEffect(() => {
    if (!msisdn) askForNumber();
  }, [msisdn]);
}
