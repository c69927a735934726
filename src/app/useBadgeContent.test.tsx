import { act, renderHook, waitFor } from '@testing-library/react';
import { millisecondsInDay, millisecondsInMinute } from 'date-fns/constants';
import type { defaults } from '@/core/remote-config/defaults';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeTestApp, setDevice, setRemoteConfig } from '@/screens/shared/testing/makeTestApp';
import { type Answers, refuse } from '@/screens/shared/testing/serveAnswers';
import { makeMobileInvoice } from '../../local/operator/people/build/invoice';
import { useBadgeContent } from './useBadgeContent';

afterEach(() => jest.useRealTimers());

const products = 'GET /security-subscriptions/v1/products';
const status = 'GET /ru-ruriv/v1/self-service/status';
const billsDue = (...daysLeft: number[]) => ({
  'GET /fixed-invoice/v1/transactions': [],
  'GET /invoices/v1/transactions': {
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

function start(answers: Answers, config: Partial<typeof defaults> = {}) {
  const app = makeTestApp(answers);
  setRemoteConfig(config);
  const { result } = renderHook(() => ({ ...useBadgeContent(), ...useKvadra().theme }), {
    wrapper: app.wrapper,
  });
  return { ...app, result };
}

test('overdue invoices are a dot; without a tab for them nobody asks', async () => {
  const { result } = start(billsDue(-3, 0, 5));
  await waitFor(() => expect(result.current.invoiceTabBadge).toMatchObject({ content: '', overdueCount: 1 }));

  const { requests, result: calm } = start(billsDue(-3), {
    featureFlagMoveInvoicesToBottomTab: 'false',
  });
  await waitFor(() => expect(requests).toContain(products));
  expect(requests.filter((request) => request.includes('transactions'))).toEqual([]);
  expect(calm.current.invoiceTabBadge.content).toBeUndefined();
});

test('an invoice that falls due while the app stays open is counted, though it can’t be read again', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { answers, client, result } = start(billsDue(0));
  await waitFor(() => expect(client.getQueryData(['/invoices/v1/transactions'])).toBeTruthy());
  expect(result.current.invoiceTabBadge.overdueCount).toBe(0);
  answers['GET /invoices/v1/transactions'] = refuse();
  jest.setSystemTime(Date.now() + millisecondsInDay);
  await act(() => jest.advanceTimersByTimeAsync(millisecondsInMinute));
  await act(() => client.invalidateQueries());
  expect(result.current.invoiceTabBadge.overdueCount).toBe(1);
});

test('the cart counts what is ready to be ordered', async () => {
  const { preferences, result } = start({});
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
  const { answers, client, preferences, result } = start({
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
  setDevice({ vpn: { installed: true } });
  await waitFor(() => expect(security()).toEqual([{ content: '', backgroundColor: usual }, false]));
  act(() => preferences.set('dismissedNewNuvelVpnFeature', true));
  expect(result.current.securityTabBadge.content).toBeUndefined();
});

test('only a package with leak monitoring is asked for breaches', async () => {
  const { requests, result } = start({ [products]: nuvel(vpn), [status]: { hasUnreadBreaches: true } });
  setDevice({ vpn: { installed: true } });
  await waitFor(() => expect(result.current.securityTabBadge.content).toBe(''));
  expect(result.current.hasUnreadBreaches).toBe(false);
  expect(requests).not.toContain(status);
});
