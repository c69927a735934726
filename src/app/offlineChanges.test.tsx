import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { CancelServiceScreen } from '@/screens/add-on-services/cancelling/CancelServiceScreen';
import { OrderServiceScreen } from '@/screens/add-on-services/ordering/OrderServiceScreen';
import { CancelPrivatePayServiceScreen } from '@/screens/add-on-services/private-pay/CancelPrivatePayServiceScreen';
import { InsuranceOrderScreen } from '@/screens/devices-and-insurance/insurance/InsuranceOrderScreen';
import { ChangeDQJInternetSpeedSummaryScreen } from '@/screens/internet-speed/dqj/ChangeDQJInternetSpeedSummaryScreen';
import { ChangeInternetSpeedSummaryScreen } from '@/screens/internet-speed/older-platform/ChangeInternetSpeedSummaryScreen';
import { PrepaidTopUpConfirmScreen } from '@/screens/invoices/prepaid/top-up/PrepaidTopUpConfirmScreen';
import { FFOrderSubscriptionScreen } from '@/screens/order-flow/order/FFOrderSubscriptionScreen';
import { CancelSecuritySubscriptionScreen } from '@/screens/security/ordering/CancelSecuritySubscriptionScreen';
import { OrderSecuritySubscriptionScreen } from '@/screens/security/ordering/OrderSecuritySubscriptionScreen';
import { isDisabled, press } from '@/screens/shared/testing/controls';
import { makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import type { Answers } from '@/screens/shared/testing/serveAnswers';
import { OrderSimCardScreen } from '@/screens/subscriptions/order/OrderSimCardScreen';
import { ReplaceSimCardScreen } from '@/screens/subscriptions/replace/ReplaceSimCardScreen';
import { CancelSimScreen } from '@/screens/subscriptions/sim-settings/CancelSimScreen';
import { ChangeUserScreen } from '@/screens/subscriptions/users/ChangeUserScreen';

const msisdn = '42000001';
const line = `/mobile-subscription/v1/tel:${msisdn}` as const;
const user = { userId: 'u1', firstName: 'Ada', lastName: 'Li', customerIds: {} };
const security = '/security-subscriptions/v1/products';
const insurance = '/hardware-subscriptions/v1/insurance-subscriptions/7';
const consumerLine = 'GET /fixed-consumer/v1/me/subscriptions/BROADBAND/612';
const price = [{ type: 'MONTHLY_LIST_PRICE', value: 49 }];
const product = { productId: 1, productName: 'Ysmer', orderableInstances: [{ index: 1, prices: price }] };
const order = { status: 'NO_CHANGE', inventoryProductId: '11' };
const monthly = { priceType: 'MONTHLY_LIST_PRICE', price: 49 };

/** What every screen may read. */
const shared: Answers = {
  'GET /customers/v1/': user,
  'GET /customers/v1/contactdetails': { emailAddress: 'ada@post.example' },
  'GET /customers/v1/userids/u1': user,
  'GET /handsets/v1/': [{ simCard: { msisdn, inventoryProductId: 7 } }],
  'GET /mobile-subscription/v1/': [],
  'GET /mobile-subscription/v1/new/alternatives': [],
  [`GET ${line}`]: { msisdn, roles: [] },
  [`GET ${line}/prices`]: { prices: [{ type: 'REPLACEMENT_SIMCARD_FEE', price: 99 }], campaigns: [] },
  [`GET /mobile-product/v2/tel:${msisdn}/products`]: {
    offers: [{ productFamilyId: 7, products: [product] }],
    inventory: [{ productFamilyId: 8, products: [{ ...product, productId: 2, orders: [order] }] }],
  },
};

const rows: [name: string, Screen: unknown, params: object, button: string | RegExp, answers: Answers][] = [
  [
    'an order of a plan',
    FFOrderSubscriptionScreen,
    { changeSubscriptions: [{ msisdn, userId: 'u1', productId: 7 }] },
    'Confirm purchase',
    {
      'POST /mobile-order/v2/order/validate': {
        changedSubscriptions: [
          {
            msisdn,
            customerReferences: { user },
            productChanges: [
              {
                productCategory: 'SUBSCRIPTION',
                action: 'NEW',
                productId: '7',
                productName: 'Plan',
                prices: [{ type: 'MONTHLY_LIST_PRICE', action: 'NEW', originalPrice: 399 }],
              },
            ],
          },
        ],
      },
    },
  ],
  ['an order of an add-on', OrderServiceScreen, { msisdn, productId: 1 }, 'Confirm purchase', {}],
  ['the end of an add-on', CancelServiceScreen, { msisdn, productId: 2 }, 'Cancel', {}],
  [
    'the end of a private payment',
    CancelPrivatePayServiceScreen,
    { msisdn, productId: 2 },
    /sure, cancel/,
    { 'GET /employee-payment/v1/agreement': { status: 'ACTIVE', productOfferId: 2 } },
  ],
  [
    'an insurance',
    InsuranceOrderScreen,
    { imei: '7', insuranceId: 81011 },
    'Confirm purchase',
    {
      [`PUT ${insurance}/validation`]: {
        newInsurance: { product: {}, prices: { monthlyListPrice: { value: 49 } }, hardware: {} },
      },
    },
  ],
  [
    'another speed',
    ChangeInternetSpeedSummaryScreen,
    { subscriptionId: '612', offerId: 'o', valueChain: 'FTV', product: { productId: '1', type: 'BB' } },
    'Confirm change',
    {
      'GET /fixed-subscription/v2/subscriptions/612': { id: '612' },
      'POST /fixed-order/v1/subscriptions/612/change/validator': {
        validationErrors: [],
        orderInformation: { totalMonthlyDiscountedCost: { amount: 499 } },
      },
    },
  ],
  [
    'another speed of the newer platform',
    ChangeDQJInternetSpeedSummaryScreen,
    { subscriptionId: '612', productOfferId: 7 },
    'Confirm change',
    {
      [consumerLine]: { accessType: 'FIBER' },
      [`${consumerLine}/change`]: {
        productFamilies: [{ products: [{ productOfferId: 7, name: 'Fiber', listPrices: [monthly] }] }],
      },
    },
  ],
  [
    'an extra SIM card',
    OrderSimCardScreen,
    { msisdn, productId: 1, newSimSupport: 'DEFAULT', newSimType: 'TWIN' },
    'Confirm',
    {},
  ],
  ['a new SIM card', ReplaceSimCardScreen, { msisdn, newSimSupport: 'DEFAULT' }, 'Confirm', {}],
  ['the end of a SIM card', CancelSimScreen, { msisdn }, 'Confirm', {}],
  ['a change of user', ChangeUserScreen, { msisdn, selectedUserId: 'u1' }, 'Confirm', {}],
  [
    'a security product',
    OrderSecuritySubscriptionScreen,
    { productOfferId: 78570 },
    'Confirm purchase',
    {
      [`GET ${security}/offers`]: {},
      [`POST ${security}`]: { orders: [{ productOfferId: '78570', priceChanges: [monthly] }] },
    },
  ],
  [
    'the end of a security product',
    CancelSecuritySubscriptionScreen,
    { subscriptionId: 'S1' },
    /^Cancel Safety/,
    {
      [`GET ${security}`]: [
        { subscriptionId: 'S1', productOfferId: 78557, subscriptionProduct: { publicName: 'Safety' } },
      ],
    },
  ],
  ['a top-up', PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 }, 'Pay with Vipps', {}],
];

test.each(rows)('%s is sent at once or never, also offline', async (_, Screen, params, button, answers) => {
  const { show, writes } = makeTestApp({ ...shared, ...answers });
  show(Screen as ComponentType<{ params: object }>, params as never);
  await waitFor(() => {
    const terms = screen.queryByRole('checkbox', { checked: false });
    if (terms) fireEvent.click(terms);
    expect(isDisabled(button)).toBe(false);
  });
  const before = writes.length;
  setDevice({ network: 'offline' });
  await press(button);
  const sent = writes.length;
  expect(sent).toBeGreaterThan(before);
  setDevice({ network: 'wifi' });
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(writes).toHaveLength(sent);
});
