import { toString as textOf } from '@/core/format/text';
import type { AnalyticsService, EventParams, TrackedRoute } from '@/core/locator/AnalyticsService';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import type { AuthRecord } from '@/core/preferences/schema';
import { getTrackingIdentifierForRoute } from '@/framework/navigation/tracking';
import { sha256Hex } from '@/platform/hash';
import { getAnalyticsInstance, nativeAnalyticsModule } from '@/platform/nativeAnalytics';
import { textClaim } from '../jwt';
import { omitUndefined } from './omitUndefined';

const neverUserProperties = ['qrd_correlation', 'page_name'];

/**
 * Tracks while a customer is logged in. Until tracking has started, views of screens and user properties wait, and other
 * events are dropped.
 */
export class AnalyticsServiceImpl implements AnalyticsService {
  private initialized = false;
  private isStopped = false;
  private userId: string | null = null;
  private appInstanceId: string | null = null;
  /** Calls that came before tracking had started, such as the view of the first page. */
  private readonly waiting: (() => void)[] = [];
  private readonly selectedBackend: string;
  private readonly firebaseAnalyticsInstance = getAnalyticsInstance();
  private readonly unsubscribe: () => void;

  constructor(preferences: PreferencesService) {
    this.selectedBackend = preferences.get('_selectedBackend') ?? '';
    const auth$ = preferences.observe('auth');
    this.unsubscribe = auth$.subscribe((auth) => this.onAuthChange(auth));
    this.onAuthChange(auth$.get());
  }

  deinit(): Promise<boolean> | undefined {
    this.unsubscribe();
    this.isStopped = true;
    this.userId = null;
    this.setUserId();
    if (!this.initialized) return undefined;
    this.initialized = false;
    console.info('Stopping analytics service...');
    return nativeAnalyticsModule.destroy();
  }

  trackNavigation(route: TrackedRoute): void {
    const { productId, productName }: { productId?: unknown; productName?: unknown } = { ...route.params };
    this.trackScreenVisitManual(route, {
      product_id: textOf(productId),
      product_name: textOf(productName),
    });
  }

  trackScreenVisitManual(route: TrackedRoute, params: EventParams = {}): void {
    const page_name = getTrackingIdentifierForRoute(route);
    this.whenStarted(() =>
      this.send('screen_view', {
        ...params,
        page_name,
        screen_name: page_name,
        screen_class: page_name,
        event_title: 'screen_view',
      }),
    );
  }

  trackEvent(name: string, params: EventParams = {}): void {
    this.send(name, {
      ...params,
      screen_name: params.page_name ?? '',
      event_title: params.event_title ?? name,
    });
  }

  setUserProperties(properties: EventParams): void {
    this.whenStarted(() => {
      for (const [key, value] of Object.entries(omitUndefined(properties))) {
        if (neverUserProperties.includes(key)) continue;
        nativeAnalyticsModule.trackEvent('set_user_property', {
          customer_property: key,
          customer_value: value,
        });
      }
    });
  }

  setUserId(): void {
    nativeAnalyticsModule.trackEvent('set_user_id', { customer_id: this.userId ?? '' });
  }

  private onAuthChange(auth: AuthRecord | undefined): void {
    // The analytics back end never learns the customer's own identity.
    const identity = textClaim(auth?.accessToken, 'belmoid');
    this.userId = identity ? sha256Hex(identity) : null;
    if (this.userId && !this.initialized) void this.start();
  }

  private async start(): Promise<void> {
    if (!this.firebaseAnalyticsInstance) return;
    console.info('Starting analytics service...');
    this.setUserId();
    try {
      this.appInstanceId = await this.firebaseAnalyticsInstance.getAppInstanceId();
    } catch (error) {
      console.warn('Events go without an app instance id:', error);
    }
    // The customer may have logged out in the meantime.
    this.initialized = !this.isStopped;
    if (this.initialized) for (const call of this.waiting.splice(0)) call();
  }

  private whenStarted(call: () => void): void {
    if (this.initialized) call();
    else if (this.userId && this.firebaseAnalyticsInstance) this.waiting.push(call);
  }

  private send(name: string, params: EventParams): void {
    if (!this.initialized) return;
    const { appInstanceId, selectedBackend } = this;
    nativeAnalyticsModule.trackEvent(
      name,
      omitUndefined({ ...params, app_instance_id: appInstanceId ?? '', selected_backend: selectedBackend }),
    );
  }
}
