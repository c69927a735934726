import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import axios from 'axios';
import type { ReactNode } from 'react';
import { getGetMobileSubscriptionsQueryKey } from '@/api-client';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { queryClient } from '@/core/cache/queryClient';
import type { AnalyticsService } from '@/core/locator/AnalyticsService';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { VpnState } from '@/core/locator/VpnService';
import { recorder } from '@/platform/recorder';
import * as events from './events';

const locator = new TestServiceLocator();
const analyticsService: AnalyticsService = locator.getAnalyticsService();
const trackEvent = jest.spyOn(analyticsService, 'trackEvent');
const wrapper = ({ children }: { children: ReactNode }) => (
  <ServiceLocatorContext value={locator}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </ServiceLocatorContext>
);
const hook = <T,>(use: () => T): T => renderHook(use, { wrapper }).result.current;

const subscriptions = [
  { msisdn: '90000001', roles: ['OWNER'], isCorporate: false },
  { msisdn: '90000002', roles: ['OWNER', 'USER'], isCorporate: true },
  { msisdn: '90000003', roles: ['USER'], isCorporate: false },
] as MobileSubscription[];
beforeEach(() => {
  trackEvent.mockClear();
  queryClient.setQueryData(getGetMobileSubscriptionsQueryKey(), subscriptions);
});
afterEach(() => queryClient.clear());

const plan = { name: 'Fri', price: 499, oldName: 'Flyt', productNumberType: 'Endring' };
const purchase = {
  qv_event_name: 'purchase',
  product_changed_to: "''",
  product_number_type: '["undefined"]',
};

test.each<[string, () => void, string, object]>([
  [
    'changed plans',
    () =>
      events.trackMultipleSubscriptionOrder({
        kind: 'change',
        analyticsService,
        subscriptions: [plan, { name: 'Mini', price: 0 }],
        isCorporate: true,
        orderId: 'NEW-1',
      }),
    'purchase',
    {
      page_name: 'subscription_change',
      site_section: 'QV-Bedrift',
      qv_event_name: 'purchase',
      product_categories: '["Subscription","Subscription"]',
      product_names: '["Fri","Mini"]',
      product_prices: '["499",\'\']',
      product_quantities: '["1","1"]',
      product_changed_to: '"Flyt -> Fri",\'\'',
      order_id: 'NEW-1',
      product_number_type: '["Endring","undefined"]',
    },
  ],
  [
    'an agreement',
    () =>
      hook(events.useAgreementPurchaseTracking)('', {
        productName: 'Trygg',
        price: 89,
        categories: ['SAFETY', 'HOME'],
        count: 2,
      }),
    'purchase',
    {
      ...purchase,
      page_name: 'agreement_purchase',
      site_section: '',
      product_categories: '["SAFETY,HOME"]',
      product_names: '["Trygg"]',
      product_prices: '["89"]',
      product_quantities: '["2"]',
      order_id: '',
    },
  ],
  [
    'a summary with a free and an unpriced product',
    () =>
      events.trackOrderSummaryView(analyticsService, 'summary', undefined, {
        products: [
          { category: 'Subscription', name: 'Gratis', price: 0, count: 1 },
          { category: 'Subscription', name: 'Ukjent', count: 1 },
        ],
      }),
    'view_cart',
    {
      page_name: 'summary',
      site_section: '',
      qv_event_name: 'scView',
      product_categories: '["Subscription","Subscription"]',
      product_names: '["Gratis","Ukjent"]',
      product_prices: '["0",\'\']',
      product_quantities: '["1","1"]',
      product_changed_to: "'',''",
    },
  ],
  [
    'offers',
    () => events.trackSalesTipsArePresented('my_offers', [{ name: 'Mer data', id: '7' }], analyticsService),
    'tip_presented',
    {
      page_name: 'my_offers',
      qv_event_name: 'tips_presented',
      tip_names: '["Mer data"]',
      tip_ids: '["7"]',
      tip_count: '1',
    },
  ],
  [
    'a postponed invoice of a business customer',
    () => hook(() => events.useTrackInvoice('invoice_postpone', 'Invoice postponed'))(),
    'invoice_action',
    {
      page_name: 'invoice_postpone',
      site_section: 'QV-Bedrift',
      qv_event_name: 'invoice_action',
      invoice_action: 'Invoice postponed',
    },
  ],
  [
    'a SIM card of a number that others use',
    () => hook(() => events.useTrackSimCardAction('90000001'))('sim_block', 'SIM card blocked'),
    'sim_card_action',
    {
      page_name: 'sim_block',
      site_section: 'QV-Privat',
      qv_event_name: 'sim_card_action',
      sim_action: 'SIM card blocked',
    },
  ],
  [
    'a chosen language',
    () => hook(events.useTrackSettings)('language', 'system', 'nb'),
    'app_settings_changed',
    {
      page_name: 'settings',
      site_section: 'QV-Bedrift',
      qv_event_name: 'app_settings_changed',
      app_settings_action: 'Language changed',
      app_settings_changed: 'System => Norwegian',
    },
  ],
  [
    'a VPN about to go off',
    () => hook(() => events.useTrackNuvelWifi('nuvel_wifi_details', 'radirOduz'))(VpnState.CONNECTED),
    'radirOduz_wifi_changed',
    {
      page_name: 'nuvel_wifi_details',
      qv_event_name: 'radirOduz_wifi_changed',
      nuvel_action: 'NUVEL WIFI deactivated',
    },
  ],
])('%s', (_, act, event, fields) => {
  act();
  expect(trackEvent.mock.calls).toEqual([[event, fields]]);
});

test('nothing is sent where there is nothing to tell', () => {
  events.trackMultipleSubscriptionOrder({
    kind: 'order',
    analyticsService,
    subscriptions: [],
    isCorporate: false,
    orderId: '',
  });
  hook(events.useTrackSettings)('darkMode', 'on', 'on');
  hook(() => events.useTrackNuvelWifi('page', 'nuvel'))(VpnState.CONNECTING);
  hook(() => events.useTrackNuvelWifi('page', undefined))(VpnState.CONNECTED);
  hook(() => events.useTrackSimNameChange('page', undefined, '90000003'))();
  queryClient.clear();
  axios.defaults.adapter = () => new Promise(() => {});
  hook(() => events.useTrackInvoice('page', 'before the subscriptions are known'))();
  expect(trackEvent).not.toHaveBeenCalled();
});

test('a finished order also reaches the surveys', () => {
  const order = { order_category: 'mobile_sim', order_type: 'change', order_id: undefined } as const;
  events.trackOrder(analyticsService, order);
  expect(trackEvent).toHaveBeenCalledWith('rdk_order', order);
  expect(recorder.get('surveys')).toMatchObject([
    {
      operation: 'invokeEvent',
      values: ['rdk_order', { order_category: 'mobile_sim', order_type: 'change' }],
    },
  ]);
});
