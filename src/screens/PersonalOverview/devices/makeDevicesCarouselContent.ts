import type { DevicesCarouselResult, FixedDevicesResult, SegmentKey } from '../types';

/** The devices that belong to the chosen segment. */
export const makeDevicesCarouselContent = (
  _segment: SegmentKey | undefined,
  _subscriptionInView: string | undefined,
  _mobile: DevicesCarouselResult,
  _fixed: FixedDevicesResult,
): DevicesCarouselResult => ({ isLoading: false });
