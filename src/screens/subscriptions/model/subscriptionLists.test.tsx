import { act, renderHook, waitFor } from '@testing-library/react';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { currentLanguage$ } from '@/core/texts/getString';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import type { Answers } from '@/screens/shared/testing/serveAnswers';
import { getPossibleSecurityLevel } from './getPossibleSecurityLevel';
import { useCustomerPreferredPrimarySubscriptions } from './useCustomerPreferredPrimarySubscriptions';
import {
  type SubscriptionFilter,
  useGetMobileSubscriptionsWithUser,
} from './useGetMobileSubscriptionsWithUser';
import {
  usePossiblePrimaryAddressIdentifiers,
  usePossiblePrimarySubscriptions,
} from './usePossiblePrimarySubscriptions';

const listPath = 'GET /mobile-subscription/v1/';
const fixedPath = 'GET /fixed-subscription/v2/subscriptions';
const userPath = (msisdn: string) => `${listPath}tel:${msisdn}/user` as const;
const makeSubscription = (msisdn: string, facts: Partial<MobileSubscription> = {}) => ({
  msisdn,
  subscriptionType: 'VOICE',
  roles: ['USER'],
  ...facts,
});

const withoutNumber = makeSubscription('', { msisdn: undefined, subscriptionType: 'EMAIL' });
const subscriptions = [
  makeSubscription('1', { isPrepaid: false }),
  makeSubscription('2', { isPrepaid: true, invoiceControlVersion: 2 }),
  makeSubscription('3', { invoiceControlVersion: 1 }),
  withoutNumber,
];
const users = {
  [userPath('1')]: { firstName: 'A' },
  [userPath('2')]: { firstName: 'B' },
  [userPath('3')]: {},
};

test.each<[string, SubscriptionFilter | undefined, Answers, string[] | undefined, string?]>([
  ['everybody', undefined, { [listPath]: subscriptions, ...users }, ['1', '2', '3'], undefined],
  ['who has data packages', 'hasDataPackages', { [listPath]: subscriptions, ...users }, ['1'], undefined],
  ['who has invoice control', 'hasInvoiceControl', { [listPath]: subscriptions, ...users }, ['2'], undefined],
  ['a filter that keeps nobody', 'hasInvoiceControl', { [listPath]: [makeSubscription('1')] }, [], undefined],
  [
    'one user unread',
    undefined,
    { ...users, [listPath]: subscriptions, [userPath('2')]: undefined },
    ['1', '3'],
    '400',
  ],
  ['no user read', undefined, { [listPath]: subscriptions }, [], '400'],
  ['no subscriptions', undefined, { [listPath]: [] }, undefined, undefined],
  ['a failing list', undefined, {}, undefined, '400'],
])('subscriptions with their users: %s', async (_, filter, answers, numbers, failure) => {
  const { wrapper } = makeTestApp(answers);
  const { result } = renderHook(() => useGetMobileSubscriptionsWithUser(filter), { wrapper });
  expect(result.current).toMatchObject({ isPending: true, data: undefined });
  await waitFor(() => expect(result.current.isPending).toBe(false));
  expect(result.current.data?.map(({ msisdn }) => msisdn)).toEqual(numbers);
  expect(failureOf(result.current.error).httpStatus).toBe(failure);
});

test('a refresh reads the users again, too', async () => {
  const { answers, wrapper } = makeTestApp({ [listPath]: subscriptions, ...users });
  const { result } = renderHook(() => useGetMobileSubscriptionsWithUser(), { wrapper });
  await waitFor(() => expect(result.current.data).toHaveLength(3));
  answers[listPath] = subscriptions.slice(0, 2);
  answers[userPath('1')] = { firstName: 'New' };
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.data?.map(({ user }) => user.firstName)).toEqual(['New', 'B']));
});

test.each([
  [[{ name: 'OTHER', classificationId: 'SAFETY_LEVEL_HIGH' }], undefined],
  [[{ name: '', classificationId: 'SAFETY_LEVEL_HIGH' }], 'Includes reinforced security'],
  [
    [{ name: 'OTHER' }, { name: 'SAFETY_LEVEL_MEDIUM' }, { name: 'SAFETY_LEVEL_HIGH' }],
    'Includes basic security',
  ],
  [undefined, undefined],
])('the security level of %j: %s', (classifications, expected) => {
  currentLanguage$.set('en');
  expect(getPossibleSecurityLevel(classifications)).toBe(expected);
});

describe('primary subscriptions', () => {
  const answers = {
    [listPath]: [
      makeSubscription('1', { roles: ['OWNER'] }),
      makeSubscription('2', { subscriptionType: 'FMBB' }),
      makeSubscription('3', { subscriptionFamily: 'PET_TRACKER' }),
      makeSubscription('4'),
      withoutNumber,
    ],
    [fixedPath]: {
      subscriptions: [
        { id: 'a', address: { addressId: 7 }, roles: ['USER'] },
        { id: 'b', address: { addressId: 7 }, roles: ['USER', 'OWNER'] },
        { id: 'c', address: { addressId: 0 }, roles: ['USER'] },
        { id: 'd', address: { addressId: 8 }, roles: ['PAYER'] },
        { id: 'e', address: { addressId: 9 } },
      ],
    },
  };

  test('may be numbers and addresses that the customer uses', async () => {
    const { wrapper } = makeTestApp(answers);
    const { result } = renderHook(
      () => [usePossiblePrimarySubscriptions().data, usePossiblePrimaryAddressIdentifiers().data],
      { wrapper },
    );
    expect(result.current).toEqual([undefined, []]);
    await waitFor(() => expect(result.current).toEqual([[makeSubscription('4')], [7]]));
  });

  test.each([
    ['474', '8', '4', 'd'],
    ['1', '0', '1', undefined],
    [undefined, undefined, '3', undefined],
  ])('chosen %s at %s', async (primaryMobileSubscription, primaryFixedAddress, number, fixed) => {
    const { preferences, wrapper } = makeTestApp(answers);
    preferences.set('onboardingValues', {
      primaryMobileSubscription,
      primaryFixedAddress,
      lastChanged: new Date(),
    });
    const { result } = renderHook(useCustomerPreferredPrimarySubscriptions, { wrapper });
    const found = () => {
      const { primarySubscription, primaryAddress } = result.current;
      return [
        primarySubscription.status,
        primarySubscription.value?.msisdn,
        primaryAddress.status,
        primaryAddress.value?.id,
      ];
    };
    expect(found()).toEqual(['pending', undefined, 'pending', undefined]);
    await waitFor(() => expect(found()).toEqual(['success', number, 'success', fixed]));
  });
});
