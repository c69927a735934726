import { CommonActions } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { requiredACRValues$ } from '@/access/acrValues';
import { generateScopesString } from '@/access/scopes';
import { queryClient } from '@/core/cache/queryClient';
import { type AnalyticsService, TestAnalyticsService } from '@/core/locator/AnalyticsService';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import type { AuthRecord } from '@/core/preferences/schema';
import { defaults } from '@/core/remote-config/defaults';
import { currentLanguage$ } from '@/core/texts/getString';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { routeNames } from '@/framework/navigation/routes';
import { getTrackingIdentifierForRoute } from '@/framework/navigation/tracking';
import type { AppParams } from '@/framework/navigation/types';
import { crashReporter } from '@/platform/crashReporter';
import { links } from '@/platform/links';
import { remoteConfigService } from '@/platform/remoteConfig';
import { Navigation } from './Navigation';

beforeAll(() => remoteConfigService.setDefaults(defaults));
beforeEach(() => {
  currentLanguage$.set('en');
  requiredACRValues$.set([]);
  window.history.replaceState(null, '', '/');
});
afterEach(cleanup);

async function start({ isLoggedIn = true } = {}) {
  const locator = new TestServiceLocator();
  const preferences = locator.getPreferencesService();
  if (isLoggedIn) {
    preferences.set('auth', { idToken: '', accessToken: '' } as AuthRecord);
    preferences.set('authScopesInfo', { timestamp: '', appVersion: '', scopes: generateScopesString() });
  }
  const draw = (isAway = false) => (
    <QueryClientProvider client={queryClient}>
      <ServiceLocatorContext value={locator}>
        <KvadraProvider>
          <Navigation isAway={isAway} />
        </KvadraProvider>
      </ServiceLocatorContext>
    </QueryClientProvider>
  );
  const { rerender } = render(draw());
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  return { preferences, setIsAway: (isAway: boolean) => rerender(draw(isAway)) };
}

type Navigate = (name: string, params?: object) => void;
const navigate: Navigate = (...args) => act(() => (navigationRef.navigate as Navigate)(...args));
const goBack = () => act(() => navigationRef.goBack());
const current = () => navigationRef.getCurrentRoute();

async function follow(link: string) {
  await act(async () => {
    await links.open(link);
    await new Promise((resolve) => setTimeout(resolve, 10));
  });
}

