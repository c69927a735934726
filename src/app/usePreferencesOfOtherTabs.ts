import { useEffect } from 'react';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { keysOfAllTabs } from '@/core/preferences/schema';
import { onChangeInOtherTab } from '@/platform/otherTabs';

/** A tab that kept its own copy would write over what another one has added, and show again what was dismissed there. */
export function usePreferencesOfOtherTabs(): void {
  const preferences = usePreferencesService();
  useEffect(() => {
    const stops = keysOfAllTabs.map((key) =>
      onChangeInOtherTab(key, (text) => preferences.follow(key, text)),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, [preferences]);
}
