/** Fields without a value are left out of the event. */
export type EventParams = Record<string, string | number | undefined>;

export interface TrackedRoute {
  name: string;
  params?: object;
}

export interface AnalyticsService {
  /** Stops tracking; gives the native side's answer when tracking had started. */
  deinit(): Promise<boolean> | undefined;
  trackNavigation(route: TrackedRoute): void;
  trackEvent(name: string, params?: EventParams): void;
  trackScreenVisitManual(route: TrackedRoute, params?: EventParams): void;
  setUserProperties(properties: EventParams): void;
  setUserId(): void;
}

export class TestAnalyticsService implements AnalyticsService {
  deinit = async () => true;
  trackNavigation() {}
  trackEvent() {}
  trackScreenVisitManual() {}
  setUserProperties() {}
  setUserId() {}
}
