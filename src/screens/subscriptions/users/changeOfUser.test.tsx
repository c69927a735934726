import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, configure, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { networkState$ } from '@/core/networkState';
import type { AppStackParams } from '@/framework/navigation/types';
import { controlOf, showScreen } from '@/screens/shared/testing/showScreen';
import { useOnUserPicked } from '@/screens/shop/model/pickerDelegates';
import { ChangeUserScreen } from './ChangeUserScreen';

// Whole screens are drawn, which takes a busy machine a while.
configure({ asyncUtilTimeout: 5000 });

beforeAll(() => networkState$.set({ isConnected: true, isNotOnWifi: false }));

const Stack = createNativeStackNavigator<AppStackParams>();
const path = '/mobile-subscription/v1/tel:42000001';
const answers = {
  [`GET ${path}`]: { texts: [{ type: 'TERMS_AND_CONDITIONS', value: 'Own terms' }] },
  [`GET ${path}/users`]: { userCustomer: { userId: 'u1', firstName: 'Ada', lastName: 'Li' } },
  'GET /customers/v1/userids/u2': { customerIds: { userId: 'u2' }, firstName: 'Bo', lastName: 'Li' },
};

function show(given: Record<string, unknown>, selectedUserId?: string) {
  const container = createNavigationContainerRef<AppStackParams>();
  const routes = [
    { name: 'PersonalOverview' as const },
    { name: 'ChangeUserScreen' as const, params: { msisdn: '42000001', selectedUserId } },
  ];
  const { writes } = showScreen(
    <NavigationContainer ref={container} initialState={{ index: 1, routes }}>
      <Stack.Navigator>
        <Stack.Screen name="PersonalOverview">{() => null}</Stack.Screen>
        <Stack.Screen name="ChangeUserScreen">
          {({ route, navigation }) => (
            <ChangeUserScreen params={route.params} navigation={navigation as never} />
          )}
        </Stack.Screen>
        <Stack.Screen name="UserSelectionScreen">{() => null}</Stack.Screen>
        <Stack.Screen name="FeedbackScreen">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    given,
  );
  return { writes, container, inView: () => (container.isReady() ? container.getCurrentRoute() : undefined) };
}

test('the list of users opens once by itself, and learns whom to leave out', async () => {
  const { container, inView } = show(answers);
  await waitFor(() =>
    expect(inView()).toMatchObject({ name: 'UserSelectionScreen', params: { excludedUserId: 'u1' } }),
  );
  act(() => container.dispatch(StackActions.pop()));
  await screen.findByText('No user selected');
  expect(inView()?.name).toBe('ChangeUserScreen');

  fireEvent.click(screen.getByText('No user selected'));
  const { result } = renderHook(() => useOnUserPicked());
  act(() => result.current?.('u2'));
  await screen.findByText('Bo Li');
  expect(inView()).toMatchObject({ name: 'ChangeUserScreen', params: { selectedUserId: 'u2' } });
});

const confirm = async () => {
  await screen.findByText('Own terms');
  await screen.findByText('Bo Li');
  fireEvent.click(controlOf('Confirm'));
  fireEvent.click(screen.getByRole('checkbox'));
  fireEvent.click(controlOf('Confirm'));
};

test.each([
  ['a receipt', 'Order completed', { receiptId: 'r' }],
  ['no receipt', 'Error: Please try again', {}],
  ['a refusal', 'Refused', undefined],
])('a change with %s ends with "%s"', async (_, description, receipt) => {
  const { writes, inView } = show({ ...answers, [`PUT ${path}/user`]: receipt }, 'u2');
  await confirm();
  await waitFor(() => expect(inView()?.params).toMatchObject({ description }));
  expect(writes).toEqual([`PUT ${path}/user userId=u2`]);
});

test('nobody is confirmed who couldn’t be shown', async () => {
  const { writes } = show({ ...answers, 'GET /customers/v1/userids/u2': undefined }, 'u2');
  await screen.findByText('Try again');
  fireEvent.click(screen.getByRole('checkbox'));
  fireEvent.click(controlOf('Confirm'));
  expect(writes).toEqual([]);
});
