import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { links } from '@/platform/links';
import { recorder } from '@/platform/recorder';
import { ContentNotFoundScreen } from './ContentNotFoundScreen';

const Tabs = createNativeStackNavigator<ParamListBase>();
const Stack = createNativeStackNavigator<ParamListBase>();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const Nothing = () => null;

const MainStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="PersonalOverview" component={Nothing} />
    <Stack.Screen name="InvoiceOverviewScreen" component={Nothing} />
    <Stack.Screen name="ContentNotFoundScreen">
      {({ navigation }) => <ContentNotFoundScreen params={{}} navigation={navigation as never} />}
    </Stack.Screen>
  </Stack.Navigator>
);

function show(path?: string) {
  const container = createNavigationContainerRef<ParamListBase>();
  const routes = [{ name: 'PersonalOverview' }, { name: 'ContentNotFoundScreen', path }];
  const initialState = { routes: [{ name: 'MainStack', state: { index: 1, routes } }] };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KvadraProvider>
        <NavigationContainer ref={container} initialState={initialState}>
          <Tabs.Navigator>
            <Tabs.Screen name="MainStack" component={MainStack} />
          </Tabs.Navigator>
        </NavigationContainer>
      </KvadraProvider>
    </SafeAreaProvider>,
  );
  return () => container.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);
}

const launchedBy = (address: string | null) => jest.spyOn(links, 'getInitial').mockResolvedValue(address);
const reports = () => recorder.get('crashReporter').map(({ values }) => values[1]);
beforeEach(recorder.clear);

test('reports the address without its numbers and its query', async () => {
  launchedBy('https://min.example/familie/41234567?token=secret#a');
  show('/familie/41234567?token=secret');
  await waitFor(() =>
    expect(reports()).toEqual([
      expect.objectContaining({
        path: '/familie/xxxxxxxx',
        deepLinkURL: 'https://min.example/familie/xxxxxxxx',
      }),
    ]),
  );
});

test('reached without a link, it reports an empty path and no address', async () => {
  launchedBy(null);
  show();
  await waitFor(() => expect(reports()).toEqual([expect.objectContaining({ path: '' })]));
  expect(reports()[0]).not.toHaveProperty('deepLinkURL');
});

test.each([
  ['Front page', ['PersonalOverview']],
  ['Invoices', ['PersonalOverview', 'InvoiceOverviewScreen']],
])('the shortcut "%s" closes it first', (name, expected) => {
  launchedBy(null);
  const routes = show();
  fireEvent.click(screen.getByText(name));
  expect(routes()).toEqual(expected);
});
