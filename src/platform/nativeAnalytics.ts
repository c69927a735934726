import { requireOptionalNativeModule } from 'expo';
import { recorder } from './recorder';
import type { AnalyticsInstance, NativeAnalyticsModule } from './types';

const recording: NativeAnalyticsModule = {
  trackEvent: (name, params) => recorder.record('analytics', name, params),
  async destroy() {
    recorder.record('analytics', 'destroy');
    return true;
  },
};

export const nativeAnalyticsModule: NativeAnalyticsModule =
  requireOptionalNativeModule<NativeAnalyticsModule>('NativeAnalyticsModule') ?? recording;

export const getAnalyticsInstance = (): AnalyticsInstance | null => ({
  getAppInstanceId: async () => 'local',
});
