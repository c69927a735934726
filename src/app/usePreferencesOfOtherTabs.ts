import { useEffect } from 'react';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { PreferenceKey } from '@/core/preferences/schema';
import { onChangeInOtherTab } from '@/platform/otherTabs';

/** Lists and records that every tab of the browser adds to, such as the cart. */
const shared: readonly PreferenceKey[] = [
  'shoppingCartContent',
  'cardExpiryTimes',
  'trustedNetworksList',
  'untrustedNetworkList',
  'unsentSettings',
];

/** A tab that kept its own copy of these would write over what another one has added. */
export function usePreferencesOfOtherTabs(): void {
  const preferences = usePreferencesService();
  useEffect(() => {
    const stops = shared.map((key) => onChangeInOtherTab(key, (text) => preferences.follow(key, text)));
    return () => {
      for (const stop of stops) stop();
    };
  }, [preferences]);
}
