import { defaults } from '@/core/remote-config/defaults';
import { remoteConfigService } from '@/platform/remoteConfig';
import { routeNames } from './routes';
import { getTrackingIdentifierForRoute } from './tracking';

beforeAll(() => remoteConfigService.setDefaults(defaults));

test.each<[string, object | undefined, string]>([
  ['FeedbackScreen', undefined, 'FeedbackScreen'],
  ['MobileInvoiceDetails', { invoiceId: '1' }, 'invoice_details'],
  ['OrderSubscriptionStack', undefined, 'Stack:Order_subscription_stack'],
  ['FixedChannelsOverviewScreen', undefined, 'unknown_screen'],
  ['BackendSelector', undefined, 'unknown_screen'],
  ['toString', undefined, 'unknown_screen'],
  ['SecurityScreen', undefined, 'unknown_screen'],
  ['SecurityScreen', { screenVariant: 'glenvo' }, 'glenvo_overview_screen'],
  ['SecurityScreen', { screenVariant: 'toString' }, 'unknown_screen'],
  ['SegmentDetailsScreen', { customerSegmentId: 7 }, 'order_subscription_segment_7'],
  ['UsageEventsScreen', { trafficType: 'TALK', areaZone: 'ROAMING' }, 'usage_events_talk_roaming'],
  [
    'ServicesShowMoreScreen',
    { categoryToHide: 'SETTINGS', categoryToShow: 'A' },
    'products_overview_hide_SETTINGS',
  ],
  ['ServicesShowMoreScreen', { categoryToShow: 'SETTINGS' }, 'products_overview_show_SETTINGS'],
  ['ServicesShowMoreScreen', undefined, 'products_overview'],
  ['ServiceDetailScreen', { productId: 2929 }, 'radiroduz_screen'],
  ['ServiceDetailScreen', { productId: 54982 }, 'radiroduz_screen'],
  ['ServiceDetailScreen', { productId: 5479 }, 'product_details'],
])('%s with %j is %s', (name, params, expected) =>
  expect(getTrackingIdentifierForRoute({ name, params })).toBe(expected),
);

test('every other route has a name of its own', () => {
  const names = routeNames.map((name) => getTrackingIdentifierForRoute({ name }));
  const shared = names.filter((name, index) => names.indexOf(name) !== index);
  expect(shared.sort()).toEqual(['invoice_details', 'invoice_postpone', 'unknown_screen']);
});
