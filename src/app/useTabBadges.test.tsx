import { act, renderHook, waitFor } from '@testing-library/react';
import { defaults } from '@/core/remote-config/defaults';
import { KvadraProvider, useKvadra } from '@/design-system/theme/KvadraProvider';
import { device } from '@/platform/device';
import { remoteConfigService } from '@/platform/remoteConfig';
import { type Answers, makeHouse } from '@/screens/shared/testing/makeHouse';
import { makeMobileInvoice } from '../../local/operator/people/build/invoice';
import { useTabBadges } from './useTabBadges';

afterEach(() => jest.restoreAllMocks());

const products = '/security-subscriptions/v1/products';
const status = '/ru-ruriv/v1/self-service/status';
const billsDue = (...daysLeft: number[]) => ({
  '/fixed-invoice/v1/transactions': [],
  '/invoices/v1/transactions': {
    creditMemos: [],
    vippsReceipts: [],
    invoices: daysLeft.map((days) => {
      const dueDate = new Date(Date.now() + days * 86_400_000);
      return makeMobileInvoice(String(days), { amount: 1, dueDate });
    }),
  },
});

const leakMonitoring = 78579;
const vpn = 78580;
const nuvel = (...offers: number[]) => [
  {
    productOfferId: 78570,
    subscriptionProduct: { publicName: '', pendingOrder: false },
    subscribedOffers: offers.map((productOfferId) => ({ productOfferId, publicName: '' })),
  },
];

async function start(answers: Answers, config: Partial<typeof defaults> = {}) {
  const house = await makeHouse(answers);
  await remoteConfigService.setDefaults({ ...defaults, ...config });
  const { result } = renderHook(() => ({ ...useTabBadges(), ...useKvadra().theme }), {
    wrapper: ({ children }) => (
      <KvadraProvider>
        <house.wrapper>{children}</house.wrapper>
      </KvadraProvider>
    ),
  });
  return { ...house, result };
}

test('overdue invoices are a dot; without a tab for them nobody asks', async () => {
  const { result } = await start(billsDue(-3, 0, 5));
  await waitFor(() => expect(result.current.invoiceTabBadge).toMatchObject({ content: '', overdueCount: 1 }));

  const { requests, result: calm } = await start(billsDue(-3), {
    featureFlagMoveInvoicesToBottomTab: 'false',
  });
  await waitFor(() => expect(requests).toContain(`GET ${products}`));
  expect(requests.filter((request) => request.includes('transactions'))).toEqual([]);
  expect(calm.current.invoiceTabBadge.content).toBeUndefined();
});

test('the cart counts what is ready to be ordered', async () => {
  const { preferences, result } = await start({});
  expect(result.current.shopTabBadge.content).toBeUndefined();
  act(() =>
    preferences.set('shoppingCartContent', [
      { type: 'new', status: 'complete' },
      { type: 'new', status: 'incomplete' },
      { type: 'new', status: 'incomplete' },
    ]),
  );
  expect(result.current.shopTabBadge.content).toBe(1);
});

test('unread breaches go before news of the VPN, which go once they are seen', async () => {
  const { answers, client, preferences, result } = await start({
    [products]: nuvel(leakMonitoring, vpn),
    [status]: { hasUnreadBreaches: true },
  });
  const { 'bg-interactive-primary': usual, 'bg-interactive-primary_critical': urgent } =
    result.current.colors;
  const security = () => [result.current.securityTabBadge, result.current.hasUnreadBreaches];
  await waitFor(() => expect(security()).toEqual([{ content: '', backgroundColor: urgent }, true]));

  answers[status] = { hasUnreadBreaches: false };
  await act(() => client.invalidateQueries());
  await waitFor(() => expect(security()).toEqual([{ content: undefined, backgroundColor: usual }, false]));
  act(() => device.set({ vpn: { installed: true } }));
  await waitFor(() => expect(security()).toEqual([{ content: '', backgroundColor: usual }, false]));
  act(() => preferences.set('dismissedNewNuvelVpnFeature', true));
  expect(result.current.securityTabBadge.content).toBeUndefined();
});

test('only a package with leak monitoring is asked for breaches', async () => {
  const { requests, result } = await start({ [products]: nuvel(vpn), [status]: { hasUnreadBreaches: true } });
  act(() => device.set({ vpn: { installed: true } }));
  await waitFor(() => expect(result.current.securityTabBadge.content).toBe(''));
  expect(result.current.hasUnreadBreaches).toBe(false);
  expect(requests).not.toContain(`GET ${status}`);
});
