import { useGetMobileSubscriptions } from '@/api-client';
import type { AnalyticsService, EventParams } from '@/core/locator/AnalyticsService';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { type VpnProduct, VpnState } from '@/core/locator/VpnService';
import type { OrderAnalytics } from '@/framework/navigation/feedbackParams';
import { sendSurveyEvent, setCustomValueForFeedback } from '../surveys';
import { list, type PurchasedProduct, productFields, quoted } from './productFields';
import { getSiteSection, getSiteSectionFromSubs } from './siteSection';

// --- orders ---------------------------------------------------------------------------------------------

interface Purchase {
  analyticsService: AnalyticsService;
  page: string;
  products: readonly PurchasedProduct[];
  orderId?: string;
  isCorporate?: boolean;
}

export function trackPurchase({ analyticsService, page, products, orderId, isCorporate }: Purchase): void {
  analyticsService.trackEvent('purchase', {
    page_name: page,
    qv_event_name: 'purchase',
    ...productFields(products, isCorporate, Boolean),
    order_id: orderId ?? '',
    product_number_type: list(products, ({ productNumberType }) => quoted(productNumberType)),
  });
}

export function trackOrderSummaryView(
  analyticsService: AnalyticsService,
  page_name: string,
  isCorporate: boolean | undefined,
  { products }: { products: readonly PurchasedProduct[] },
): void {
  analyticsService.trackEvent('view_cart', {
    page_name,
    qv_event_name: 'scView',
    ...productFields(products, isCorporate, (price) => price !== undefined),
  });
}

const subscriptionOrderPages = { order: 'subscription_order', change: 'subscription_change' };

interface SubscriptionOrder {
  kind: keyof typeof subscriptionOrderPages;
  analyticsService: AnalyticsService;
  subscriptions: readonly { name: string; price?: number; oldName?: string; productNumberType?: string }[];
  isCorporate: boolean;
  orderId: string;
}

export function trackMultipleSubscriptionOrder({
  kind,
  analyticsService,
  subscriptions,
  isCorporate,
  orderId,
}: SubscriptionOrder): void {
  if (subscriptions.length === 0) return;
  const products = subscriptions.map(({ name, price, oldName, productNumberType }) => ({
    category: 'Subscription',
    name,
    price,
    count: 1,
    productNumberType,
    oldProductName: kind === 'change' ? oldName : undefined,
  }));
  trackPurchase({ analyticsService, page: subscriptionOrderPages[kind], products, orderId, isCorporate });
}

interface SimOrder {
  analyticsService: AnalyticsService;
  price: number;
  name: string;
  isCorporate?: boolean;
  orderId?: string;
}

export function trackSimOrder({ analyticsService, price, name, isCorporate, orderId }: SimOrder): void {
  const products = [{ category: 'Sim', name, price, count: 1 }];
  trackPurchase({ analyticsService, page: 'sim_order', products, orderId, isCorporate });
}

interface VippsOrder {
  analyticsService: AnalyticsService;
  category: string;
  name: string;
  price: number | undefined;
  orderId?: string;
  isCorporate?: boolean;
}

export function trackVippsOrder({
  analyticsService,
  category,
  name,
  price,
  orderId,
  isCorporate,
}: VippsOrder): void {
  const products = [{ category, name, price, count: 1 }];
  trackPurchase({ analyticsService, page: 'vipps_order', products, orderId, isCorporate });
}

interface AgreementProduct {
  productName: string;
  price?: number;
  categories: readonly string[];
  count: number;
}

export function useAgreementPurchaseTracking() {
  const analyticsService = useAnalyticsService();
  return (orderId: string, { productName, price, categories, count }: AgreementProduct) => {
    const products = [{ category: categories.join(','), name: productName, price, count }];
    trackPurchase({ analyticsService, page: 'agreement_purchase', products, orderId });
  };
}

interface FixedSpeedChange {
  analyticsService: AnalyticsService;
  product: Pick<PurchasedProduct, 'category' | 'name' | 'price' | 'oldProductName'>;
  orderId: string;
}

export function trackFixedSpeedChange({ analyticsService, product, orderId }: FixedSpeedChange): void {
  trackPurchase({
    analyticsService,
    page: 'fixed_speed_order',
    products: [{ ...product, count: 1 }],
    orderId,
  });
}

/** A finished order, for analytics and for the surveys that ask about it. */
export function trackOrder(analyticsService: AnalyticsService, order: OrderAnalytics): void {
  analyticsService.trackEvent('rdk_order', { ...order });
  setCustomValueForFeedback({ key: 'rdk_order_orderType', value: order.order_type });
  setCustomValueForFeedback({ key: 'rdk_order_category', value: order.order_category });
  sendSurveyEvent('rdk_order', { ...order });
}

// --- what the customer does -----------------------------------------------------------------------------

const track = (analyticsService: AnalyticsService, event: string, fields: EventParams) =>
  analyticsService.trackEvent(event, { qv_event_name: event, ...fields });