test('every route opens without parameters and with nonsense', async () => {
  const report = jest.spyOn(crashReporter, 'captureException');
  await start();
  const nonsense = { msisdn: { a: 1 }, productId: 'x', invoiceId: null, screen: 'None', params: 7 };
  const open = routeNames.flatMap((name) => [{ name }, { name, params: nonsense }]);
  for (let at = 0; at < open.length; at += 26) {
    await act(async () => {
      navigationRef.resetRoot({
        routes: [{ name: 'MainStack', state: { routes: open.slice(at, at + 26) } }],
      });
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
  }
  // No service answers here, and one screen notes at once that it was seen.
  const expected = ['Error: content-not-found', 'Error: Failed to update customer setting'];
  const failures = report.mock.calls.filter(([error]) => !expected.includes(String(error)));
  expect(failures).toEqual([]);
}, 60_000);

test('each tab keeps its own stack', async () => {
  await start();
  fireEvent.click(screen.getByRole('tab', { name: 'Security tab. 2 of 4.' }));
  navigate('Inbox');
  fireEvent.click(screen.getByRole('tab', { name: 'Home. Personal tab. 1 of 4' }));
  expect(current()?.name).toBe('PersonalOverview');
  fireEvent.click(screen.getByRole('tab', { name: 'Security tab. 2 of 4.' }));
  expect(current()?.name).toBe('Inbox');
  goBack();
  expect(current()?.name).toBe('SecurityScreen');
});

test('a screen that learns its variant after opening is tracked under its own name too, once', async () => {
  const visits: string[] = [];
  const service: AnalyticsService = TestAnalyticsService.prototype;
  const track = jest.spyOn(service, 'trackNavigation').mockImplementation((route) => {
    visits.push(getTrackingIdentifierForRoute(route));
  });
  await start();
  fireEvent.click(screen.getByRole('tab', { name: 'Security tab. 2 of 4.' }));
  for (const screenTitle of ['A', 'B'])
    act(() => navigationRef.dispatch(CommonActions.setParams({ screenVariant: 'security', screenTitle })));
  expect(visits).toEqual(['personal_overview', 'unknown_screen', 'security_screen']);
  track.mockRestore();
});

test('a modal covers the tab bar, and what is pushed on it too', async () => {
  await start();
  navigate('UpsaleScreen');
  expect(screen.queryByRole('tab')).toBeNull();
  navigate('SettingsScreen');
  expect(screen.queryByRole('tab')).toBeNull();
  goBack();
  goBack();
  expect(screen.getAllByRole('tab')).toHaveLength(4);
});

test('the order flow closes as a whole, from any of its screens', async () => {
  await start();
  navigate('SettingsScreen');
  navigate('OrderSubscriptionStack', { screen: 'TransferPhoneNumberScreen', params: { productId: 1 } });
  navigate('UserSelectionScreen');
  navigate('SimTypeSelectionScreen');
  const buttons = await screen.findAllByRole('button', { name: 'Cancel' });
  fireEvent.click(buttons.at(-1) as HTMLElement);
  expect(current()?.name).toBe('SettingsScreen');
});

test('links open screens, above the first one of their tab', async () => {
  await start();
  await follow('dozezizuvar://shop/invoice/9/details?paymentSuccess=false');
  expect(current()).toMatchObject({ name: 'MobileInvoiceDetails', params: { invoiceId: '9' } });
  goBack();
  expect(current()?.name).toBe('Shop');
  await follow('dozezizuvar://SettingsScreen');
  expect(current()?.name).toBe('ContentNotFoundScreen');
});

test('the page’s address is that of the link, wherever the user was', async () => {
  await start();
  for (const path of [
    'invoice/9/details',
    'shop/invoice/8/details',
    'shop/order-subscription',
    'invoice/7/details',
  ]) {
    await follow(`dozezizuvar://${path}`);
    await waitFor(() => expect(location.pathname).toBe(`/${path}`));
  }
});

test('a code that comes by link stays out of the page’s address', async () => {
  const path = 'verify-contact-info?context=email&updatedItem=a@b.no&prefilledCode=123456';
  await start();
  await follow(`dozezizuvar://${path}`);
  const isHidden = () => {
    expect(current()).toMatchObject({
      name: 'ValidateCustomerInfoScreen',
      params: { prefilledCode: '123456' },
    });
    expect(location.href).toMatch(/ValidateCustomerInfoScreen\?at=[\w-]+$/);
  };
  await waitFor(isHidden);
  cleanup();
  window.history.replaceState(null, '', `/${path}`);
  await start();
  await waitFor(isHidden);
});

test('no link is followed while a step-up is pending, and few while logged out', async () => {
  const { preferences } = await start();
  act(() => requiredACRValues$.set(['level 3']));
  await follow('dozezizuvar://inbox');
  expect(current()?.name).toBe('PersonalOverview');
  act(() => {
    requiredACRValues$.set([]);
    preferences.set('auth', undefined);
  });
  await waitFor(() => expect(current()?.name).toBe('Intro'));
  await follow('dozezizuvar://inbox');
  expect(current()?.name).toBe('Intro');
  await follow('dozezizuvar://testconfig/abc');
  expect(current()).toMatchObject({ name: 'TestConfigInstallScreen', params: { payload: 'abc' } });
});

test('texts drawn anew and a reload of the page both lead back to the screen that was open', async () => {
  const { setIsAway } = await start();
  const params: AppParams['UsageEventsScreen'] = { msisdn: '4799', trafficType: 'TALK', areaZone: 'ROAMING' };
  navigate('UsageEventsScreen', params);
  await waitFor(() => expect(location.pathname).toBe('/MainStack/UsageEventsScreen'));
  expect(location.search).not.toContain('4799');
  setIsAway(true);
  expect(navigationRef.isReady()).toBe(false);
  setIsAway(false);
  await waitFor(() => expect(current()).toMatchObject({ name: 'UsageEventsScreen', params }));

  cleanup();
  await start();
  expect(current()).toMatchObject({ name: 'UsageEventsScreen', params });
  goBack();
  expect(current()?.name).toBe('PersonalOverview');
});
