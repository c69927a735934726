import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configure, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { controlOf, makeNavigation, showScreen } from '@/screens/shared/testing/showScreen';
import { useUserPickerScreenDelegate } from '@/screens/shop/model/pickerDelegates';
import { useSubscriptionSelectionScreenDelegate } from '../model/subscriptionPicker';
import { SelectionSubscriptionScreen } from './SelectionSubscriptionScreen';
import { UserSelectionScreen } from './UserSelectionScreen';

// Whole screens are drawn, which takes a busy machine a while.
configure({ asyncUtilTimeout: 5000 });

const listPath = 'GET /mobile-subscription/v1/';
const subscription = (msisdn: string) => ({ msisdn, name: `Plan ${msisdn}`, roles: ['OWNER'] });

describe('subscription picker', () => {
  const Stack = createNativeStackNavigator();
  const answers = (...numbers: string[]) => ({
    [listPath]: numbers.map(subscription),
    ...Object.fromEntries(numbers.map((msisdn) => [`${listPath}tel:${msisdn}/user`, { firstName: 'Ada' }])),
  });
  const show = (given: Record<string, unknown>, locator?: TestServiceLocator) =>
    showScreen(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Picker">
            {() => <SelectionSubscriptionScreen params={{}} navigation={makeNavigation().navigation} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
      given,
      locator,
    );
  /** A screen that asks for a number and is replaced by the picker. */
  function ask() {
    const locator = new TestServiceLocator();
    const picked = jest.fn();
    renderHook(() => useSubscriptionSelectionScreenDelegate(() => {}, picked), {
      wrapper: ({ children }: { children: ReactNode }) => (
        <ServiceLocatorContext value={locator}>{children}</ServiceLocatorContext>
      ),
    }).unmount();
    return { locator, picked };
  }

  test('gives the chosen number to the screen that has closed meanwhile', async () => {
    const { locator, picked } = ask();
    show(answers('42000001', '42000002'), locator);
    fireEvent.click(await screen.findByText('420 00 002'));
    expect(picked.mock.calls).toEqual([['42000002']]);
  });

  test('gives an only number by itself', async () => {
    const { locator, picked } = ask();
    show(answers('42000001'), locator);
    await waitFor(() => expect(picked.mock.calls).toEqual([['42000001']]));
    expect(screen.queryByText('420 00 001')).toBeNull();
  });

  test('gives nothing by itself while another number may be missing', async () => {
    const { locator, picked } = ask();
    show({ ...answers('42000001'), [listPath]: ['42000001', '42000002'].map(subscription) }, locator);
    await screen.findByText('420 00 001');
    screen.getByText('Try again');
    expect(picked).not.toHaveBeenCalled();
  });

  test('gives the next login’s number to nobody who asked before it', async () => {
    const { picked } = ask();
    show(answers('42000001'));
    fireEvent.click(await screen.findByText('420 00 001'));
    expect(picked).not.toHaveBeenCalled();
  });

  test.each([
    ['No compatible subscriptions found', { [listPath]: [] }],
    ['Try again', {}],
  ])('says "%s"', async (text, given) => {
    show(given);
    await screen.findByText(text);
  });
});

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
  function show(excludedUserId?: string) {
    const locator = new TestServiceLocator();
    locator.getPreferencesService().set('addedUsersForSubscriptionSelection', ['', 'u2', 'u3']);
    const picked = jest.fn();
    renderHook(() => useUserPickerScreenDelegate(() => {}, undefined, picked));
    const { navigation } = makeNavigation();
    showScreen(<UserSelectionScreen params={{ excludedUserId }} navigation={navigation} />, answers, locator);
    return picked;
  }

  test('offers everybody once, oneself first of all, and gives back who was pressed', async () => {
    const picked = show();
    await screen.findByText('Cleo Li');
    expect(names()).toEqual(['Ada Li (me)', 'Bo Li', 'Cleo Li']);
    fireEvent.click(controlOf('Continue'));
    // Two people may share the other id.
    fireEvent.click(screen.getByText('Cleo Li'));
    fireEvent.click(controlOf('Continue'));
    expect(picked.mock.calls).toEqual([['u1'], ['u3']]);
  });

  test('leaves the present user out, and then waits for a choice', async () => {
    const picked = show('u1');
    await screen.findByText('Cleo Li');
    expect(names()).toEqual(['Bo Li', 'Cleo Li']);
    fireEvent.click(controlOf('Continue'));
    expect(picked).not.toHaveBeenCalled();
  });
});
