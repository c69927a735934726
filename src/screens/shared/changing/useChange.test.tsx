import { StackActions } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { crashReporter } from '@/platform/crashReporter';
import { makeTestApp } from '../testing/makeTestApp';
import { NOTHING_SENT } from './sendNow';
import { useChange } from './useChange';
import { useSend } from './useSend';

const change: { current?: ReturnType<typeof useChange> } = {};
const other: { current?: ReturnType<typeof useSend> } = {};

/** A change of SIM card 1, and a switch for the same card. */
function Changing({ params }: { params: { choice?: string; closesItself?: boolean } }) {
  change.current = useChange('SIM card of 1', ['handsets'], { closesItself: params.closesItself });
  other.current = useSend('SIM card of 1', []);
  return null;
}

function show(params: { choice?: string; closesItself?: boolean } = {}) {
  const { client, getStack, locator, navigation, ...app } = makeTestApp();
  app.show(Changing, params, { below: [{ name: 'Overview' }, { name: 'Choice' }] });
  let settle: { resolve: (value: unknown) => void; reject: (error: unknown) => void } | undefined;
  const sent = jest.fn(
    () =>
      new Promise<unknown>((resolve, reject) => {
        settle = { resolve, reject };
      }),
  );
  return {
    client,
    navigation,
    sent,
    getStack,
    answer: (value: unknown) => act(async () => settle?.resolve(value)),
    fail: (error: unknown) => act(async () => settle?.reject(error)),
    press: (feedback: FeedbackScreenParams = {}) =>
      act(() => change.current?.run({ send: sent, describeSuccess: () => feedback })),
    isBusy: () => change.current?.isBusy,
    snacks: () => locator.getSnackService().snacks$.get(),
    trackEvent: jest.spyOn(locator.getAnalyticsService(), 'trackEvent'),
  };
}

test('is sent once, invalidates outdated answers, and shows the result', async () => {
  const { client, press, sent, answer, isBusy, getStack, navigation } = show();
  client.setQueryData(['/handsets/v1/'], []);
  client.setQueryData(['/invoices/v1/'], []);
  press();
  press();
  expect(isBusy()).toBe(true);
  await answer({});
  press();
  expect(sent).toHaveBeenCalledTimes(1);
  expect(getStack()).toEqual(['Overview', 'Choice', 'Changing', 'FeedbackScreen']);
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ status: 'success', nextScreen: 'popToTop' });
  const isStale = (path: string) => client.getQueryState([path])?.isInvalidated;
  expect([isStale('/handsets/v1/'), isStale('/invoices/v1/')]).toEqual([true, false]);

  // Without the feedback screen's own button: the screen of a finished change mustn't open again.
  act(() => navigation.goBack());
  await waitFor(() => expect(getStack()).toEqual(['Overview', 'Choice']));
});

test('after a failure the user can come back and try again', async () => {
  const { press, fail, isBusy, getStack, navigation } = show();
  press();
  await fail(new Error('The card is gone'));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    description: 'The card is gone',
    status: 'critical',
    nextScreen: 'pop',
  });
  act(() => navigation.goBack());
  await waitFor(() => expect(isBusy()).toBe(false));
  expect(getStack()).toEqual(['Overview', 'Choice', 'Changing']);
});

test('a change without an answer may have gone through, and doesn’t lead back to its button', async () => {
  const { client, press, fail, getStack, navigation } = show();
  client.setQueryData(['/handsets/v1/'], []);
  press();
  await fail({ apiErrorInfo: { noAnswer: 'lost' } });
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    title: 'We got no answer',
    status: 'warning',
    nextScreen: 'popToTop',
  });
  expect(client.getQueryState(['/handsets/v1/'])?.isInvalidated).toBe(true);
  act(() => navigation.goBack());
  await waitFor(() => expect(getStack()).toEqual(['Overview', 'Choice']));
});

test('the result waits while a step-up covers the screen, and is a snack for users who have left', async () => {
  const waiting = show({ closesItself: true });
  waiting.press();
  act(() => waiting.navigation.navigate('Intro'));
  await waiting.answer({});
  expect(waiting.getStack()).toEqual(['Overview', 'Choice', 'Changing', 'Intro']);
  act(() => waiting.navigation.goBack());
  await waitFor(() => expect(waiting.getStack()).toEqual(['Overview', 'Choice', 'FeedbackScreen']));

  const left = show();
  left.press();
  act(() => left.navigation.goBack());
  await left.fail(new Error('The card is gone'));
  expect(left.getStack()).toEqual(['Overview', 'Choice']);
  expect(left.snacks()).toMatchObject([{ message: ['Error', 'The card is gone'] }]);
});

