import { act, renderHook, waitFor } from '@testing-library/react';
import { millisecondsInDay } from 'date-fns/constants';
import { useEndFormerVpnLogin } from '@/access/vpn/useEndFormerVpnLogin';
import { useSyncNetworkLists } from '@/access/vpn/useSyncNetworkLists';
import { useUntrustedNetworks } from '@/access/vpn/useUntrustedNetworks';
import { getGetSubscribedSubscriptionsQueryKey } from '@/api-client';
import type { VpnProduct } from '@/core/locator/VpnService';
import { secondsNow } from '@/platform/clock';
import { nativeVpnModule as native } from '@/platform/nativeVpn';
import { device } from '@/platform/simulated-phone/device';
import { makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer } from '@/screens/shared/testing/serveAnswers';
import { useInitVpnProduct } from './useInitVpnProduct';

const vpn = 78580;
const securityProducts = 'GET /security-subscriptions/v1/products';
const mobileSubscriptions = 'GET /mobile-subscription/v1/';
const consumer = (pendingOrder?: boolean) => [
  {
    productOfferId: 78570,
    subscriptionProduct: { pendingOrder },
    subscribedOffers: [{ productOfferId: vpn }],
  },
];
const business = [{ roles: [], childProducts: [{ productId: '1' }, { productId: '54694' }] }, { roles: [] }];
const fails = undefined;

type Product = VpnProduct | undefined;
test.each<[string, Product, unknown, unknown, Product]>([
  ['a new consumer VPN', undefined, consumer(false), [], 'nuvel'],
  ['both', undefined, consumer(false), business, 'nuvel'],
  ['both, after the business one alone', 'radirOduz', consumer(false), business, 'nuvel'],
  ['a business product beside the consumer VPN', 'nuvel', consumer(false), business, 'nuvel'],
  ['only the business product', undefined, [], business, 'radirOduz'],
  ['the consumer VPN cancelled', 'nuvel', [], business, 'radirOduz'],
  ['an order that is not delivered', undefined, consumer(true), [], undefined],
  ['a package without a word on its delivery', undefined, consumer(), [], 'nuvel'],
  ['no product any more', 'nuvel', [], [], undefined],
  ['a failed read of consumer products', 'nuvel', fails, business, 'nuvel'],
  ['a failed read of subscriptions', 'radirOduz', [], fails, 'radirOduz'],
  ['two failed reads', 'nuvel', fails, fails, 'nuvel'],
  ['a failed read beside a known consumer VPN', 'radirOduz', consumer(false), fails, 'nuvel'],
])('%s', async (_, before, products, subscriptions, after) => {
  const app = makeTestApp({
    ...(products !== fails && { [securityProducts]: products }),
    ...(subscriptions !== fails && { [mobileSubscriptions]: subscriptions }),
  });
  app.preferences.set('nuvelWiFi', before);
  app.vpn.setNuvelProduct(before);
  setDevice({ vpn: { loggedIn: true } });
  const setProduct = jest.spyOn(app.vpn, 'setNuvelProduct');
  renderHook(() => useInitVpnProduct(vpn), { wrapper: app.wrapper });
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  await waitFor(() => expect(app.preferences.get('nuvelWiFi')).toBe(after));
  expect(setProduct.mock.calls).toEqual(before === after ? [] : [[after]]);
  // A login at the provider is valid for one product only.
  await waitFor(() => expect(device.get().vpn.loggedIn).toBe(!before || before === after));
});

test('the VPN of an ordered package stays chosen until the package should have been delivered', async () => {
  const app = makeTestApp({ [securityProducts]: consumer(true), [mobileSubscriptions]: business });
  app.preferences.set('nuvelWiFi', 'nuvel');
  const order = (expiryTime: number) =>
    app.preferences.set('recentlyOrderedInventoryIds', { 78565: { orderStatus: 'SUCCESS', expiryTime } });
  order(secondsNow() + 60);
  renderHook(() => useInitVpnProduct(vpn), { wrapper: app.wrapper });
  await waitFor(() => expect(app.requests).toHaveLength(2));
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  expect(app.preferences.get('nuvelWiFi')).toBe('nuvel');
  act(() => order(0));
  await waitFor(() => expect(app.preferences.get('nuvelWiFi')).toBe('radirOduz'));
});

test('the VPN of a package that was still on its way at an earlier visit stays chosen until the next answer', async () => {
  const app = makeTestApp({ [securityProducts]: neverAnswer, [mobileSubscriptions]: business });
  const yesterday = { updatedAt: Date.now() - millisecondsInDay };
  app.client.setQueryData(getGetSubscribedSubscriptionsQueryKey(), consumer(true), yesterday);
  app.preferences.set('nuvelWiFi', 'nuvel');
  renderHook(() => useInitVpnProduct(vpn), { wrapper: app.wrapper });
  await waitFor(() => expect(app.client.isFetching()).toBe(1));
  expect(app.preferences.get('nuvelWiFi')).toBe('nuvel');
});

test('while nobody is logged in it reads nothing', async () => {
  const app = makeTestApp();
  app.preferences.set('nuvelWiFi', 'nuvel');
  renderHook(() => useInitVpnProduct(undefined), { wrapper: app.wrapper });
  expect([app.requests, app.preferences.get('nuvelWiFi')]).toEqual([[], 'nuvel']);
});

test('the VPN login ends when another customer logs in, also after a failure', async () => {
  localStorage.clear();
  const app = makeTestApp();
  const logIn = async (customer: string | undefined) => {
    const { unmount } = renderHook(() => useEndFormerVpnLogin(customer), { wrapper: app.wrapper });
    await new Promise((resolve) => setTimeout(resolve));
    unmount();
    return device.get().vpn.loggedIn;
  };
  setDevice({ vpn: { loggedIn: true } });
  expect([await logIn('kari'), await logIn(undefined), await logIn('kari')]).toEqual([true, true, true]);
  setDevice({ vpn: { failing: ['logout'] } });
  expect(await logIn('ola')).toBe(true);
  setDevice({ vpn: { failing: [] } });
  expect(await logIn('ola')).toBe(false);
  expect(JSON.stringify(localStorage)).not.toContain('ola');
});

test('networks that come with the customer’s settings get automatic VPN, before and after the VPN is set up', async () => {
  const app = makeTestApp();
  const configure = jest.spyOn(native, 'configureWithHostBaseURL');
  const update = jest.spyOn(native, 'updateNetworkList');
  const { result } = renderHook(
    () => {
      useSyncNetworkLists();
      return useUntrustedNetworks();
    },
    { wrapper: app.wrapper },
  );
  const settingsArrive = (untrusted: string[]) =>
    act(() =>
      app.preferences.syncCustomerSettings([
        { key: 'untrustedNetworkList', value: JSON.stringify(untrusted) },
        { key: 'trustedNetworksList', value: '["Home"]' },
      ]),
    );
  settingsArrive(['Cafe']);
  app.vpn.setNuvelProduct('nuvel');
  expect(configure.mock.lastCall?.slice(-2)).toEqual([['Cafe'], ['Home']]);
  expect(update).not.toHaveBeenCalled();

  settingsArrive(['Cafe', 'Hotel']);
  expect(update.mock.calls).toEqual([[['Cafe', 'Hotel'], ['Home']]]);
  // The VPN switch updates the native side itself.
  await app.vpn.updateNetworkList(['Cafe', 'Hotel', 'Home'], []);
  act(() => result.current[0]('Home'));
  expect(app.preferences.get('untrustedNetworkList')).toEqual(['Home', 'Cafe', 'Hotel']);
  expect(update).toHaveBeenCalledTimes(2);
});
