import type { DevicesCarouselResult, FrontPageNavigation, MobileDeviceFrontpageValues } from '../types';

/** The cards of the mobile devices. */
export const useMakeMobileDevicesCarouselContent = (
  { isLoading, error }: MobileDeviceFrontpageValues,
  _navigation: FrontPageNavigation,
): DevicesCarouselResult => ({ content: [], isLoading, error });