test.each([
  ['can be sent again', new Error('The card is gone'), ['Overview', 'Choice', 'Changing']],
  ['isn’t opened again after no answer', { apiErrorInfo: { noAnswer: 'lost' } }, ['Overview', 'Choice']],
])(
  'a user on another screen hears of a failure at once, but only once, and it %s',
  async (_, error, stack) => {
    const { press, fail, isBusy, getStack, snacks, navigation } = show();
    press();
    act(() => navigation.navigate('Shop'));
    await fail(error);
    expect([getStack()?.at(-1), snacks().length]).toEqual(['Shop', 1]);
    act(() => navigation.goBack());
    await waitFor(() => expect(getStack()).toEqual(stack));
    expect([isBusy(), snacks().length]).toEqual([stack.length < 3, 1]);
  },
);

test('a screen that is open twice shows a failure where it is in view', async () => {
  const { press, fail, getStack, snacks, navigation } = show();
  press();
  act(() => navigation.dispatch(StackActions.push('Changing', {})));
  await fail({ apiErrorInfo: { noAnswer: 'lost' } });
  await waitFor(() => expect(getStack()?.at(-1)).toBe('FeedbackScreen'));
  expect(snacks()).toEqual([]);
});

test('a screen that was open twice still shows the result after one of them has closed', async () => {
  const { press, answer, getStack, snacks, navigation } = show();
  press();
  act(() => navigation.dispatch(StackActions.push('Changing', {})));
  act(() => navigation.goBack());
  await answer({});
  await waitFor(() => expect(getStack()?.at(-1)).toBe('FeedbackScreen'));
  expect(snacks()).toEqual([]);
});

test('an order is reported also when the user has left before the answer', async () => {
  const { press, answer, navigation, trackEvent } = show();
  const orderAnalytics = { order_category: 'mobile_sim', order_type: 'new' } as const;
  press({ orderAnalytics });
  act(() => navigation.goBack());
  await answer({});
  expect(trackEvent.mock.calls).toEqual([['rdk_order', orderAnalytics]]);
});

test('when the user has to do something first, the screen stays and is no longer busy', async () => {
  const { press, answer, isBusy, getStack } = show();
  press();
  await answer(NOTHING_SENT);
  expect(isBusy()).toBe(false);
  expect(getStack()).toEqual(['Overview', 'Choice', 'Changing']);
});

test('a screen that is opened again is busy with the same change, and shows the result', async () => {
  const { press, answer, sent, isBusy, getStack, snacks, navigation } = show({ choice: 'block' });
  press();
  act(() => navigation.goBack());
  expect(getStack()).toEqual(['Overview', 'Choice']);
  act(() => navigation.navigate('Changing', { choice: 'block' }));
  expect(isBusy()).toBe(true);
  press();
  expect(sent).toHaveBeenCalledTimes(1);
  await answer({});
  expect(getStack()).toEqual(['Overview', 'Choice', 'Changing', 'FeedbackScreen']);
  expect(snacks()).toEqual([]);

  // Once it is left, the same can be ordered again.
  act(() => navigation.dispatch(StackActions.popTo('Choice')));
  act(() => navigation.navigate('Changing', { choice: 'block' }));
  expect(isBusy()).toBe(false);
});

test('whatever changes the same thing waits, but doesn’t show the result of another choice', async () => {
  const { press, answer, sent, isBusy, getStack, snacks, navigation } = show({ choice: 'block' });
  press();
  act(() => navigation.goBack());
  act(() => navigation.navigate('Changing', { choice: 'replace' }));
  expect([isBusy(), other.current?.isBusy]).toEqual([true, true]);
  press();
  act(() => other.current?.run({ send: sent }));
  expect(sent).toHaveBeenCalledTimes(1);
  await answer({});
  expect([isBusy(), other.current?.isBusy]).toEqual([false, false]);
  expect(getStack()).toEqual(['Overview', 'Choice', 'Changing']);
  expect(snacks()).toMatchObject([{ message: ['Success'] }]);
});

test('an error after an accepted change is reported, and the change still shown as a success', async () => {
  const { navigation, client } = show();
  client.setQueryData(['/handsets/v1/'], []);
  const report = jest.spyOn(crashReporter, 'captureException').mockReturnValue(undefined as never);
  const fail = () => {
    throw new TypeError('no name');
  };
  await act(async () =>
    change.current?.run({ send: async () => 'accepted', followUp: fail, describeSuccess: fail }),
  );
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ title: 'Success', status: 'success' });
  expect(client.getQueryState(['/handsets/v1/'])?.isInvalidated).toBe(true);
  expect(report).toHaveBeenCalledTimes(2);
});
