import { act, screen, waitFor } from '@testing-library/react';
import { getGetUserIdsQueryKey } from '@/api-client';
import type { ScreenProps } from '@/framework/navigation/types';
import { acceptTerms, press, pressDisabled } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import type { Answers } from '@/screens/shared/testing/serveAnswers';
import { type OnUserPicked, useOnUserPicked } from '@/screens/shop/model/pickerDelegates';
import { ChangeUserScreen } from './ChangeUserScreen';

const path = '/mobile-subscription/v1/tel:42000001';
const answers = {
  [`GET ${path}`]: { roles: [], texts: [{ type: 'TERMS_AND_CONDITIONS', value: 'Own terms' }] },
  [`GET ${path}/users`]: { userCustomer: { userId: 'u1', firstName: 'Ada', lastName: 'Li' } },
  'GET /customers/v1/userids/u2': { customerIds: { userId: 'u2' }, firstName: 'Bo', lastName: 'Li' },
};

let pickUser: OnUserPicked | undefined;
function WithPicker(props: ScreenProps<'ChangeUserScreen'>) {
  pickUser = useOnUserPicked();
  return <ChangeUserScreen {...props} />;
}
Object.defineProperty(WithPicker, 'name', { value: 'ChangeUserScreen' });

function show(given: Answers, selectedUserId?: string) {
  const app = makeTestApp(given);
  app.show(WithPicker, { msisdn: '42000001', selectedUserId });
  return app;
}

test('the list of users opens once by itself', async () => {
  const { navigation, visits } = show(answers);
  const picker = ['UserSelectionScreen', expect.objectContaining({ msisdn: '42000001' })];
  await waitFor(() => expect(visits).toEqual([picker]));
  act(() => navigation.goBack());
  await screen.findByText('No user selected');
  expect(navigation.getCurrentRoute()?.name).toBe('ChangeUserScreen');

  await press('No user selected');
  act(() => pickUser?.('u2'));
  await screen.findByText('Bo Li');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'ChangeUserScreen',
    params: { selectedUserId: 'u2' },
  });
});

const confirm = async () => {
  await screen.findByText('Own terms');
  await screen.findByText('Bo Li');
  await pressDisabled('Confirm');
  await acceptTerms();
  await press('Confirm');
};

test.each([
  ['a receipt', 'Order completed', { receiptId: 'r' }],
  ['no receipt', 'Error: Please try again', {}],
  ['a refusal', 'Refused', undefined],
])('a change with %s ends with "%s"', async (_, description, receipt) => {
  const { visits, writes } = show({ ...answers, [`PUT ${path}/user`]: receipt }, 'u2');
  await confirm();
  const feedback = ['FeedbackScreen', expect.objectContaining({ description })];
  await waitFor(() => expect(visits).toEqual([feedback]));
  expect(writes).toEqual([[`PUT ${path}/user`, { userId: 'u2' }]]);
});

test('the new user is known before the service tells, so that they aren’t offered again, and the next one after it', async () => {
  const { answers: served, client } = show({ ...answers, [`PUT ${path}/user`]: { receiptId: 'r' } }, 'u2');
  await confirm();
  const known = () => client.getQueryData(getGetUserIdsQueryKey('tel:42000001'));
  const held = { user: 'u2', userCustomer: { userId: 'u2', firstName: 'Bo' } };
  await waitFor(() => expect(known()).toMatchObject(held));
  for (const userId of ['u2', 'u3']) {
    served[`GET ${path}/users`] = { userCustomer: { userId, customerIds: { userId } } };
    await act(() => client.refetchQueries());
  }
  expect(known()).toMatchObject({ userCustomer: { userId: 'u3' } });
});

test('a new plan for the number, still in the cart, is then for the new user', async () => {
  const { preferences } = show({ ...answers, [`PUT ${path}/user`]: { receiptId: 'r' } }, 'u2');
  const plan = { status: 'complete', type: 'change', newSubscriptionProductId: 7 } as const;
  const other = { ...plan, msisdn: '42000002', userId: 'u1' };
  act(() => preferences.set('shoppingCartContent', [{ ...plan, msisdn: '4742000001', userId: 'u1' }, other]));
  await confirm();
  await waitFor(() =>
    expect(preferences.get('shoppingCartContent')).toEqual([
      { ...plan, msisdn: '4742000001', userId: 'u2' },
      other,
    ]),
  );
});

test('a number that nobody uses yet gets its first user', async () => {
  const { writes } = show({ ...answers, [`GET ${path}/users`]: {}, [`PUT ${path}/user`]: {} }, 'u2');
  await confirm();
  expect(screen.queryByText('Former user')).toBeNull();
  expect(writes).toHaveLength(1);
});

test('the change can’t be confirmed while the subscription’s terms are unknown', async () => {
  show({ ...answers, [`GET ${path}`]: undefined }, 'u2');
  await screen.findByText('Try again');
  await screen.findByText('Bo Li');
  expect(screen.queryByText('Confirm')).toBeNull();
});

test('a new user who can’t be read can’t be confirmed', async () => {
  const { writes } = show({ ...answers, 'GET /customers/v1/userids/u2': undefined }, 'u2');
  await screen.findByText('Try again');
  await acceptTerms();
  await pressDisabled('Confirm');
  expect(writes).toEqual([]);
});
