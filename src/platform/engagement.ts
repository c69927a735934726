import { recorder } from './recorder';
import type { Engagement } from './types';

const record =
  (operation: keyof Engagement) =>
  (...values: unknown[]) =>
    recorder.record('engagement', operation, ...values);

export const engagement: Engagement = {
  enableSDK: record('enableSDK'),
  disableSDK: record('disableSDK'),
  changeUser: record('changeUser'),
  setAdTrackingEnabled: record('setAdTrackingEnabled'),
  requestImmediateDataFlush: record('requestImmediateDataFlush'),
  wipeData: record('wipeData'),
};
