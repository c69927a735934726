import { useEffect, useState } from 'react';
import { useAuthService, usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import type { ScreenSection } from '@/framework/content/types';
import type { AppNavigationProp } from '@/framework/navigation/types';
import type { RefreshStatus } from '@/screens/developer/model/makeDeveloperSection';

type Maker = typeof import('@/screens/developer/model/makeDeveloperSection');

/** The internal tools, whose code customers never fetch. */
export function useDeveloperSection(navigation: Pick<AppNavigationProp, 'push'>): ScreenSection[] {
  const [isDeveloper] = usePreference('_devMode');
  const [hasOnlyFlags] = usePreference('_featureFlagOnlyDevMode');
  const preferences = usePreferencesService();
  const authService = useAuthService();
  const [refreshStatus, setRefreshStatus] = useState<RefreshStatus>('Idle');
  const [maker, setMaker] = useState<Maker>();
  const isShown = isDeveloper || hasOnlyFlags;
  useEffect(() => {
    if (isShown)
      import('@/screens/developer/model/makeDeveloperSection').then(setMaker, (error) =>
        console.warn('The internal tools could not be fetched:', error),
      );
  }, [isShown]);
  if (!isShown || !maker) return [];
  const tools = { navigation, preferences, authService, refreshStatus, setRefreshStatus };
  return [maker.makeDeveloperSection(tools, !isDeveloper)];
}
