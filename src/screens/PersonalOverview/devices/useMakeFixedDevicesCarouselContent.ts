import type { FixedDevicesResult } from '../types';

/** The cards of the equipment of internet and TV subscriptions. */
export const useMakeFixedDevicesCarouselContent = (
  _subscriptionInView: string | undefined,
): FixedDevicesResult => ({
  content: [],
  isLoading: false,
});
