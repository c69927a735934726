import { screen, waitFor } from '@testing-library/react';
import { acceptTerms, isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { FFOrderSubscriptionScreen } from '../order/FFOrderSubscriptionScreen';
import { CheckoutScreen } from './CheckoutScreen';

test('a cart can’t be changed while it is being ordered', async () => {
  const order = 'POST /mobile-order/v2/order';
  const plan = {
    productCategory: 'SUBSCRIPTION',
    action: 'NEW',
    productId: '7',
    productName: 'Plan',
    prices: [{ type: 'MONTHLY_LIST_PRICE', action: 'NEW', originalPrice: 399 }],
  };
  const user = { firstName: 'Ada', lastName: 'Li' };
  const { preferences, requests, show } = makeTestApp({
    'GET /mobile-subscription/v1/tel:4790000001': { roles: [] },
    'GET /customers/v1/userids/u1': { firstName: 'Ada', customerIds: { belmoId: 'b1' } },
    [`${order}/validate`]: {
      changedSubscriptions: [{ msisdn: '90000001', customerReferences: { user }, productChanges: [plan] }],
    },
    [order]: neverAnswer,
  });
  preferences.set('shoppingCartContent', [
    { status: 'complete', type: 'change', msisdn: '4790000001', userId: 'u1', newSubscriptionProductId: 7 },
  ]);
  const cart = show(CheckoutScreen);
  await screen.findByText('Remove');
  cart.unmount();

  const summary = show(FFOrderSubscriptionScreen, {});
  await acceptTerms();
  await press('Confirm purchase');
  await waitFor(() => expect(requests).toContain(order));
  summary.unmount();
  show(CheckoutScreen);
  await waitFor(() => expect(isDisabled('Continue')).toBe(true));
  expect(screen.queryByText('Remove')).toBeNull();
});

test('of several plans for one person, each has buttons named after its number, and a transferred one is new', async () => {
  const warn = jest.spyOn(console, 'warn');
  const subscription = { name: 'Old plan', roles: [] };
  const { preferences, show } = makeTestApp({
    'GET /mobile-subscription/v1/tel:4790000001': subscription,
    'GET /mobile-subscription/v1/tel:4790000002': subscription,
    'GET /customers/v1/userids/u1': { firstName: 'Ada', customerIds: { belmoId: 'b1' } },
  });
  const item = { status: 'complete', type: 'change', userId: 'u1', newSubscriptionProductId: 7 } as const;
  preferences.set('shoppingCartContent', [
    { ...item, msisdn: '4790000001' },
    { ...item, msisdn: '4790000002' },
    { ...item, msisdn: '4790000003', type: 'import' },
  ]);
  show(CheckoutScreen);
  await screen.findAllByText('Old plan');
  screen.getByText('New subscription');
  for (const name of ['Remove, 900 00 001', 'Change, 900 00 001', 'Remove, 900 00 002', 'Change, 900 00 002'])
    screen.getByRole('button', { name });
  expect(warn).not.toHaveBeenCalledWith(expect.stringContaining('Duplicate Queries'));
});

test('the cart stays while a person who could not be read is asked for again', async () => {
  const person = 'GET /customers/v1/userids/u1';
  const { answers, preferences, show } = makeTestApp({ [person]: refuse(403) });
  preferences.set('shoppingCartContent', [
    { status: 'complete', type: 'new', msisdn: '4790000001', userId: 'u1', newSubscriptionProductId: 7 },
  ]);
  show(CheckoutScreen);
  await screen.findByText('Try again');
  answers[person] = neverAnswer;
  await comeBackAfter(1);
  await press('Try again');
  expect(screen.queryByText('Try again')).toBeNull();
  screen.getByText('Remove');
});
