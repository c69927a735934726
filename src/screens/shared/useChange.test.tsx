import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, waitFor } from '@testing-library/react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { networkState$ } from '@/core/networkState';
import { currentLanguage$ } from '@/core/texts/getString';
import { crashReporter } from '@/platform/crashReporter';
import { NOTHING_SENT } from './sendNow';
import { useChange } from './useChange';

const Stack = createNativeStackNavigator<ParamListBase>();
const Nothing = () => null;
const change: { current?: ReturnType<typeof useChange> } = {};
function Changing({ closesItself }: { closesItself?: boolean }) {
  change.current = useChange(['handsets'], { closesItself });
  return null;
}

beforeAll(() => {
  currentLanguage$.set('en');
  networkState$.set({ isConnected: true, isNotOnWifi: false });
});

/** A screen that makes a change, above two others. */
function show(options?: { closesItself: boolean }) {
  const container = createNavigationContainerRef<ParamListBase>();
  const locator = new TestServiceLocator();
  const queryClient = new QueryClient();
  const routes = [{ name: 'Overview' }, { name: 'Choice' }, { name: 'Changing' }];
  render(
    <ServiceLocatorContext value={locator}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={container} initialState={{ index: 2, routes }}>
          <Stack.Navigator>
            <Stack.Screen name="Changing">{() => <Changing {...options} />}</Stack.Screen>
            {['Overview', 'Choice', 'Intro', 'FeedbackScreen'].map((name) => (
              <Stack.Screen key={name} name={name} component={Nothing} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </ServiceLocatorContext>,
  );
  let settle: { resolve: (value: unknown) => void; reject: (error: unknown) => void } | undefined;
  const sent = jest.fn(
    () =>
      new Promise<unknown>((resolve, reject) => {
        settle = { resolve, reject };
      }),
  );
  return {
    container,
    queryClient,
    sent,
    answer: (value: unknown) => act(async () => settle?.resolve(value)),
    fail: (error: unknown) => act(async () => settle?.reject(error)),
    press: () => act(() => change.current?.run({ send: sent })),
    isBusy: () => change.current?.isBusy,
    names: () => container.getRootState()?.routes.map(({ name }) => name),
    snacks: () => locator.getSnackService().snacks$.get(),
  };
}

test('is sent once, invalidates outdated answers, and shows the result', async () => {
  const { queryClient, press, sent, answer, isBusy, names, container } = show();
  queryClient.setQueryData(['/handsets/v1/'], []);
  queryClient.setQueryData(['/invoices/v1/'], []);
  press();
  press();
  expect(isBusy()).toBe(true);
  await answer({});
  press();
  expect(sent).toHaveBeenCalledTimes(1);
  expect(names()).toEqual(['Overview', 'Choice', 'Changing', 'FeedbackScreen']);
  expect(container.getCurrentRoute()?.params).toMatchObject({ status: 'success', nextScreen: 'popToTop' });
  const isStale = (path: string) => queryClient.getQueryState([path])?.isInvalidated;
  expect([isStale('/handsets/v1/'), isStale('/invoices/v1/')]).toEqual([true, false]);

  // Without the feedback screen's own button: the screen of a finished change mustn't open again.
  act(() => container.goBack());
  await waitFor(() => expect(names()).toEqual(['Overview', 'Choice']));
});

test('after a failure the user can come back and try again', async () => {
  const { press, fail, isBusy, names, container } = show();
  press();
  await fail(new Error('The card is gone'));
  expect(container.getCurrentRoute()?.params).toMatchObject({
    description: 'The card is gone',
    status: 'critical',
    nextScreen: 'pop',
  });
  act(() => container.goBack());
  await waitFor(() => expect(isBusy()).toBe(false));
  expect(names()).toEqual(['Overview', 'Choice', 'Changing']);
});

test('the result waits while a step-up covers the screen, and is a snack for users who have left', async () => {
  const waiting = show({ closesItself: true });
  waiting.press();
  act(() => waiting.container.navigate('Intro'));
  await waiting.answer({});
  expect(waiting.names()).toEqual(['Overview', 'Choice', 'Changing', 'Intro']);
  act(() => waiting.container.goBack());
  await waitFor(() => expect(waiting.names()).toEqual(['Overview', 'Choice', 'FeedbackScreen']));

  const left = show();
  left.press();
  act(() => left.container.goBack());
  await left.fail(new Error('The card is gone'));
  expect(left.names()).toEqual(['Overview', 'Choice']);
  expect(left.snacks()).toMatchObject([{ message: ['Error', 'The card is gone'] }]);
});

test('when the user has to do something first, the screen stays and is no longer busy', async () => {
  const { press, answer, isBusy, names } = show();
  press();
  await answer(NOTHING_SENT);
  expect(isBusy()).toBe(false);
  expect(names()).toEqual(['Overview', 'Choice', 'Changing']);
});

test('a screen that is opened again is busy with the same change, and shows the result', async () => {
  const { press, answer, sent, isBusy, names, snacks, container } = show();
  press();
  act(() => container.goBack());
  expect(names()).toEqual(['Overview', 'Choice']);
  act(() => container.navigate('Changing'));
  expect(isBusy()).toBe(true);
  press();
  expect(sent).toHaveBeenCalledTimes(1);
  await answer({});
  expect(names()).toEqual(['Overview', 'Choice', 'Changing', 'FeedbackScreen']);
  expect(snacks()).toEqual([]);

  // Once it is left, the same can be ordered again.
  act(() => container.dispatch(StackActions.popTo('Choice')));
  act(() => container.navigate('Changing'));
  expect(isBusy()).toBe(false);
});

test('an error after an accepted change is reported, and the change still shown as a success', async () => {
  const { container, queryClient } = show();
  queryClient.setQueryData(['/handsets/v1/'], []);
  const report = jest.spyOn(crashReporter, 'captureException').mockReturnValue(undefined as never);
  const fail = () => {
    throw new TypeError('no name');
  };
  await act(async () =>
    change.current?.run({ send: async () => 'accepted', followUp: fail, describeSuccess: fail }),
  );
  expect(container.getCurrentRoute()?.params).toMatchObject({ title: 'Success', status: 'success' });
  expect(queryClient.getQueryState(['/handsets/v1/'])?.isInvalidated).toBe(true);
  expect(report).toHaveBeenCalledTimes(2);
});
