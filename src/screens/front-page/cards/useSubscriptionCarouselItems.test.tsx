import { dehydrate } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { getGetPrepaidBalanceQueryKey } from '@/api-client';
import { dehydrateOptions } from '@/core/cache/persister';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { makeSubscription } from './testing/makeSubscription';
import { recordActions } from './testing/recordActions';
import { useSubscriptionCarouselItems } from './useSubscriptionCarouselItems';

const [postpaid, prepaid] = ['42130755', '43221060'] as const;
const answers = {
  [`GET /mobile-usage/v2/tel:${postpaid}/usage/datacircle`]: {
    dataUsages: [{ hasFocus: true, actionInfo: { action: 'BUY_MORE_DATA' } }],
  },
  [`GET /mobile-usage/v2/tel:${postpaid}/usage`]: [],
  [`GET /mobile-usage/v2/tel:${prepaid}/prepaid`]: { balance: 143.5 },
  [`GET /mobile-subscription/v1/tel:${postpaid}/user`]: {
    firstName: 'Emil',
    lastName: 'Fjell',
    birthDate: '2012-03-04',
  },
};
const { actionDelegate } = recordActions();
const options = {
  mobileSubscriptions: [makeSubscription(), makeSubscription({ msisdn: prepaid, isPrepaid: true })],
  mobileSubscriptionsIsLoading: false,
  actionDelegate,
  roamingAbroadResult: { roamingAbroadInfo: [], isLoading: false },
  showNoMobileSubscriptionCard: false,
  noSubscriptionText: 'No subscription?',
};

test('cards show the details of each subscription, without those that couldn’t be read', async () => {
  const { client, requests, wrapper } = makeTestApp(answers);
  const { result, rerender } = renderHook(useSubscriptionCarouselItems, { wrapper, initialProps: options });
  expect(result.current.isLoading).toBe(true);
  expect(result.current.cardItems[0]).toMatchObject({ displayItem: { details: 'Loading...' } });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.cardItems).toMatchObject([
    { displayItem: { displayText: '0 MB' }, slot: { title: '421 30 755' } },
    { displayItem: { displayText: '143,50' } },
  ]);
  expect(requests.filter((request) => request.endsWith('/prepaid'))).toHaveLength(1);

  answers[`GET /mobile-usage/v2/tel:${prepaid}/prepaid`] = { balance: 93.5 };
  await act(result.current.refetch);
  expect(result.current.cardItems[1]).toMatchObject({ displayItem: { displayText: '93,50' } });
  // The number’s own pages start from the same answer.
  expect(client.getQueryData(getGetPrepaidBalanceQueryKey(`tel:${prepaid}`))).toEqual({ balance: 93.5 });

  rerender({ ...options, isFamilySubscriptions: true } as typeof options);
  await waitFor(() =>
    expect(result.current.cardItems[0]).toMatchObject({ slot: { title: '421 30 755 - Emil Fjell' } }),
  );
  const saved = JSON.stringify(dehydrate(client, dehydrateOptions));
  for (const shown of ['93.5', 'Emil']) expect(saved).toContain(shown);
  expect(saved).not.toContain('2012-03-04');
});

test('after a change of plan the new plan’s data don’t count as packages', async () => {
  const products = [
    { productId: 1, includedData: 5, name: 'Old plan' },
    { productId: 2, includedData: 5, name: 'New plan' },
  ];
  const { wrapper } = makeTestApp({
    ...answers,
    [`GET /mobile-usage/v2/tel:${postpaid}/usage`]: [
      { usageType: 'DATA', areaZoneType: 'NATIONAL', counterType: 'INCLUDED_IN_SUBSCRIPTION', products },
    ],
  });
  const withPlan = (subscriptionProductId: number) => ({
    ...options,
    mobileSubscriptions: [makeSubscription({ subscriptionProductId })],
  });
  const { result, rerender } = renderHook(useSubscriptionCarouselItems, {
    wrapper,
    initialProps: withPlan(1),
  });
  const highlight = () =>
    JSON.stringify(result.current.cardItems.map((card) => 'highlight' in card && card.highlight));
  await waitFor(() => expect(highlight()).toContain('New plan'));
  rerender(withPlan(2));
  expect(highlight()).toContain('Old plan');
  expect(highlight()).not.toContain('New plan');
});

test('a dismissed card is gone; a failed list gives the error alone', async () => {
  const { preferences, wrapper } = makeTestApp(answers);
  const later = Date.now() / 1000 + 60;
  preferences.set('cardExpiryTimes', { [postpaid]: 0, [prepaid]: later });
  const { result, rerender } = renderHook(useSubscriptionCarouselItems, { wrapper, initialProps: options });
  expect(result.current.cardItems.map(({ key }) => key)).toEqual([prepaid]);
  const error = Object.assign(new Error(), { errorCode: '12', description: 'Closed' });
  rerender({ ...options, error } as typeof options);
  expect(result.current.cardItems).toEqual([
    { type: 'error', key: 'error:1', errorCode: 12, description: 'Closed' },
  ]);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
});
