import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { FeedbackScreen } from './FeedbackScreen';

const Stack = createNativeStackNavigator<ParamListBase>();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const locator = new TestServiceLocator();
const trackEvent = jest.spyOn(locator.getAnalyticsService(), 'trackEvent');
beforeEach(() => trackEvent.mockClear());

function show(params: FeedbackScreenParams, key = 'feedback') {
  const container = createNavigationContainerRef<ParamListBase>();
  const routes = [
    { name: 'PersonalOverview' },
    { name: 'InsuranceOverviewScreen', params: { id: 7 } },
    { name: 'Order' },
    { key, name: 'FeedbackScreen', params },
  ];
  const { unmount } = render(
    <ServiceLocatorContext value={locator}>
      <SafeAreaProvider initialMetrics={metrics}>
        <KvadraProvider>
          <NavigationContainer ref={container} initialState={{ index: 3, routes }}>
            <Stack.Navigator>
              {['PersonalOverview', 'InsuranceOverviewScreen', 'Order', 'Inbox'].map((name) => (
                <Stack.Screen key={name} name={name} component={Nothing} />
              ))}
              <Stack.Screen name="FeedbackScreen">
                {({ route, navigation }) => (
                  <FeedbackScreen params={{ ...route.params }} navigation={navigation as never} />
                )}
              </Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </KvadraProvider>
      </SafeAreaProvider>
    </ServiceLocatorContext>,
  );
  const names = () => container.getRootState()?.routes.map(({ name }) => name);
  return { container, names, unmount };
}
const Nothing = () => null;

const below = ['PersonalOverview', 'InsuranceOverviewScreen'];
test.each<[FeedbackScreenParams, string[]]>([
  [{}, below],
  [{ nextScreen: 'pop' }, below],
  [{ nextScreen: 'popThis' }, [...below, 'Order']],
  [{ nextScreen: 'popToTop' }, ['PersonalOverview']],
  [{ nextScreen: 'Inbox' }, [...below, 'Order', 'Inbox']],
  [{ nextScreen: 'Inbox', replaceCurrentScreen: true }, [...below, 'Inbox']],
  [{ nextScreen: 'InsuranceOverviewScreen' }, below],
])('with %j an impatient double tap leads to %j', (params, expected) => {
  const { container, names } = show({ title: 'Done', description: 'Thanks', ...params });
  const button = screen.getByRole('button', { name: 'Continue' });
  act(() => {
    button.click();
    button.click();
  });
  expect(names()).toEqual(expected);
  expect(container.getRootState()?.routes[1]?.params).toEqual(expected[1] && { id: 7 });
});

test('the second button leads to a screen of its own, and shows only with both label and destination', () => {
  const { names, unmount } = show({ tertiaryButtonLabel: 'To inbox', tertiaryButtonOnPress: 'popToTop' });
  fireEvent.click(screen.getByRole('button', { name: 'To inbox' }));
  expect(names()).toEqual(['PersonalOverview']);
  unmount();
  show({ tertiaryButtonLabel: 'To inbox' });
  expect(screen.queryByText('To inbox')).toBeNull();
});

test('reports a finished order once, however often it is shown again', async () => {
  const orderAnalytics = { order_category: 'prepaid', order_type: 'new' } as const;
  const params = { title: 'Done', orderAnalytics };
  const { container, unmount } = show(params, 'first order');
  await waitFor(() => expect(trackEvent).toHaveBeenCalledWith('rdk_order', orderAnalytics));
  act(() => container.navigate('Inbox'));
  act(() => container.goBack());
  await settled();
  unmount();
  show(params, 'first order');
  await settled();
  expect(trackEvent).toHaveBeenCalledTimes(1);
  show(params, 'second order');
  await waitFor(() => expect(trackEvent).toHaveBeenCalledTimes(2));
});
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 80)));

test('the header shows the title, or "Error" without one', () => {
  const title = (params: FeedbackScreenParams) => {
    const { container, unmount } = show(params);
    const shown = container.getCurrentOptions();
    unmount();
    return shown;
  };
  expect(title({ title: 'Done', screenTitle: 'Order' })).toMatchObject({ title: 'Order' });
  expect(title({ title: 'Done' })).toMatchObject({ title: 'Done' });
  expect(title({})).toMatchObject({ title: 'Error' });
});