export function trackSalesTipsArePresented(
  page_name: string,
  tips: readonly { name: string; id: string }[],
  analyticsService: AnalyticsService,
): void {
  track(analyticsService, 'tip_presented', {
    page_name,
    qv_event_name: 'tips_presented',
    tip_names: list(tips, ({ name }) => quoted(name)),
    tip_ids: list(tips, ({ id }) => quoted(id)),
    tip_count: String(tips.length),
  });
}

interface PressedSalesTip {
  page_name: string;
  tip_name: string;
  tip_id: string;
  tip_url: string;
  analyticsService: AnalyticsService;
}

export function trackSalesTipIsPressed({
  page_name,
  tip_name,
  tip_id,
  tip_url,
  analyticsService,
}: PressedSalesTip): void {
  track(analyticsService, 'tip_clicked', { page_name, tip_name, tip_id, tip_url });
}

export function trackCallCircleAction(
  page_name: string,
  analyticsService: AnalyticsService,
  call_circle_action: 'added to circle' | 'removed from circle',
): void {
  // Only private customers have a circle.
  track(analyticsService, 'call_circle_changed', {
    page_name,
    call_circle_action,
    site_section: getSiteSection(false),
  });
}

export function trackDuvo(
  analyticsService: AnalyticsService,
  phone_swapped: string,
  isCorporate?: boolean,
): void {
  const site_section = getSiteSection(isCorporate);
  track(analyticsService, 'duvo_initiated', { page_name: 'duvo', site_section, phone_swapped });
}

export function trackSubscriptionUserChange(
  analyticsService: AnalyticsService,
  page_name: string,
  isCorporate?: boolean,
): void {
  track(analyticsService, 'user_changed', { page_name, site_section: getSiteSection(isCorporate) });
}

export function trackPersonalOverviewSegment(analyticsService: AnalyticsService, segment: string): void {
  track(analyticsService, 'personal_overview_segment_chosen', { segment });
}

const vpnActions: Partial<Record<VpnState, string>> = {
  [VpnState.CONNECTED]: 'NUVEL WIFI deactivated',
  [VpnState.DISCONNECTED]: 'NUVEL WIFI activated',
  [VpnState.REASSERTING]: 'NUVEL WIFI activated',
};

/** The tracker takes the state before the toggle. */
export function useTrackNuvelWifi(page_name: string, product: VpnProduct | undefined) {
  const analyticsService = useAnalyticsService();
  return (vpnState: VpnState) => {
    const nuvel_action = vpnActions[vpnState];
    if (product && nuvel_action)
      track(analyticsService, `${product}_wifi_changed`, { page_name, nuvel_action });
  };
}

// --- trackers that need the customer's subscriptions ----------------------------------------------------

/** Sends nothing until the mobile subscriptions are there, since they tell the site section. */
function useSectionTracker(msisdn?: string) {
  const analyticsService = useAnalyticsService();
  const { data: subscriptions } = useGetMobileSubscriptions();
  return (event: string, fields: EventParams) => {
    if (!subscriptions) return;
    const site_section = getSiteSectionFromSubs(subscriptions, msisdn);
    track(analyticsService, event, { site_section, ...fields });
  };
}

export function useTrackInvoice(page_name: string, invoice_action: string) {
  const trackInSection = useSectionTracker();
  return () => trackInSection('invoice_action', { page_name, invoice_action });
}

const notificationActions = {
  sms: { turnOn: 'Activated for SMS', turnOff: 'Deactivated for SMS', add: 'Phone number added' },
  email: { turnOn: 'Activated for Email', turnOff: 'Deactivated for Email', add: 'Email added' },
};

export function useTrackNotificationAction(page_name: string) {
  const trackInSection = useSectionTracker();
  return (channel: keyof typeof notificationActions, action: 'turnOn' | 'turnOff' | 'add') =>
    trackInSection('notification_action', {
      page_name,
      notification_action: notificationActions[channel][action],
    });
}

export function useTrackSimCardAction(msisdn: string) {
  const trackInSection = useSectionTracker(msisdn);
  return (page_name: string, sim_action: string) =>
    trackInSection('sim_card_action', { page_name, sim_action });
}

export function useTrackSimNameChange(page_name: string, sim_type: string | undefined, msisdn: string) {
  const trackInSection = useSectionTracker(msisdn);
  return () => {
    if (sim_type) trackInSection('sim_name_changed', { page_name, sim_type });
  };
}

const settingsChanges = {
  language: { action: 'Language changed', labels: { en: 'English', nb: 'Norwegian', system: 'System' } },
  darkMode: { action: 'Color changed', labels: { on: 'Mørkt', off: 'Lyst', system: 'System' } },
};
type Settings = typeof settingsChanges;

export function useTrackSettings() {
  const trackInSection = useSectionTracker();
  return <K extends keyof Settings>(
    key: K,
    oldValue: keyof Settings[K]['labels'],
    newValue: keyof Settings[K]['labels'],
  ) => {
    if (oldValue === newValue) return;
    const { action, labels }: { action: string; labels: Settings[K]['labels'] } = settingsChanges[key];
    trackInSection('app_settings_changed', {
      page_name: 'settings',
      app_settings_action: action,
      app_settings_changed: `${labels[oldValue]} => ${labels[newValue]}`,
    });
  };
}
