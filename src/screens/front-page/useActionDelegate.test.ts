import { defaults } from '@/core/remote-config/defaults';
import { remoteConfigService } from '@/platform/remoteConfig';
import type { ActionDelegate, FrontPageNavigation } from './types';
import { makeActionDelegate } from './useActionDelegate';

const opened: unknown[][] = [];
const navigate = (...route: unknown[]) => opened.push(route);
const delegate = makeActionDelegate(
  { navigate } as FrontPageNavigation,
  (address) => opened.push([address]),
  () => {},
);

beforeEach(async () => {
  opened.splice(0);
  const pages = {
    URLFixedInternetChangeSpeed: '/fixed?id={id}&again={id}',
    URLFmbbInternetChangeSpeedV2: '/air',
  };
  await remoteConfigService.setDefaults({ ...defaults, ...pages });
});

const slow = [{ productId: '77282' }];
const drevel = { type: 'drevel' as const };
test.each([
  [
    'the other platform, whatever its products',
    { isDqjSubscription: true, isFMBB: true, products: slow },
    'ChangeDQJInternetSpeedScreen',
  ],
  ['fixed-wireless', { isFMBB: true, products: [{ productId: '1' }] }, 'ChangeInternetSpeedScreen'],
  ['fixed-wireless with slow equipment', { isFMBB: true, products: slow }, '/air'],
  ['fixed', {}, 'ChangeInternetSpeedScreen'],
  ['fixed under another agreement', { agreementInfo: drevel }, '/fixed?id=1%262&again={id}'],
])('speed is changed where it can be: %s', (_, subscription, place) => {
  delegate.openInternetChangeSpeed({ id: '1&2', isFMBB: false, isDqjSubscription: false, ...subscription });
  expect(opened[0]?.[0]).toBe(place);
});

test.each<[keyof ActionDelegate, unknown[], unknown[]]>([
  ['openInternetSubscription', ['f1', ''], ['InternetSubscriptionOverviewScreen', { subscriptionId: 'f1' }]],
  [
    'openInternetSubscription',
    ['f1', '47'],
    ['FmbbInternetSubscriptionOverviewScreen', { subscriptionId: 'f1', msisdn: '47' }],
  ],
  ['buyMoreData', ['42'], ['DataPurchaseScreen', { msisdn: '42', serviceType: 'DATA_PURCHASE' }]],
  ['buyPrivateData', ['42'], ['DataPurchaseScreen', { msisdn: '42', serviceType: 'DATA_PURCHASE' }]],
  ['buyMoreSpeed', ['42'], ['DataPurchaseScreen', { msisdn: '42', serviceType: 'SPEED_RELOAD' }]],
  ['openSimCardOverview', ['42'], ['SimCardOverviewScreen', { msisdn: '42', iccId: '', simMsisdn: '42' }]],
])('%s%j', (action, args, expected) => {
  (delegate[action] as (...given: unknown[]) => void)(...args);
  expect(opened).toEqual([expected]);
});
