import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configure, fireEvent, screen, waitFor } from '@testing-library/react';
import { controlOf, showScreen } from '@/screens/shared/testing/showScreen';
import { ReplaceSimCardScreen } from './ReplaceSimCardScreen';

// Whole screens are drawn, which takes a busy machine a while.
configure({ asyncUtilTimeout: 5000 });

const Stack = createNativeStackNavigator<ParamListBase>();
const path = '/mobile-subscription/v1/tel:42000001';
const prices = { prices: [{ type: 'REPLACEMENT_E_SIMCARD_FEE', price: 99 }] };

const show = (answers: Record<string, unknown>) =>
  showScreen(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Shown">
          {() => <ReplaceSimCardScreen params={{ msisdn: '42000001', newSimSupport: 'ESIM' }} />}
        </Stack.Screen>
        <Stack.Screen name="FeedbackScreen">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { 'GET /handsets/v1/': [], [`GET ${path}`]: {}, [`POST ${path}/simcards`]: {}, ...answers },
  );

const confirm = async () => {
  fireEvent.click(await screen.findByRole('checkbox'));
  await waitFor(() => expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('true'));
  fireEvent.click(controlOf('Confirm'));
};

test('the fee shows also where nobody knows the user’s name', async () => {
  const { writes } = show({ [`GET ${path}/prices`]: prices });
  await screen.findByText('99,-');
  screen.getByText('420 00 001');
  await confirm();
  await waitFor(() => expect(writes).toHaveLength(1));
});

test('nothing is ordered while the fee can’t be read', async () => {
  const { writes } = show({ [`GET ${path}/user`]: { firstName: 'Ada', lastName: 'Li' } });
  await screen.findByText('Try again');
  await confirm();
  expect(writes).toEqual([]);
});

test('an employee whose company hides its prices gets a new card all the same', async () => {
  const refusal = Promise.reject({ errorCode: 1, httpStatus: 403 });
  refusal.catch(() => {});
  const { writes } = show({ [`GET ${path}/prices`]: refusal });
  await screen.findByText('Unknown');
  expect(screen.queryByText('Try again')).toBeNull();
  await confirm();
  await waitFor(() => expect(writes).toHaveLength(1));
});
