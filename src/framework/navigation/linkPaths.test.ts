import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';
import { appNavigationConfig, authNavigationConfig } from './linkPaths';
import { decodeParams } from './params';
import { recordOf } from './routes';

/** Tab, the routes of its stack from below, and the parameters of the topmost. */
function follow(path: string) {
  const state = getStateFromPath(path, appNavigationConfig);
  const [tab] = state?.routes ?? [];
  const stack = tab?.state?.routes.map(({ name }) => name);
  return state && [tab?.name, ...(stack ?? []), findFocusedRoute(state)?.params];
}

const paths: [path: string, route: string, params?: object][] = [
  ['testconfig/abc', 'TestConfigInstallScreen', { payload: 'abc' }],
  ['nuvel-surf-warning-page?blockedItem=a.example', 'NuvelWarningScreen', { blockedItem: 'a.example' }],
  ['order-subscription?usePendingOrder=false', 'AvailableSubscriptionsScreen', { usePendingOrder: 'false' }],
  ['change-subscription/47', 'SelectionSubscriptionScreen', { msisdn: '47' }],
  ['vipps-receiver?orderId=1', 'VippsReceiverScreen', { orderId: '1' }],
  ['vipps-receiver-employee-payment', 'VippsReceiverEmployeePaymentScreen'],
  ['subscription-summary/47', 'SubscriptionOverview', { msisdn: '47' }],
  ['top-up/47', 'PrepaidTopUpScreen', { msisdn: '47' }],
  [
    'invoice/9/details?paymentSuccess=true',
    'MobileInvoiceDetails',
    { invoiceId: '9', paymentSuccess: 'true' },
  ],
  ['tv-invoice/9/details', 'FTVInvoiceDetails', { invoiceId: '9' }],
  ['verify-contact-info', 'ValidateCustomerInfoScreen'],
  ['mine-tilbud', 'MyOffersScreen'],
  ['upsale?subject=1&poid=2', 'UpsaleScreen', { subject: '1', poid: '2' }],
  ['data-purchase/47', 'DataPurchaseScreen', { msisdn: '47' }],
  ['aktiver-tavrel', 'NuvelSurfOverviewFFScreen'],
  ['login/Bank', 'Intro', { context: 'Bank' }],
  ['bursdagsgave', 'BirthdayGiftScreen'],
  ['faktura', 'InvoiceOverviewScreen'],
  ['inbox', 'Inbox'],
  ['family', 'ContentNotFoundScreen'],
  ['a/b/c', 'ContentNotFoundScreen'],
  ['lirvo/47', 'LirvoScreen', { msisdn: '47' }],
];

test.each(paths)('%s leads to %s in each tab', (...[path, route, params]) => {
  expect(follow(path)).toEqual(['MainStack', 'PersonalOverview', route, params]);
  expect(follow(`security/${path}`)).toEqual(['SecurityStack', 'SecurityScreen', route, params]);
  expect(follow(`shop/${path}`)).toEqual(['ShopStack', 'Shop', route, params]);
});

test.each(['DataPurchaseScreen', 'LirvoScreen', 'PrepaidTopUpScreen', 'SubscriptionOverview'])(
  '%s gets a link’s number as the services list it',
  (name) =>
    expect(decodeParams(recordOf(name)?.params ?? {}, { msisdn: '42130755' })).toEqual({
      msisdn: '4742130755',
    }),
);

test.each([
  ['overview', ['MainStack', 'PersonalOverview', undefined]],
  ['security', ['SecurityStack', 'SecurityScreen', undefined]],
  ['shop', ['ShopStack', 'Shop', undefined]],
])('%s opens a tab’s first screen alone', (path, expected) => expect(follow(path)).toEqual(expected));

test('“security/nuvel-overview” is never taken for an unknown page', () =>
  expect(follow('security/nuvel-overview')).toContain('NuvelWifiPlusOverviewScreen'));

test.each([
  ['testconfig/abc', 'TestConfigInstallScreen', { payload: 'abc' }],
  ['login/', 'Intro', undefined],
  ['inbox', undefined, undefined],
])('logged out, %s leads to %s', (path, name, params) => {
  const state = getStateFromPath(path, authNavigationConfig);
  const route = state && findFocusedRoute(state);
  expect([route?.name, route?.params]).toEqual([name, params]);
});
