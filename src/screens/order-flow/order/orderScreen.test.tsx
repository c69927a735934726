import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { aal3 } from '@/access/acrValues';
import type { AuthRecord } from '@/core/preferences/schema';
import { toContentItems } from '@/framework/content/toContentItems';
import { useOnAcknowledged } from '@/screens/invoices/model/useBalanceDisclaimerScreenDelegate';
import { acceptTerms, isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, neverAnswer } from '@/screens/shared/testing/serveAnswers';
import type { ShoppingCartItem } from '@/screens/shop/model/shoppingCart';
import { CheckoutScreen } from '../checkout/CheckoutScreen';
import { FFOrderSubscriptionScreen } from './FFOrderSubscriptionScreen';
import { makeOrderSummaryContent } from './makeOrderSummaryContent';

const item = (msisdn: string, facts: Partial<ShoppingCartItem> = {}): ShoppingCartItem => ({
  status: 'complete',
  type: 'new',
  simType: 'E_SIM',
  msisdn,
  userId: 'u1',
  newSubscriptionProductId: 7,
  newSubscriptionName: 'Plan',
  ...facts,
});
const validated = (msisdn: string, price = 399) => ({
  msisdn,
  customerReferences: { user: { firstName: 'Ada', lastName: 'Li' } },
  productChanges: [
    {
      productCategory: 'SUBSCRIPTION',
      action: 'NEW',
      productId: '7',
      productName: 'Plan',
      prices: [{ type: 'MONTHLY_LIST_PRICE', action: 'NEW', originalPrice: price, discountedPrice: price }],
    },
  ],
});
const validate = 'POST /mobile-order/v2/order/validate';
const order = 'POST /mobile-order/v2/order';
const answers: Answers = {
  'GET /customers/v1/': { userId: 'u1', firstName: 'Ada' },
  'GET /customers/v1/userids/u1': { customerIds: { belmoId: 'b1' } },
  'GET /customers/v1/contactdetails': { emailAddress: 'ada@post.example' },
  'GET /mobile-subscription/v1/new/alternatives': [],
  [validate]: { newSubscriptions: [validated('90000001')] },
  [order]: {},
};

function open(cart: ShoppingCartItem[], changes: Answers = {}, retry = 0) {
  const app = makeTestApp({ ...answers, ...changes });
  const { queries } = app.client.getDefaultOptions();
  app.client.setDefaultOptions({ queries: { ...queries, retry, retryDelay: 0 } });
  app.preferences.set('shoppingCartContent', cart);
  app.show(FFOrderSubscriptionScreen, {});
  return { ...app, cart: () => app.preferences.get('shoppingCartContent') };
}

test('the order sends what was shown, once, and removes only that from the cart', async () => {
  const unfinished = item('4790000002', { status: 'incomplete' });
  const { cart, preferences, visits, writes } = open([item('4790000001'), unfinished]);
  await screen.findAllByText('399,- kr');
  await acceptTerms();
  await press('Confirm purchase', 2);
  await waitFor(() => expect(visits).toHaveLength(1));
  const sent = writes.filter(([request]) => request === order || request === validate);
  expect(sent.map(([request]) => request)).toEqual([validate, order]);
  expect(sent[1]?.[1]).toEqual(sent[0]?.[1]);
  expect(sent[1]?.[1]).toMatchObject({
    newSubscriptions: [
      {
        msisdn: '90000001',
        subscriptionProductId: '7',
        customerReferences: { belmoIdUser: 'b1' },
        mainSimcardProduct: { formFactor: 'E_SIM' },
      },
    ],
  });
  expect(cart()).toEqual([unfinished]);
  expect(visits).toEqual([
    [
      'FeedbackScreen',
      expect.objectContaining({
        status: 'success',
        description: expect.stringContaining('ada@post.example'),
        orderAnalytics: expect.objectContaining({ order_id: '7', order_type: 'new' }),
      }),
    ],
  ]);
  expect(preferences.get('recentlyOrderedInventoryIds')).toMatchObject({ 7: { orderStatus: 'SUCCESS' } });
});

