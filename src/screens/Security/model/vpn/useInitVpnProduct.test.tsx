import { act, renderHook, waitFor } from '@testing-library/react';
import type { VpnProduct } from '@/core/locator/VpnService';
import { secondsNow } from '@/platform/clock';
import { device } from '@/platform/device';
import { nativeVpnModule as native } from '@/platform/nativeVpn';
import { makeHouse } from '@/screens/shared/testing/makeHouse';
import { useEndFormerVpnLogin } from './useEndFormerVpnLogin';
import { useInitVpnProduct } from './useInitVpnProduct';
import { useSyncNetworkLists } from './useSyncNetworkLists';
import { useUntrustedNetworks } from './useUntrustedNetworks';

afterEach(() => jest.restoreAllMocks());

const vpn = 78580;
const securityProducts = '/security-subscriptions/v1/products';
const mobileSubscriptions = '/mobile-subscription/v1/';
const consumer = (pendingOrder?: boolean) => [
  {
    productOfferId: 78570,
    subscriptionProduct: { pendingOrder },
    subscribedOffers: [{ productOfferId: vpn }],
  },
];
const business = [{ childProducts: [{ productId: '1' }, { productId: '54694' }] }, {}];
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
  ['an order of which delivery isn’t told', undefined, consumer(), [], undefined],
  ['nothing any more', 'nuvel', [], [], undefined],
  ['a failed read of consumer products', 'nuvel', fails, business, 'nuvel'],
  ['a failed read of subscriptions', 'radirOduz', [], fails, 'radirOduz'],
  ['two failed reads', 'nuvel', fails, fails, 'nuvel'],
  ['a failed read beside what is held for certain', 'radirOduz', consumer(false), fails, 'nuvel'],
])('%s', async (_, before, products, subscriptions, after) => {
  const house = await makeHouse({
    ...(products !== fails && { [securityProducts]: products }),
    ...(subscriptions !== fails && { [mobileSubscriptions]: subscriptions }),
  });
  house.preferences.set('nuvelWiFi', before);
  house.vpn.setNuvelProduct(before);
  device.set({ vpn: { loggedIn: true } });
  const setProduct = jest.spyOn(house.vpn, 'setNuvelProduct');
  renderHook(() => useInitVpnProduct(vpn), { wrapper: house.wrapper });
  await waitFor(() => expect(house.client.isFetching()).toBe(0));
  await waitFor(() => expect(house.preferences.get('nuvelWiFi')).toBe(after));
  expect(setProduct.mock.calls).toEqual(before === after ? [] : [[after]]);
  // The login at the provider holds for one product only.
  await waitFor(() => expect(device.get().vpn.loggedIn).toBe(!before || before === after));
});

test('what an order has chosen holds until the package must be there', async () => {
  const house = await makeHouse({ [securityProducts]: consumer(true), [mobileSubscriptions]: business });
  house.preferences.set('nuvelWiFi', 'nuvel');
  const order = (expiryTime: number) =>
    house.preferences.set('recentlyOrderedInventoryIds', { 78565: { orderStatus: 'SUCCESS', expiryTime } });
  order(secondsNow() + 60);
  renderHook(() => useInitVpnProduct(vpn), { wrapper: house.wrapper });
  await waitFor(() => expect(house.requests).toHaveLength(2));
  await waitFor(() => expect(house.client.isFetching()).toBe(0));
  expect(house.preferences.get('nuvelWiFi')).toBe('nuvel');
  act(() => order(0));
  await waitFor(() => expect(house.preferences.get('nuvelWiFi')).toBe('radirOduz'));
});

test('while nobody is logged in it asks for nothing', async () => {
  const house = await makeHouse();
  house.preferences.set('nuvelWiFi', 'nuvel');
  renderHook(() => useInitVpnProduct(undefined), { wrapper: house.wrapper });
  expect([house.requests, house.preferences.get('nuvelWiFi')]).toEqual([[], 'nuvel']);
});

test('the VPN login ends when another customer logs in, also after a failure', async () => {
  localStorage.clear();
  const house = await makeHouse();
  const logIn = async (customer: string | undefined) => {
    const { unmount } = renderHook(() => useEndFormerVpnLogin(customer), { wrapper: house.wrapper });
    await new Promise((resolve) => setTimeout(resolve));
    unmount();
    return device.get().vpn.loggedIn;
  };
  device.set({ vpn: { loggedIn: true } });
  expect([await logIn('kari'), await logIn(undefined), await logIn('kari')]).toEqual([true, true, true]);
  device.set({ vpn: { failing: ['logout'] } });
  expect(await logIn('ola')).toBe(true);
  device.set({ vpn: { failing: [] } });
  expect(await logIn('ola')).toBe(false);
  expect(JSON.stringify(localStorage)).not.toContain('ola');
});

test('networks that come with the customer’s settings get automatic VPN, before and after the VPN is set up', async () => {
  const house = await makeHouse();
  const configure = jest.spyOn(native, 'configureWithHostBaseURL');
  const update = jest.spyOn(native, 'updateNetworkList');
  const { result } = renderHook(
    () => {
      useSyncNetworkLists();
      return useUntrustedNetworks();
    },
    { wrapper: house.wrapper },
  );
  const settingsArrive = (untrusted: string[]) =>
    act(() =>
      house.preferences.syncCustomerSettings([
        { key: 'untrustedNetworkList', value: JSON.stringify(untrusted) },
        { key: 'trustedNetworksList', value: '["Home"]' },
      ]),
    );
  settingsArrive(['Cafe']);
  house.vpn.setNuvelProduct('nuvel');
  expect(configure.mock.lastCall?.slice(-2)).toEqual([['Cafe'], ['Home']]);
  expect(update).not.toHaveBeenCalled();

  settingsArrive(['Cafe', 'Hotel']);
  expect(update.mock.calls).toEqual([[['Cafe', 'Hotel'], ['Home']]]);
  // The VPN switch tells the native side itself.
  await house.vpn.updateNetworkList(['Cafe', 'Hotel', 'Home'], []);
  act(() => result.current[0]('Home'));
  expect(house.preferences.get('untrustedNetworkList')).toEqual(['Home', 'Cafe', 'Hotel']);
  expect(update).toHaveBeenCalledTimes(2);
});
