import { act, renderHook, waitFor } from '@testing-library/react';
import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { defaults } from '@/core/remote-config/defaults';
import { secondsNow } from '@/platform/clock';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeTestApp, setRemoteConfig } from '@/screens/shared/testing/makeTestApp';
import { isGlenvoSubscription, useHasGlenvo, useShowGlenvoFloatingComponent } from './glenvo';
import {
  getNuvelProductIconById,
  getOrderedNuvelProduct,
  type NuvelChildType,
  validNuvelChildProduct,
} from './nuvelProducts';
import { useHasNuvelOrRadirOduz } from './useHasNuvelOrRadirOduz';

const full = 78570;
const basis = 78565;
const product = (productOfferId: number, pendingOrder?: boolean): SecuritySubscription => ({
  productOfferId,
  subscriptionProduct: { publicName: '', pendingOrder },
});

test.each([
  [[product(78557), product(basis), product(full)], 1],
  [[product(full, true), product(basis, false)], 1],
  [[product(full, true)], -1],
  [undefined, -1],
])('the delivered package among %j is number %i', (products, index) => {
  expect(getOrderedNuvelProduct(products)).toBe(products?.[index]);
});

test.each([
  [full, undefined, 'NUVELIcon'],
  [full, 78579, 'NUVELLukamoIcon'],
  [full, 78581, 'NUVELLukamoIcon'],
  [full, 78585, 'NUVELDossmarIcon'],
  [full, 78580, 'NUVELVPNIcon'],
  [full, 78578, 'NUVELZovoreruvavuroruvIcon'],
  [full, 1, 'NUVELIcon'],
  [basis, undefined, 'NUVELBasisIcon'],
  [basis, 78585, 'NUVELBasisLukamoIcon'],
  [basis, 78580, 'NUVELBasisWiFiIcon'],
  [basis, 78578, 'NUVELBasisZovoreruvavuroruvIcon'],
  [78557, 78580, 'ZovoreruvavuroruvIndividIcon'],
  [78558, undefined, 'ZovoreruvavuroruvHusstandIcon'],
  [undefined, undefined, 'NUVELIcon'],
])('offer %s with child %s shows %s', (offer, child, icon) => {
  expect(getNuvelProductIconById(offer, child)).toBe(icon);
});

const offers = [78579, 78580, 78581].map((productOfferId) => ({ productOfferId, publicName: '' }));
test.each<[string, NuvelChildType, number | undefined]>([
  [defaults.nuvelChildProductsByType, 'LUKAMO', 78579],
  [defaults.nuvelChildProductsByType, 'VPN', 78580],
  [defaults.nuvelChildProductsByType, 'DOSSMAR', undefined],
  [' {"VPN":[78581]} ', 'VPN', 78581],
  ['{"VPN":null}', 'VPN', undefined],
  ['{"VPN":[78581],}', 'VPN', 78580],
  ['null', 'VPN', 78580],
])('by %s the %s is offer %s', async (nuvelChildProductsByType, type, id) => {
  setRemoteConfig({ nuvelChildProductsByType });
  expect(validNuvelChildProduct(offers, type)?.productOfferId).toBe(id);
  expect(validNuvelChildProduct(undefined, type)).toBeUndefined();
});

test.each([
  [55400, true],
  ['55400', true],
  [5540, false],
  [undefined, false],
])('subscription %j brings Glenvo: %s', (id, brings) => expect(isGlenvoSubscription(id)).toBe(brings));

const status = 'GET /security-subscriptions/v1/status';
const [consumerRead, businessRead] = [
  'GET /security-subscriptions/v1/products',
  'GET /mobile-subscription/v1/',
];

test.each([
  [undefined, 78580, [consumerRead, businessRead]],
  [undefined, undefined, [businessRead]],
  ['nuvel', 78580, [consumerRead]],
  ['nuvel', undefined, []],
  ['radirOduz', 78580, [businessRead]],
] as const)('for %s with VPN offer %s it reads %j; a failure gives none', async (kind, offer, reads) => {
  const app = makeTestApp();
  const read = () => {
    const held = useHasNuvelOrRadirOduz(kind, offer);
    return { ...held, state: checkNone(held.answers).state };
  };
  const { result } = renderHook(read, { wrapper: app.wrapper });
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  expect(app.requests).toEqual(reads);
  // A list that isn't read stays unknown.
  await waitFor(() => expect(result.current.isLoading).toBe(reads.length < 2));
  expect(result.current).toMatchObject({
    hasConsumerNuvel: false,
    hasRadirOduz: false,
    state: reads.length ? 'unread' : 'reading',
    nuvelIsOrdered: false,
  });
  for (const [id, expiryTime, isOrdered] of [
    [full, secondsNow(), false],
    [full, secondsNow() + 60, true],
    [basis, secondsNow() + 60, true],
    [78557, secondsNow() + 60, false],
  ] as const) {
    act(() =>
      app.preferences.set('recentlyOrderedInventoryIds', { [id]: { orderStatus: 'SUCCESS', expiryTime } }),
    );
    expect(result.current.nuvelIsOrdered).toBe(isOrdered);
  }
});

test.each([
  ['a customer with it', { securitySubscriptionType: 'GLENVO' }, {}, [true, true, true]],
  ['another customer', {}, {}, [false, false, false]],
  ['a failed read', undefined, {}, [false, false, false]],
  [
    'no badge for internet',
    { securitySubscriptionType: 'GLENVO' },
    { featureFlagShowGlenvoFloatingComponentInternet: 'false' },
    [true, true, false],
  ],
  [
    'the feature off',
    { securitySubscriptionType: 'GLENVO' },
    { featureFlagShowGlenvo: 'false' },
    [false, false, false],
  ],
])('Glenvo for %s', async (_, answer, flags, shown) => {
  const app = makeTestApp(answer && { [status]: answer });
  setRemoteConfig(flags);
  const read = () => ({ ...useHasGlenvo(), ...useShowGlenvoFloatingComponent(55400) });
  const { result } = renderHook(read, { wrapper: app.wrapper });
  await waitFor(() => expect(result.current.isPending).toBe(false));
  const { hasGlenvo, showMobileOverlay, showInternetOverlay } = result.current;
  expect([hasGlenvo, showMobileOverlay, showInternetOverlay]).toEqual(shown);
  await act(() => result.current.refetch());
  expect(app.requests).toHaveLength('featureFlagShowGlenvo' in flags ? 0 : 2);
});