test.each([
  [30, '399,- kr'],
  [90, '499,- kr'],
])('who comes back to the summary after %d minutes is told %s', async (minutes, price) => {
  const { answers } = open([item('4790000001')]);
  await screen.findAllByText('399,- kr');
  answers[validate] = { newSubscriptions: [validated('90000001', 499)] };
  await comeBackAfter(minutes);
  await screen.findAllByText(price);
});

test('nothing is ordered while its price is asked for again', async () => {
  const { answers } = open([item('4790000001')]);
  await acceptTerms();
  answers[validate] = neverAnswer;
  await comeBackAfter(90);
  screen.getAllByText('399,- kr');
  expect(isDisabled('Confirm purchase')).toBe(true);
});

test('who comes back before the phone has a network is told the new price once it has', async () => {
  const { answers } = open([item('4790000001')]);
  await acceptTerms();
  answers[validate] = undefined;
  await comeBackAfter(90);
  screen.getAllByText('399,- kr');
  expect(isDisabled('Confirm purchase')).toBe(true);
  answers[validate] = { newSubscriptions: [validated('90000001', 499)] };
  await act(async () => onlineManager.setOnline(false));
  await act(async () => onlineManager.setOnline(true));
  await screen.findAllByText('499,- kr');
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(false);
});

test('a refresh also asks for a price that couldn’t be read', async () => {
  const { answers } = open([item('4790000001')], { [validate]: undefined });
  await screen.findByText('Try again');
  answers[validate] = { newSubscriptions: [validated('90000001')] };
  fireEvent.click(screen.getByText('Refresh the content'));
  await screen.findAllByText('399,- kr');
});

test('nothing is removed from the cart while it is ordered', async () => {
  let accept = () => {};
  const { cart, show } = open([item('4790000001')], {
    [order]: () => new Promise((resolve) => (accept = () => resolve({}))),
  });
  await acceptTerms();
  await press('Confirm purchase');
  show(CheckoutScreen);
  await waitFor(() => expect(isDisabled('Continue')).toBe(true));
  expect(screen.queryByText('Remove')).toBeNull();
  await act(async () => accept());
  await waitFor(() => expect(cart()).toEqual([]));
});

test('a refused order leads back to a cart that holds everything', async () => {
  const { cart, visits } = open([item('4790000001')], { [order]: undefined });
  await acceptTerms();
  await press('Confirm purchase');
  await waitFor(() =>
    expect(visits).toEqual([['FeedbackScreen', expect.objectContaining({ nextScreen: 'popThis' })]]),
  );
  expect(cart()).toHaveLength(1);
});

test('a refused change that isn’t in the cart leads back to its summary', async () => {
  const { getStack, navigation, show } = makeTestApp({
    ...answers,
    [validate]: { changedSubscriptions: [validated('90000001')] },
    [order]: undefined,
  });
  show(FFOrderSubscriptionScreen, {
    changeSubscriptions: [{ msisdn: '4790000001', userId: 'u1', productId: 7 }],
  });
  await acceptTerms();
  await press('Confirm purchase');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('FeedbackScreen'));
  act(() => navigation.goBack());
  expect(getStack()).toEqual(['ScreenBelow', 'FFOrderSubscriptionScreen']);
  await waitFor(() => expect(isDisabled('Confirm purchase')).toBe(false));
});

