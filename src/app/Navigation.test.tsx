import { CommonActions } from '@react-navigation/native';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { requiredACRValues$ } from '@/access/acrValues';
import { type AnalyticsService, TestAnalyticsService } from '@/core/locator/AnalyticsService';
import { isFirstPageDrawn$ } from '@/framework/navigation/isFirstPageDrawn';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { prefetchScreen } from '@/framework/navigation/RouteScreen';
import { getTrackingIdentifierForRoute } from '@/framework/navigation/tracking';
import type { AppParams } from '@/framework/navigation/types';
import { links } from '@/platform/links';
import { device } from '@/platform/simulated-phone/device';
import { startNavigation as start } from './testing/startNavigation';

// The first test draws whole pages for the first time, which takes long beside other tests.
jest.setTimeout(60_000);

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

test('each tab keeps its own stack', async () => {
  await start();
  fireEvent.click(await screen.findByRole('tab', { name: 'Security tab. 2 of 4.' }));
  navigate('Inbox');
  fireEvent.click(await screen.findByRole('tab', { name: 'Home. Personal tab. 1 of 4' }));
  expect(current()?.name).toBe('PersonalOverview');
  fireEvent.click(await screen.findByRole('tab', { name: 'Security tab. 2 of 4.' }));
  expect(current()?.name).toBe('Inbox');
  goBack();
  expect(current()?.name).toBe('SecurityScreen');
});

test('a payment is followed on other pages, also while the front page still waits for its answers', async () => {
  isFirstPageDrawn$.set(false);
  const request = jest.mocked(axios.request).mockReturnValue(new Promise(() => {}));
  const { preferences } = await start();
  preferences.set('payments', [
    { kind: 'top-up', id: '7', purchase: '', amount: 300, progress: 'open', startedAt: Date.now() },
  ]);
  navigate('SettingsScreen');
  const url = expect.stringContaining('/orders/7');
  await waitFor(() => expect(request).toHaveBeenCalledWith(expect.objectContaining({ url })));
});

test('covered pages take new colours too', async () => {
  await start();
  navigate('SettingsScreen');
  const title = await screen.findByText('App settings');
  const color = () => getComputedStyle(title).color;
  const before = color();
  navigate('Inbox');
  act(() => device.set({ colorScheme: 'dark' }));
  expect(color()).not.toBe(before);
  act(() => device.reset());
  expect(color()).toBe(before);
});

test('a screen that learns its variant after opening is tracked under its own name too, once', async () => {
  // Requests stay unanswered: on a busy machine, a failed one could tell the screen its variant before the test does.
  jest.mocked(axios.request).mockReturnValue(new Promise(() => {}));
  const visits: string[] = [];
  const service: AnalyticsService = TestAnalyticsService.prototype;
  const track = jest.spyOn(service, 'trackNavigation').mockImplementation((route) => {
    visits.push(getTrackingIdentifierForRoute(route));
  });
  await start();
  fireEvent.click(await screen.findByRole('tab', { name: 'Security tab. 2 of 4.' }));
  for (const screenTitle of ['A', 'B'])
    act(() => navigationRef.dispatch(CommonActions.setParams({ screenVariant: 'security', screenTitle })));
  expect(visits).toEqual(['personal_overview', 'unknown_screen', 'security_screen']);
  track.mockRestore();
});

test('a modal covers the tab bar, and what is pushed on it too, until a link leads to the front page', async () => {
  await start();
  navigate('UpsaleScreen');
  expect(screen.queryByRole('tab')).toBeNull();
  navigate('SettingsScreen');
  expect(screen.queryByRole('tab')).toBeNull();
  await follow('dozezizuvar://overview');
  expect(screen.getAllByRole('tab')).toHaveLength(4);
  goBack();
  expect(screen.queryByRole('tab')).toBeNull();
  goBack();
  goBack();
  expect(screen.getAllByRole('tab')).toHaveLength(4);
});

test('the order flow closes as a whole, from any of its screens, and by itself once nothing is to be chosen', async () => {
  const { preferences } = await start();
  const openOrder = () =>
    navigate('OrderSubscriptionStack', { screen: 'TransferPhoneNumberScreen', params: { productId: 1 } });
  navigate('SettingsScreen');
  openOrder();
  await waitFor(() => expect(current()?.name).toBe('SettingsScreen'));
  preferences.set('shoppingCartContent', [{ status: 'incomplete', newSubscriptionProductId: 1 }]);
  openOrder();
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
  await follow('dozezizuvar://shop/order-subscription#familie');
  expect(navigationRef.getCurrentOptions()).toMatchObject({ title: 'Choose subscription' });
  await follow('dozezizuvar://SettingsScreen');
  // The other tab draws its stack first.
  await waitFor(() => expect(current()?.name).toBe('ContentNotFoundScreen'));
});

test('after a start by a link to no page of the shop, invoices open above the front page', async () => {
  window.history.replaceState(null, '', '/shop/gammel-kampanje');
  // To load all screens may take a busy machine longer than the search below lasts.
  await prefetchScreen('ContentNotFoundScreen');
  await start();
  fireEvent.click(await screen.findByRole('link', { name: 'Invoices' }));
  await waitFor(() => expect(current()?.name).toBe('InvoiceOverviewScreen'));
  goBack();
  expect(current()?.name).toBe('PersonalOverview');
});

test('after a start by a link, the front page reads nothing until the user goes there', async () => {
  const request = jest.mocked(axios.request).mockClear();
  const frontPageReads = () => request.mock.calls.filter(([{ url }]) => url?.includes('/pendingOrders'));
  window.history.replaceState(null, '', '/invoice/9/details');
  await Promise.all([prefetchScreen('PersonalOverview'), prefetchScreen('MobileInvoiceDetails')]);
  await start();
  expect(current()?.name).toBe('MobileInvoiceDetails');
  expect(frontPageReads()).toEqual([]);
  goBack();
  await waitFor(() => expect(frontPageReads()).not.toEqual([]));
});

test('the page’s address is that of the link, wherever the user was', async () => {
  await start();
  for (const path of [
    'invoice/9/details',
    'shop/invoice/8/details',
    'shop/mine-tilbud',
    'invoice/7/details',
  ]) {
    await follow(`dozezizuvar://${path}`);
    await waitFor(() => expect(location.pathname).toBe(`/${path}`));
  }
});

test('a code that comes by link stays out of the page’s address', async () => {
  const path = 'verify-contact-info?context=email&updatedItem=a+b@c.example&prefilledCode=123456';
  await start();
  await follow(`dozezizuvar://${path}`);
  const isHidden = () => {
    expect(current()).toMatchObject({
      name: 'ValidateCustomerInfoScreen',
      params: { updatedItem: 'a+b@c.example', prefilledCode: '123456' },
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
  const { setIsHidden } = await start();
  const params: AppParams['UsageEventsScreen'] = { msisdn: '4799', trafficType: 'TALK', areaZone: 'ROAMING' };
  navigate('UsageEventsScreen', params);
  await waitFor(() => expect(location.pathname).toBe('/MainStack/UsageEventsScreen'));
  expect(location.search).not.toContain('4799');
  setIsHidden(true);
  expect(navigationRef.isReady()).toBe(false);
  setIsHidden(false);
  await waitFor(() => expect(current()).toMatchObject({ name: 'UsageEventsScreen', params }));

  cleanup();
  await start();
  expect(current()).toMatchObject({ name: 'UsageEventsScreen', params });
  goBack();
  expect(current()?.name).toBe('PersonalOverview');
});
