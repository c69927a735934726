import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { getGetMobileSubscriptionsQueryKey } from '@/api-client';
import { clearAfterLogin } from '@/core/atLoginEnd';
import type { ScreenProps } from '@/framework/navigation/types';
import { controlOf, isDisabled, press, pressDisabled } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { useUserPickerScreenDelegate } from '@/screens/shop/model/pickerDelegates';
import { useSubscriptionSelectionScreenDelegate } from '../model/subscriptionPicker';
import { SelectionSubscriptionScreen } from './SelectionSubscriptionScreen';
import { UserSelectionScreen } from './UserSelectionScreen';

const listPath = 'GET /mobile-subscription/v1/';
const subscription = (msisdn: string) => ({
  msisdn,
  name: `Plan ${msisdn}`,
  roles: ['OWNER'],
  isPrepaid: false,
});

describe('subscription picker', () => {
  const answers = (...numbers: string[]): Answers => ({
    [listPath]: numbers.map(subscription),
    ...Object.fromEntries(numbers.map((msisdn) => [`${listPath}tel:${msisdn}/user`, { firstName: 'Ada' }])),
  });
  /** A screen that asks for a number and is replaced by the picker. */
  function ask(given: Answers) {
    const { client, show, wrapper } = makeTestApp(given);
    const picked = jest.fn();
    const open = (onPicked: typeof picked, filter?: 'hasDataPackages') =>
      renderHook(() => useSubscriptionSelectionScreenDelegate(() => {}, onPicked, filter), { wrapper });
    open(picked).unmount();
    return { client, open, picked, showPicker: () => show(SelectionSubscriptionScreen) };
  }

  test('gives the chosen number to the screen that has closed meanwhile, not to one that a link has opened', async () => {
    const { open, picked, showPicker } = ask(answers('42000001', '42000002'));
    const pickedForData = jest.fn();
    open(pickedForData, 'hasDataPackages');
    showPicker();
    fireEvent.click(await screen.findByText('420 00 002'));
    expect(picked.mock.calls).toEqual([['42000002']]);
    expect(pickedForData).not.toHaveBeenCalled();
  });

  test('chooses a single number automatically', async () => {
    const { picked, showPicker } = ask(answers('42000001'));
    showPicker();
    await waitFor(() => expect(picked.mock.calls).toEqual([['42000001']]));
    expect(screen.queryByText('420 00 001')).toBeNull();
  });

  test('doesn’t choose automatically while another number may be missing', async () => {
    const subscriptions = ['42000001', '42000002'].map(subscription);
    const { picked, showPicker } = ask({ ...answers('42000001'), [listPath]: subscriptions });
    showPicker();
    await screen.findByText('420 00 001');
    screen.getByText('Try again');
    expect(picked).not.toHaveBeenCalled();
  });

  test.each([{ saved: [] }, { saved: ['42000001'] }])(
    'waits for new numbers where those of an earlier visit were $saved',
    async ({ saved }) => {
      const numbers = ['42000001', '42000002'];
      let answer = () => {};
      const { client, picked, showPicker } = ask({
        ...answers(...numbers),
        [listPath]: () => new Promise((resolve) => (answer = () => resolve(numbers.map(subscription)))),
      });
      client.setQueryData<object[]>(getGetMobileSubscriptionsQueryKey(), saved.map(subscription), {
        updatedAt: 1,
      });
      showPicker();
      await act(async () => {});
      expect(screen.queryByText('No compatible subscriptions found')).toBeNull();
      await act(async () => answer());
      await screen.findByText('420 00 002');
      expect(picked).not.toHaveBeenCalled();
    },
  );

  test('doesn’t wait for the numbers to be read again where they were read lately', async () => {
    const { client, picked, showPicker } = ask({ ...answers('42000001'), [listPath]: neverAnswer });
    client.setQueryData<object[]>(getGetMobileSubscriptionsQueryKey(), [subscription('42000001')]);
    showPicker();
    await waitFor(() => expect(picked.mock.calls).toEqual([['42000001']]));
  });

  test('gives no number to a screen that asked during an earlier login', async () => {
    const { picked } = ask({});
    clearAfterLogin();
    makeTestApp(answers('42000001')).show(SelectionSubscriptionScreen);
    fireEvent.click(await screen.findByText('420 00 001'));
    expect(picked).not.toHaveBeenCalled();
  });

  test('leads on to the screen that asks for such numbers when none waits, as after a reload', async () => {
    const { show, visits } = makeTestApp({
      ...answers('42000001', '42000002'),
      [listPath]: ['42000001', '42000002'].map((msisdn) => ({ ...subscription(msisdn), isPrepaid: false })),
    });
    show(SelectionSubscriptionScreen, { showOnlySubscriptionsWhich: 'hasDataPackages' });
    fireEvent.click(await screen.findByText('420 00 002'));
    expect(visits).toEqual([['DataPurchaseScreen', { msisdn: '42000002' }]]);
  });

  test.each([
    ['hasDataPackages', 'DataPurchaseScreen'],
    [undefined, 'SubscriptionOverview'],
  ] as const)('with the filter %s and no screen that asked, a number leads to %s', async (filter, name) => {
    clearAfterLogin();
    const { show, visits } = makeTestApp(answers('42000001'));
    show(SelectionSubscriptionScreen, { showOnlySubscriptionsWhich: filter });
    fireEvent.click(await screen.findByText('420 00 001'));
    expect(visits).toEqual([[name, { msisdn: '42000001' }]]);
  });

  test.each([
    ['No compatible subscriptions found', { [listPath]: [] }],
    ['Try again', {}],
  ])('says "%s"', async (text, given) => {
    makeTestApp(given).show(SelectionSubscriptionScreen);
    await screen.findByText(text);
  });
});