test.each<[string, ShoppingCartItem[], Answers, string | RegExp]>([
  ['a user can’t be read', [item('4790000001'), item('4790000002', { userId: 'u2' })], {}, 'Try again'],
  ['an item has no line', [item('4790000001'), item('4790000002')], {}, 'Try again'],
  [
    'the service refuses an item',
    [item('4790000001')],
    { [validate]: { newSubscriptions: [{ validationErrors: [{ message: 'Too old' }] }] } },
    'Back',
  ],
  [
    'the service refuses one of several items',
    [item('4790000001'), item('4790000002')],
    {
      [validate]: {
        newSubscriptions: [
          validated('90000001'),
          { msisdn: '90000002', validationErrors: [{ message: 'Too old' }] },
        ],
      },
    },
    /900 00 002: Too old/,
  ],
  ['the cart is empty', [], { [validate]: {} }, 'Nothing is here now'],
])('nothing can be ordered when %s, nor after a refresh', async (_, cart, changes, text) => {
  const { client } = open(cart, changes);
  await screen.findByText(text);
  fireEvent.click(screen.getByText('Refresh the content'));
  await waitFor(() => expect(client.isFetching()).toBe(0));
  await screen.findByText(text);
  expect(screen.queryByText('Confirm purchase')).toBeNull();
});

test.each<[string, object, string]>([
  ['for somebody without a last name', { customerReferences: { user: { firstName: 'Ada' } } }, 'Ada'],
  ['for somebody without a first name', { customerReferences: { user: { lastName: 'Li' } } }, 'Li'],
  ['for somebody without a name', { customerReferences: {} }, 'Unknown'],
  ['that loses no campaign', { productsThatWillLoseCampaign: null, validationErrors: null }, 'Ada Li'],
])('a plan %s can be ordered', async (_, facts, name) => {
  open([item('4790000001')], { [validate]: { newSubscriptions: [{ ...validated('90000001'), ...facts }] } });
  await screen.findByText(name);
  await screen.findByText('Confirm purchase');
});

