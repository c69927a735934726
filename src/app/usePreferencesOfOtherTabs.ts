import { useEffect } from 'react';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { PreferenceKey } from '@/core/preferences/schema';
import { onChangeInOtherTab } from '@/platform/otherTabs';

/** Lists and records that every tab of the browser adds to, such as the cart, and what was dismissed for good. */
const shared: readonly PreferenceKey[] = [
  'shoppingCartContent',
  'employerPayments',
  'startedPayments',
  'cardExpiryTimes',
  'trustedNetworksList',
  'untrustedNetworkList',
  'unsentSettings',
  'pendingContactInfo',
  'recentlyOrderedInventoryIds',
  'addedUsersForSubscriptionSelection',
  'dismissedNuvelIdGetStartedCard',
  'dismissedNoSubCardSecurityTab',
  'dismissedSecurityTabOnboarding',
  'dismissedSecurityTabAlert',
  'dismissedNewNuvelVpnFeature',
  'radirOduzQuizOnboardingShown',
  'glenvoOnboardingShown',
];

/** A tab that kept its own copy would write over what another one has added, and show again what was dismissed there. */
export function usePreferencesOfOtherTabs(): void {
  const preferences = usePreferencesService();
  useEffect(() => {
    const stops = shared.map((key) => onChangeInOtherTab(key, (text) => preferences.follow(key, text)));
    return () => {
      for (const stop of stops) stop();
    };
  }, [preferences]);
}
