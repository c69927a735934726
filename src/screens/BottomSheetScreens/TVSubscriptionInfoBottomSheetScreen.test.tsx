import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { makeHouse } from '@/screens/shared/testing/makeHouse';
import { TVSubscriptionInfoBottomSheetScreen } from './TVSubscriptionInfoBottomSheetScreen';

const Stack = createNativeStackNavigator<ParamListBase>();
afterEach(() => jest.restoreAllMocks());

const subscription = {
  id: '1',
  roles: ['USER', 'PAYER'],
  mainProduct: { names: { text: 'Jorvo Classic' }, prices: { MONTHLY: { amount: 599 } } },
};
const answers = {
  '/fixed-subscription/v2/subscriptions/1': subscription,
  '/fixed-subscription/v1/subscriptions/1/owner': { customer: { firstName: 'Ola' } },
  '/customers/v1/': { userId: 'me', firstName: 'Mia' },
};
const error = 'Oops, something went wrong!';

test.each([
  ['all is known', answers, ['Jorvo Classic', '599,-/mo.', 'Mia', 'User & payer', 'Ola', 'Owner'], 0],
  [
    'the subscription fails',
    { ...answers, '/fixed-subscription/v2/subscriptions/1': undefined },
    ['Roles'],
    2,
  ],
  ['the customer fails', { ...answers, '/customers/v1/': undefined }, ['Jorvo Classic'], 1],
])('%s', async (_, given, texts, failures) => {
  const { wrapper: House } = await makeHouse(
    Object.fromEntries(Object.entries(given).filter(([, answer]) => answer)),
  );
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 800 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  render(
    <House>
      <SafeAreaProvider initialMetrics={metrics}>
        <KvadraProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Sheet">
                {() => (
                  <TVSubscriptionInfoBottomSheetScreen
                    params={{ subscriptionId: '1' }}
                    navigation={{} as never}
                  />
                )}
              </Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </KvadraProvider>
      </SafeAreaProvider>
    </House>,
  );
  for (const text of texts) await screen.findByText(text);
  expect(screen.queryAllByText(error)).toHaveLength(failures);
});
