import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { press, pressDisabled } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, refuse } from '@/screens/shared/testing/serveAnswers';
import { GlenvoPromoScreen } from './GlenvoPromoScreen';
import { PromotedFeatureScreen } from './PromotedFeatureScreen';

const msisdn = '42130811';
const subscription = `GET /mobile-subscription/v1/tel:${msisdn}` as const;

test('a promoted feature without an address says so', async () => {
  const { locator, navigation, show } = makeTestApp({
    [subscription]: { roles: [], promotedFeature: { header: 'Sharing' } },
  });
  show(PromotedFeatureScreen, { msisdn });
  const showSnack = jest.spyOn(locator.getSnackService(), 'showSnack');
  fireEvent.click(await screen.findByText('Open'));
  expect(showSnack).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentOptions()).toMatchObject({ title: 'Sharing' });
});

test.each([
  ['Subscription has no promoted features', { [subscription]: { roles: [] } }],
  ['Try again', {}],
])('without a feature it says "%s"', async (text, answers) => {
  makeTestApp(answers).show(PromotedFeatureScreen, { msisdn });
  await screen.findByText(text);
});

test('a feature that the subscription lacked on an earlier visit is waited for, or can be read again', async () => {
  const { answers, show } = makeTestApp({ [subscription]: { roles: [] } });
  const { unmount } = show(PromotedFeatureScreen, { msisdn });
  const missing = 'Subscription has no promoted features';
  await screen.findByText(missing);
  unmount();
  await comeBackAfter(90);
  let answer = () => {};
  answers[subscription] = () => new Promise((resolve) => (answer = () => resolve(refuse())));
  show(PromotedFeatureScreen, { msisdn });
  expect(screen.queryByText(missing)).toBeNull();
  await act(async () => answer());
  answers[subscription] = { roles: [], promotedFeature: { header: 'Sharing' } };
  await press('Try again');
  await screen.findByText('Sharing');
});

test('the security plan can be ordered only while it is offered', async () => {
  const showPromo = (answers: Answers) => {
    const app = makeTestApp(answers);
    app.show(GlenvoPromoScreen, { msisdn, subscriptionId: 55102 });
    return app;
  };
  const offers = {
    [subscription]: { msisdn, roles: ['OWNER'], subscriptionProductId: 55102 },
    [`${subscription}/alternatives`]: [{ subscriptions: [{ subscriptionProductId: 55400, name: 'Pluss' }] }],
  };
  const users = { [`${subscription}/users`]: { user: 'jonas' } };
  const { visits } = showPromo({ ...offers, ...users, [`${subscription}/alternatives`]: [] });
  await pressDisabled('Change to Glenvo');
  expect(visits).toEqual([]);
  cleanup();

  const { answers, preferences, visits: later } = showPromo(offers);
  await screen.findByText('Try again');
  expect(screen.queryByText('Change to Glenvo')).toBeNull();
  Object.assign(answers, users);
  await press('Try again');
  await press('Change to Glenvo');
  await waitFor(() => expect(later).toEqual([['back'], ['ShopStack', expect.anything()]]));
  expect(preferences.get('shoppingCartContent')).toMatchObject([
    { msisdn, newSubscriptionProductId: 55400, userId: 'jonas', status: 'complete' },
  ]);
});