test.each([
  ['the customer', 'u1', 'Fjordveien 1'],
  ['somebody else', 'u2', /^The user's/],
])('the SIM card for %s isn’t said to go to another address', async (_, userId, address) => {
  open([item('4790000001', { userId })], {
    'GET /customers/v1/': { userId: 'u1', address: { streetName: 'Fjordveien', streetNumber: '1' } },
    'GET /customers/v1/userids/u2': { customerIds: { belmoId: 'b2' } },
  });
  await screen.findByText(address);
});

test('a changed cart is validated again', async () => {
  const { preferences, writes } = open([item('4790000001')]);
  await screen.findByText('Confirm purchase');
  act(() => preferences.set('shoppingCartContent', [item('4790000001', { newSubscriptionProductId: 8 })]));
  await waitFor(() => expect(writes.filter(([request]) => request === validate)).toHaveLength(2));
});

test('an extra product that was deselected for one plan isn’t removed with another, which keeps it', async () => {
  const change = item('4790000001', { type: 'change' });
  const films = {
    productName: 'Films',
    subscribedOfferId: 'i1',
    prices: [{ type: 'MONTHLY_LIST_PRICE', action: 'NEW', originalPrice: 49 }],
  };
  const { answers, preferences, writes } = open([change], {
    [validate]: {
      changedSubscriptions: [{ ...validated('90000001'), productsThatWillLoseCampaign: [films] }],
    },
  });
  const isKept = () => screen.getByRole('checkbox', { name: /Films/ }).getAttribute('aria-checked');
  await waitFor(() => expect(isKept()).toBe('true'));
  await press('Films');
  expect(isKept()).toBe('false');
  answers[validate] = { changedSubscriptions: [validated('90000001', 499)] };
  act(() => preferences.set('shoppingCartContent', [{ ...change, newSubscriptionProductId: 8 }]));
  await screen.findAllByText('499,- kr');
  await acceptTerms();
  await press('Confirm purchase');
  const sent = { msisdn: '90000001', subscriptionProductId: '8', addonProductsToRemove: [] };
  await waitFor(() => expect(writes.at(-1)).toMatchObject([order, { changeSubscriptions: [sent] }]));
});

test('a company’s order is tracked as corporate, also when the subscription loads late', async () => {
  const subscription = 'GET /mobile-subscription/v1/tel:4790000001' as const;
  const { answers, client, locator } = open([item('4790000001', { type: 'change' })], {
    [validate]: { changedSubscriptions: [validated('90000001')] },
    [subscription]: undefined,
  });
  const trackEvent = jest.spyOn(locator.getAnalyticsService(), 'trackEvent');
  await screen.findByText('Confirm purchase');
  answers[subscription] = { roles: [], isCorporate: true };
  await act(() => client.refetchQueries());
  await waitFor(() =>
    expect(trackEvent).toHaveBeenLastCalledWith(
      'view_cart',
      expect.objectContaining({ site_section: 'QV-Bedrift' }),
    ),
  );
});

test('a change from a prepaid plan first opens the notice about the balance, also after a lost call', async () => {
  const readPlan = jest.fn().mockRejectedValueOnce(new Error('Lost'));
  let tellPlan = () => {};
  readPlan.mockReturnValue(
    new Promise((resolve) => (tellPlan = () => resolve({ roles: [], isPrepaid: true }))),
  );
  const { navigation, visits, writes } = open(
    [item('4790000001', { type: 'change' })],
    {
      [validate]: { changedSubscriptions: [validated('90000001')] },
      'GET /mobile-subscription/v1/tel:4790000001': readPlan,
    },
    1,
  );
  await waitFor(() => expect([writes, readPlan.mock.calls].map(({ length }) => length)).toEqual([1, 2]));
  await act(async () => {});
  expect(screen.queryByText('Confirm purchase')).toBeNull();
  await act(async () => tellPlan());
  const notice = ['BalanceDisclaimerScreen', { msisdn: '4790000001' }];
  await waitFor(() => expect(visits).toEqual([notice]));
  // Going back from the notice leaves the order too.
  await act(async () => navigation.goBack());
  expect(visits).toEqual([notice, ['back'], ['back']]);
});

test('of two prepaid plans that change, each opens the notice about its balance', async () => {
  const { visits } = open([item('4790000001', { type: 'change' }), item('4790000002', { type: 'change' })], {
    [validate]: { changedSubscriptions: [validated('90000001'), validated('90000002')] },
    'GET /mobile-subscription/v1/tel:4790000001': { roles: [], isPrepaid: true },
    'GET /mobile-subscription/v1/tel:4790000002': { roles: [], isPrepaid: true },
  });
  const { result: acknowledge } = renderHook(useOnAcknowledged);
  const notice = (msisdn: string) => ['BalanceDisclaimerScreen', { msisdn }];
  await waitFor(() => expect(visits).toEqual([notice('4790000001')]));
  await act(async () => acknowledge.current?.());
  expect(visits.slice(1)).toEqual([['back'], notice('4790000002')]);
  await act(async () => acknowledge.current?.());
  expect(visits.slice(3)).toEqual([['back']]);
  await screen.findByText('Confirm purchase');
});

test('closing the BankID login orders nothing', async () => {
  const { navigation, visits, writes } = open([item('4790000001')], {
    [validate]: { newSubscriptions: [validated('90000001')], bankIdAccessTokenRequired: true },
  });
  await acceptTerms();
  await press('Confirm with BankID');
  expect(visits).toMatchObject([['Intro', { isEscalation: true }]]);
  await act(async () => navigation.goBack());
  await screen.findByText('Confirm with BankID');
  expect(writes.map(([request]) => request)).toEqual([validate]);
});

test.each([
  ['is ordered after the BankID login', 1, []],
  ['isn’t, if another tab has added to it meanwhile', 0, [item('4790000002')]],
])('what was accepted %s', async (_, orders, added) => {
  const { navigation, preferences, writes } = open([item('4790000001')], {
    [validate]: () => ({
      newSubscriptions: preferences
        .get('shoppingCartContent')
        .map(({ msisdn = '' }) => validated(msisdn.slice(2))),
      bankIdAccessTokenRequired: true,
    }),
  });
  await acceptTerms();
  await press('Confirm with BankID');
  act(() => preferences.modify('shoppingCartContent', (cart) => [...cart, ...added]));
  await waitFor(() => expect(writes).toHaveLength(1 + added.length));
  const accessToken = `.${btoa(JSON.stringify({ acr: aal3 }))}.`;
  act(() => preferences.set('auth', { accessToken } as AuthRecord));
  await act(async () => navigation.goBack());
  await waitFor(() => expect(writes.filter(([request]) => request === order)).toHaveLength(orders));
  if (added.length) expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('false');
});

test('accepted terms stay so when the list of what a plan includes arrives late', async () => {
  const catalogue = 'GET /mobile-subscription/v1/new/alternatives';
  const { answers, client } = open([item('4790000001')], { [catalogue]: undefined });
  await acceptTerms();
  answers[catalogue] = [
    { subscriptions: [{ subscriptionProductId: 7, includedInSubscription: [{ text: 'Free calls' }] }] },
  ];
  await act(() => client.refetchQueries());
  await screen.findByText('Included in subscription');
  expect(isDisabled('Confirm purchase')).toBe(false);
});

const friday = new Date(2027, 0, 8, 9);
const monday = new Date(2027, 0, 11, 9);
const tuesday = new Date(2027, 0, 12, 9);

test.each([
  ['the chosen day', [friday, monday], monday],
  ['the first possible one once that day is gone', [tuesday], tuesday],
])('a number is transferred on %s', async (_, dates, day) => {
  const portTimes = 'GET /mobile-order/v2/order/validporttimes';
  const { answers, writes } = open([item('4790000001', { type: 'import', simType: 'MULTI_SIM' })], {
    [portTimes]: { earliestPortingTime: friday, availablePortingDates: [friday, monday] },
    [validate]: { importedSubscriptions: [validated('90000001')] },
  });
  await press(/^Preferred transfer date/);
  fireEvent.change(await screen.findByDisplayValue('2027-01-08'), { target: { value: '2027-01-11' } });
  fireEvent.click(screen.getByText('OK'));
  answers[portTimes] = { earliestPortingTime: dates[0], availablePortingDates: dates };
  await comeBackAfter(90);
  await acceptTerms();
  await press('Confirm purchase');
  await waitFor(() =>
    expect(writes.at(-1)).toMatchObject([
      order,
      {
        importSubscriptions: [
          {
            importInfo: { importDateAndTime: day },
            mainSimcardProduct: { formFactor: 'MULTI_SIM', simcardDeliveryAddressType: 'USER_RESIDENCE' },
          },
        ],
      },
    ]),
  );
});

test.each<[string, Date | undefined, Date[]]>([
  ['a closed calendar', undefined, []],
  ['a day without transfers', new Date(2027, 0, 9), []],
  ['the same day of another month', new Date(2027, 1, 11), []],
  ['a working day', new Date(2027, 0, 11), [monday]],
])('%s', (_, picked, expected) => {
  const chosen: Date[] = [];
  const [{ data = [] } = {}] = makeOrderSummaryContent({
    lines: [
      {
        type: 'IMPORTED',
        key: 'k',
        msisdn: '90000001',
        fullName: 'Ada Li',
        initials: 'AL',
        newSubscriptionName: 'Plan',
        newSubscriptionPrice: 399,
        discountPrice: 0,
        otherFees: [],
        includedFeatures: [],
        includedServices: [],
        addedServices: [],
        removedServices: [],
        removedCampaigns: [],
        productsThatWillLoseCampaign: [],
        showDiscountWarning: false,
        isLoggedInUserTargetUser: true,
      },
    ],
    portTimes: { availablePortingDates: [monday] },
    getImportDate: () => monday,
    onChooseImportDate: (_msisdn, date) => chosen.push(date),
    expandedLines: [],
    onToggleLine: () => {},
    deselectedProducts: [],
    onSelectProduct: () => {},
  });
  const picker = toContentItems(data).find(({ type }) => type === 'datePicker');
  if (picker?.type === 'datePicker') picker.props.onChangeDate?.(picked);
  expect(picker?.props).toMatchObject({ date: monday });
  expect(chosen).toEqual(expected);
});