const picked = jest.fn();
function AwaitedPicker(props: ScreenProps<'UserSelectionScreen'>) {
  useUserPickerScreenDelegate(() => {}, undefined, picked);
  return <UserSelectionScreen {...props} />;
}

describe('user picker', () => {
  const person = (userId: string, firstName: string, belmoId = 'b') => ({
    userId,
    belmoId,
    customerIds: { belmoId },
    firstName,
    lastName: 'Li',
  });
  const usersOf = (msisdn: string, user: object) => ({
    [`${listPath}tel:${msisdn}/users`]: { userCustomer: user },
  });
  const answers = {
    'GET /customers/v1/': person('u1', 'Ada'),
    [listPath]: ['1', '2', '3', '4'].map(subscription),
    ...usersOf('1', person('u1', 'Ada')),
    ...usersOf('2', person('u2', 'Bo')),
    ...usersOf('3', person('u1', 'Ada')),
    'GET /customers/v1/userids/u3': { ...person('', 'Cleo'), customerIds: { belmoId: 'b', userId: 'u3' } },
    'GET /customers/v1/userids/u2': person('u2', 'Bo'),
  };
  const names = () => screen.getAllByText(/ Li/).map(({ textContent }) => textContent);
  function show(params: ScreenProps<'UserSelectionScreen'>['params'] = {}) {
    const app = makeTestApp(answers);
    app.preferences.set('addedUsersForSubscriptionSelection', ['', 'u2', 'u3']);
    picked.mockClear();
    app.show(AwaitedPicker, params);
  }

  test('offers everybody once, the customer first, and returns the chosen user', async () => {
    show();
    await screen.findByText('Cleo Li');
    expect(names()).toEqual(['Ada Li (me)', 'Bo Li', 'Cleo Li']);
    await press('Continue');
    // All have the same `belmoId`, so only the user id can tell them apart.
    fireEvent.click(screen.getByText('Cleo Li'));
    expect(screen.getByRole('radio', { checked: true }).textContent).toContain('Cleo Li');
    await press('Continue');
    expect(picked.mock.calls).toEqual([['u1'], ['u3']]);
  });

  test.each([{ excludedUserId: 'u1' }, { msisdn: '1' }])(
    'with %j leaves the present user out, and then waits for a choice',
    async (params) => {
      show(params);
      await screen.findByText('Cleo Li');
      expect(names()).toEqual(['Bo Li', 'Cleo Li']);
      await pressDisabled('Continue');
      expect(picked).not.toHaveBeenCalled();
    },
  );

  test('chooses nobody while the present user is unknown', async () => {
    const { client, show: open } = makeTestApp({ ...answers, [`${listPath}tel:1/users`]: neverAnswer });
    picked.mockClear();
    open(AwaitedPicker, { msisdn: '1' });
    await waitFor(() => expect(client.isFetching()).toBe(1));
    await pressDisabled('Continue');
    expect(picked).not.toHaveBeenCalled();
  });

  test('chooses nobody while the present user is asked for again after a failure', async () => {
    const presentUser = `${listPath}tel:1/users` as const;
    const { answers: given, show: open } = makeTestApp({ ...answers, [presentUser]: refuse(503) });
    const { unmount } = open(AwaitedPicker, { msisdn: '1' });
    await screen.findByText('Ada Li (me)');
    unmount();
    given[presentUser] = neverAnswer;
    open(AwaitedPicker, { msisdn: '1' });
    expect(isDisabled('Continue')).toBe(true);
  });

  test('lets a customer choose themselves while the users of a number are still read', async () => {
    makeTestApp({ ...answers, [`${listPath}tel:2/users`]: neverAnswer }).show(AwaitedPicker, {});
    await waitFor(() => expect(isDisabled('Continue')).toBe(false));
  });

  test('offers customers themselves though they use no number yet, or another try to read them', async () => {
    const self = 'GET /customers/v1/';
    const app = makeTestApp({ ...answers, [listPath]: [subscription('2')], [self]: refuse(503) });
    app.show(AwaitedPicker, {});
    await screen.findByText('Bo Li');
    app.answers[self] = answers[self];
    await press('Try again');
    await screen.findByText('Ada Li (me)');
    await waitFor(() => expect(isDisabled('Continue')).toBe(false));
  });

  test('says that nobody is available only once everybody who was looked up is read', async () => {
    const bo = 'GET /customers/v1/userids/u2';
    let fail = () => {};
    const app = makeTestApp({
      ...answers,
      [listPath]: [subscription('1')],
      [bo]: () => new Promise((resolve) => (fail = () => resolve(refuse(503)))),
    });
    app.preferences.set('addedUsersForSubscriptionSelection', ['u2']);
    app.show(AwaitedPicker, { msisdn: '1' });
    await waitFor(() => expect(app.client.isFetching()).toBe(1));
    expect(screen.queryByText('No available users')).toBeNull();
    await act(async () => fail());
    await waitFor(() => controlOf('Try again'));
    app.answers[bo] = answers[bo];
    await press('Try again');
    await screen.findByText('Bo Li');
  });

  test('leads on to the change of user when a reload has closed the screen that asked', async () => {
    const { show: open, visits } = makeTestApp(answers);
    open(UserSelectionScreen, { msisdn: '2' });
    await press('Continue');
    expect(visits).toEqual([['ChangeUserScreen', { msisdn: '2', selectedUserId: 'u1' }]]);
  });
});
