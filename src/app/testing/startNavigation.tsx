import { QueryClientProvider } from '@tanstack/react-query';
import { cleanup, configure, render, waitFor } from '@testing-library/react';
import axios, { AxiosError } from 'axios';
import { requiredACRValues$ } from '@/access/acrValues';
import { generateScopesString } from '@/access/scopes';
import { queryClient } from '@/core/cache/queryClient';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import type { AuthRecord } from '@/core/preferences/schema';
import { defaults } from '@/core/remote-config/defaults';
import { currentLanguage$ } from '@/core/texts/getString';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { remoteConfigService } from '@/platform/remoteConfig';
import { Navigation } from '../Navigation';

// Whole screens are drawn, which takes a busy machine a while.
configure({ asyncUtilTimeout: 5000 });

beforeAll(() => remoteConfigService.setDefaults(defaults));
beforeEach(() => {
  // Else they would go to whatever web server runs on this machine.
  jest.spyOn(axios, 'request').mockRejectedValue(new AxiosError('Network Error', AxiosError.ERR_NETWORK));
  globalThis.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'));
  currentLanguage$.set('en');
  requiredACRValues$.set([]);
  window.history?.replaceState(null, '', '/');
});
afterEach(async () => {
  await cleanup();
  // A cached failure would tell the next test's screen at once what it should learn later.
  queryClient.clear();
});

/** The whole navigation, with nobody to answer its requests. */
export async function startNavigation({ isLoggedIn = true } = {}) {
  const locator = new TestServiceLocator();
  const preferences = locator.getPreferencesService();
  if (isLoggedIn) {
    preferences.set('auth', { idToken: '', accessToken: '', config: {} } as AuthRecord);
    preferences.set('authScopesInfo', { timestamp: '', appVersion: '', scopes: generateScopesString() });
  }
  const draw = (isHidden = false) => (
    <QueryClientProvider client={queryClient}>
      <ServiceLocatorContext value={locator}>
        <KvadraProvider>
          <Navigation isHidden={isHidden} />
        </KvadraProvider>
      </ServiceLocatorContext>
    </QueryClientProvider>
  );
  const { rerender } = await render(draw());
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  return { preferences, setIsHidden: (isHidden: boolean) => rerender(draw(isHidden)) };
}
