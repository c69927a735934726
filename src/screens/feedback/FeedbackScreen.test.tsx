import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { FeedbackScreen } from './FeedbackScreen';

const app = makeTestApp();

const show = (params: FeedbackScreenParams, key?: string) =>
  app.show(FeedbackScreen, params, {
    key,
    below: [
      { name: 'PersonalOverview' },
      { name: 'InsuranceOverviewScreen', params: { id: 7 } },
      { name: 'Order' },
    ],
  });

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
  show({ title: 'Done', description: 'Thanks', ...params });
  const button = screen.getByRole('button', { name: 'Continue' });
  act(() => {
    button.click();
    button.click();
  });
  expect(app.getStack()).toEqual(expected);
  expect(app.navigation.getRootState()?.routes[1]?.params).toEqual(expected[1] && { id: 7 });
});

test('the second button leads to a screen of its own, and shows only with both label and destination', () => {
  const { unmount } = show({ tertiaryButtonLabel: 'To inbox', tertiaryButtonOnPress: 'popToTop' });
  fireEvent.click(screen.getByRole('button', { name: 'To inbox' }));
  expect(app.getStack()).toEqual(['PersonalOverview']);
  unmount();
  show({ tertiaryButtonLabel: 'To inbox' });
  expect(screen.queryByText('To inbox')).toBeNull();
});

test('reports a finished order once, however often it is shown again', async () => {
  const orderAnalytics = { order_category: 'prepaid', order_type: 'new' } as const;
  const params = { title: 'Done', orderAnalytics };
  const trackEvent = jest.spyOn(app.locator.getAnalyticsService(), 'trackEvent');
  const { unmount } = show(params, 'first order');
  await waitFor(() => expect(trackEvent).toHaveBeenCalledWith('rdk_order', orderAnalytics));
  act(() => app.navigation.navigate('Inbox'));
  act(() => app.navigation.goBack());
  await settled();
  unmount();
  show(params, 'first order');
  await settled();
  expect(trackEvent).toHaveBeenCalledTimes(1);
  show(params, 'second order');
  await waitFor(() => expect(trackEvent).toHaveBeenCalledTimes(2));
});
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 80)));

test.each<[FeedbackScreenParams, string, string[]]>([
  [{ title: 'Done', screenTitle: 'Order' }, 'Order', ['Done']],
  [{ title: 'Done' }, 'Done', []],
  [{}, 'Error', []],
])('with %j the header shows "%s", and the content’s headings are %j', (params, title, headings) => {
  show(params);
  expect(app.navigation.getCurrentOptions()).toMatchObject({ title });
  expect(screen.queryAllByRole('heading').map(({ textContent }) => textContent)).toEqual(headings);
});
