import { StackActions } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { press, pressDisabled } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { AvailableSubscriptionsScreen } from './AvailableSubscriptionsScreen';
import { useDowngradeInfoFromVarpo } from './downgradeInfo';
import { SegmentDetailsScreen } from './SegmentDetailsScreen';

test('a number that was chosen for calls isn’t ordered as broadband', async () => {
  const { show, visits } = makeTestApp({
    'GET /mobile-subscription/v1/new/alternatives': [
      {
        productFamilyId: 1,
        subscriptionType: 'MBB',
        customerSegment: {
          customerSegmentId: 280,
          texts: [{ type: 'AGE_SEGMENT_NAME', value: 'broadband' }],
        },
      },
    ],
  });
  show(AvailableSubscriptionsScreen, {
    usePendingOrder: true,
    item: { msisdn: '4790000001', type: 'import' },
  });
  await press('Order broadband');
  expect(visits).toEqual([['SegmentDetailsScreen', { customerSegmentId: 280 }]]);
});

test('after a change, the same page offers more subscriptions under its own title', async () => {
  const { navigation, show } = makeTestApp();
  show(AvailableSubscriptionsScreen, { usePendingOrder: true });
  expect(document.title).toBe('Change subscription');
  await act(async () => navigation.dispatch(StackActions.popTo('AvailableSubscriptionsScreen', {})));
  expect(document.title).toBe('Choose subscription');
});

test('nobody changes a plan before it is known whether a warning comes first', async () => {
  const message = { targetSubscription: '7', message: '<p>Music</p>' };
  const notes = { content: { notifications: [{ currentSubscription: '6', messages: [message] }] } };
  let answerNotes = () => {};
  globalThis.fetch = jest.fn(
    () =>
      new Promise((resolve) => {
        answerNotes = () => resolve({ ok: true, json: async () => notes } as Response);
      }),
  );
  const line = '/mobile-subscription/v1/tel:4790000001';
  const prices = [{ type: 'MONTHLY_ACTUAL_PRICE', price: 399 }];
  const { show, visits } = makeTestApp({
    [`GET ${line}`]: { roles: [], name: 'Unlimited', subscriptionProductId: 6 },
    [`GET ${line}/alternatives`]: [
      {
        productFamilyId: 1,
        subscriptionType: 'VOICE',
        dataQuotaType: 'DATA',
        subscriptions: [{ subscriptionProductId: 7, name: 'Plan', prices }],
      },
    ],
  });
  show(AvailableSubscriptionsScreen, {
    usePendingOrder: true,
    item: { msisdn: '4790000001', type: 'change', userId: 'u1' },
  });
  // Presses do nothing yet, but the plans can be read.
  fireEvent.click(await screen.findByText('Plan'));
  await pressDisabled('Select');
  expect(visits).toEqual([]);
  await act(async () => answerNotes());
  await press('Select');
  expect(visits).toMatchObject([['ChangeSubscriptionDowngradeInfo', { newSubscriptionProductId: 7 }]]);
});

test('notes that arrive only in part are read again by the next page', async () => {
  const whole = '{"content":{"notifications":[{"currentSubscription":"6","messages":[]}]}}';
  const answers = [whole.slice(0, 40), whole];
  globalThis.fetch = jest.fn(async () => {
    const body = answers.shift() ?? '';
    return { ok: true, text: async () => body, json: async () => JSON.parse(body) } as Response;
  });
  const { wrapper } = makeTestApp();
  const first = renderHook(useDowngradeInfoFromVarpo, { wrapper });
  await waitFor(() => expect(first.result.current.areNotesAwaited).toBe(false));
  const next = renderHook(useDowngradeInfoFromVarpo, { wrapper });
  await waitFor(() => expect(next.result.current.notes).toHaveLength(1));
});

test.each(['all plans', 'a segment'])('%s: one that is new is waited for, or read again', async (page) => {
  const msisdn = '4790000001';
  const line = `/mobile-subscription/v1/tel:${msisdn}`;
  const makeFamilies = (...names: string[]) => [
    {
      productFamilyId: 1,
      subscriptionType: 'VOICE',
      dataQuotaType: 'DATA',
      customerSegment: { customerSegmentId: 280 },
      subscriptions: names.map((name) => ({ subscriptionProductId: 7, name })),
    },
  ];
  const { answers, show } = makeTestApp({
    [`GET ${line}`]: { roles: [], name: 'Unlimited', subscriptionProductId: 6 },
    [`GET ${line}/alternatives`]: makeFamilies(),
  });
  const open = () =>
    page === 'all plans'
      ? show(AvailableSubscriptionsScreen, { item: { msisdn, type: 'change' } })
      : show(SegmentDetailsScreen, { msisdn, customerSegmentId: 280 });
  const { unmount } = open();
  await screen.findByText('Nothing is here now');
  unmount();
  await comeBackAfter(90);
  answers[`GET ${line}/alternatives`] = refuse();
  open();
  expect(screen.queryByText('Nothing is here now')).toBeNull();
  await screen.findByText('Refused');
  answers[`GET ${line}/alternatives`] = makeFamilies('Plan');
  await press('Try again');
  await screen.findByText('Plan');
});
