import { createNavigationContainerRef } from '@react-navigation/native';
import { getCurrentTrackingIdentifier } from './tracking';
import type { AppParams } from './types';

/** The app's one navigation container, for code that stands outside every screen. */
export const navigationRef = createNavigationContainerRef<AppParams>();

/** Does nothing before the navigation is ready. */
export const navigateFromRef: typeof navigationRef.navigate = (...args: [never]) => {
  if (navigationRef.isReady()) navigationRef.navigate(...args);
};

export const getTrackingIdentifierForRouteFromRef = (): string | undefined =>
  navigationRef.isReady() ? getCurrentTrackingIdentifier(navigationRef) : undefined;
