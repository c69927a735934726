import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import {
  getSubscriptionCategoryFromType,
  makeUserProperties,
  type SubscriptionAnalyticsInfo,
} from './makeUserProperties';

const nothing: SubscriptionAnalyticsInfo = {
  mobile: [],
  fixed: [],
  handsets: [],
  securityProducts: [],
  monitoredEmails: 0,
  isVpnConnected: false,
  isEnglish: false,
  isDark: false,
  has: {
    kaltor: false,
    ysmer: false,
    notifications_on: false,
    lyndaro: false,
    uniqueBroadband: false,
    glenvo: false,
    radiroduz: false,
  },
};
const subscription = (name: string, facts: Partial<MobileSubscription> = {}) =>
  ({ name, subscriptionType: 'VOICE', roles: ['USER', 'OWNER'], ...facts }) as MobileSubscription;

test('each subscription has its place in every list', () => {
  const first = subscription('Maks', { msisdn: '42130755', hasOstrik: true });
  const properties = makeUserProperties({
    ...nothing,
    mobile: [first, subscription('Cabin', { subscriptionType: 'FMBB' }), subscription('Mini')],
    fixed: [{ id: '1', type: 'TV', category: 'TV', subscriptionName: 'Jorvo', roles: ['PAYER'] }],
    primaryMobile: first,
    handsets: [
      {
        handset: { insurances: [{ insuranceId: 1, name: 'Screen' }] },
        simCard: { subscription: { msisdn: '4742130755', subscriptionId: 1 } } as never,
      },
    ],
  });
  expect(properties).toMatchObject({
    subscription_details: 'Maks,Mini,Jorvo',
    sub_details_role: 'USER/OWNER,USER/OWNER,PAYER',
    sub_details_category: 'MOBILE,MOBILE,TV',
    sub_details_count: '3',
    subscription_addition: 'ostrik/Screen,,',
    sub_add_with_sub_name: 'Maks/ostrik/Screen,Mini/,Jorvo',
    primary_subscription: 'Maks',
    primary_sub_role: 'USER,OWNER',
    has_insurance: 'yes',
    has_jorvo: 'yes',
    has_broadband: 'no',
  });
});

test('a customer without products still has all properties', () => {
  expect(makeUserProperties(nothing)).toMatchObject({
    subscription_details: '',
    sub_details_count: '0',
    primary_subscription: 'undefined',
    has_duvo: 'no',
    app_color: 'Lyst',
  });
  expect(getSubscriptionCategoryFromType('VOICE', true)).toBe('MOBILE_BUSINESS');
  expect(getSubscriptionCategoryFromType('PSTN')).toBe('UNKNOWN');
});
