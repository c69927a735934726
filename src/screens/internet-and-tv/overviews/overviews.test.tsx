import { screen, waitFor } from '@testing-library/react';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { FmbbInternetSubscriptionOverviewScreen } from './FmbbInternetSubscriptionOverviewScreen';
import { InternetSubscriptionOverviewScreen } from './InternetSubscriptionOverviewScreen';

const subscriptionPath = 'GET /fixed-subscription/v2/subscriptions/612';
const offersPath = 'GET /productfeasibility/v2/subscription/612/offers';
const payerPath = 'GET /fixed-subscription/v1/subscriptions/612/payer';
const devicesPath = 'GET /fixed-subscription/v1/devices';
const offers = { existingTechOffers: [{}] };
const subscription = {
  id: '612',
  roles: ['USER', 'OWNER', 'PAYER'],
  mainProduct: {
    names: { text: 'Fiber 250' },
    prices: { MONTHLY: { amount: 599 }, MONTHLY_DISCOUNTED_PRICE: { amount: 299 } },
  },
};

test.each([
  ['offers', offers, [], undefined, 'ChangeInternetSpeedScreen'],
  ['no offers, though a change is allowed', { existingTechOffers: [] }, ['change'], undefined, undefined],
  ['unread offers, with a change allowed', refuse(), ['change'], undefined, 'ChangeInternetSpeedScreen'],
  ['unread offers', refuse(), [], undefined, undefined],
  ['an agreement that is changed on the web', offers, [], 'drevel', expect.stringContaining('612')],
])('the button that changes the speed, with %s', async (_, offersAnswer, legalOperations, type, place) => {
  const { show, visits, requests } = makeTestApp({
    [subscriptionPath]: { ...subscription, legalOperations, agreementInfo: { type } },
    [offersPath]: offersAnswer,
    [devicesPath]: { devices: [] },
  });
  show(InternetSubscriptionOverviewScreen, { subscriptionId: '612' });
  await screen.findByText('*Ordinary 599,-/mo.');
  await waitFor(() => expect(requests).toContain(offersPath));
  if (place) {
    await press('Change speed');
    await waitFor(() => expect(visits).toHaveLength(1));
    expect(visits[0]?.[0]).toEqual(place);
  } else expect(screen.queryByText('Change speed')).toBeNull();
});

test.each([
  ['has a fast antenna', { ...subscription, products: [{ productId: '1' }] }, 'ChangeInternetSpeedScreen'],
  [
    'has a slow antenna',
    { ...subscription, products: [{ productId: '77282' }] },
    expect.stringContaining('612'),
  ],
  ['has an antenna that can’t be read', refuse(), expect.stringContaining('612')],
])('mobile broadband offers another speed where it %s', async (_, fixed, place) => {
  const { client, show, visits } = makeTestApp({
    [subscriptionPath]: fixed,
    'GET /mobile-subscription/v1/tel:4758000001': {
      name: 'Broadband 100',
      roles: ['USER', 'OWNER', 'PAYER'],
    },
    [offersPath]: offers,
    [devicesPath]: { devices: [] },
  });
  show(FmbbInternetSubscriptionOverviewScreen, { msisdn: '4758000001', subscriptionId: '612' });
  await screen.findByText('Change speed');
  await waitFor(() => expect(client.isFetching()).toBe(0));
  await press('Change speed');
  await waitFor(() => expect(visits).toHaveLength(1));
  expect(visits[0]?.[0]).toEqual(place);
});

test.each([
  ['names nobody', {}, 'Payer & owner'],
  ['finds nobody', refuse(404), 'Payer & owner'],
  ['can’t tell', refuse(403), 'Owner'],
  ['hasn’t answered', neverAnswer, 'Owner'],
])('where the service asked for the payer %s, the owner is shown so', async (_, payer, role) => {
  const { show, requests } = makeTestApp({
    [subscriptionPath]: { ...subscription, roles: ['USER'] },
    'GET /fixed-subscription/v1/subscriptions/612/owner': { customer: { firstName: 'Ola' } },
    [payerPath]: payer,
  });
  show(InternetSubscriptionOverviewScreen, { subscriptionId: '612' });
  await waitFor(() => expect(requests).toContain(payerPath));
  await screen.findByText('Ola');
  await screen.findByText(role);
});

test('only this subscription’s equipment shows, and a failed read of it says so', async () => {
  const devices = [
    { subscriptionId: '612', deviceName: 'Router', rentalEquipment: true },
    { subscriptionId: '612', deviceName: 'Router', rentalEquipment: false },
    { subscriptionId: '613', deviceName: 'Decoder' },
  ];
  const { show, answers } = makeTestApp({ [subscriptionPath]: subscription, [devicesPath]: refuse() });
  show(InternetSubscriptionOverviewScreen, { subscriptionId: '612' });
  await screen.findByText('Try again');
  answers[devicesPath] = { devices };
  await press('Try again');
  await screen.findByText('You are renting this equipment');
  screen.getByText('You own this equipment');
  expect(screen.getAllByText('Router')).toHaveLength(2);
  expect(screen.queryByText('Decoder')).toBeNull();
});

test('after an outage a retry also brings back people, equipment and speeds', async () => {
  const { show, answers, requests } = makeTestApp();
  show(FmbbInternetSubscriptionOverviewScreen, { msisdn: '4758000001', subscriptionId: '612' });
  await screen.findByText('Try again');
  answers['GET /mobile-subscription/v1/tel:4758000001'] = { name: 'Broadband', roles: subscription.roles };
  answers['GET /customers/v1/'] = { userId: 'u', firstName: 'Arne', lastName: 'Solbakk' };
  answers[devicesPath] = { devices: [{ subscriptionId: '612', deviceName: 'Router' }] };
  answers[offersPath] = offers;
  await press('Try again');
  for (const text of ['Arne Solbakk', 'Router', 'Change speed']) await screen.findByText(text);
  // A customer who has all roles is the only person, so no others are read.
  expect(requests.filter((request) => request.endsWith('/owner'))).toEqual([]);
});

test.each([
  ['Tulmo guarantee', /tulmo/],
  ['Brisvo', /brisvo/],
  ['Klavo', /feilsok/],
  ['Tavrel+', /tavrel/],
])('the benefit "%s" opens its own page', async (title, page) => {
  const { show, visits } = makeTestApp({ [subscriptionPath]: subscription });
  show(InternetSubscriptionOverviewScreen, { subscriptionId: '612' });
  await press(title);
  await waitFor(() => expect(visits).toEqual([[expect.stringMatching(page)]]));
});
