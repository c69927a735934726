import { type NavigationContainerRef, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { copyToClipboard } from '@/core/copyToClipboard';
import { usePreferencesService, useSnackService } from '@/core/locator/ServiceLocatorContext';
import { recordOf } from './routes';
import type { AppParams } from './types';

interface TrackedRoute {
  name: string;
  params?: object;
}
type Container = Pick<NavigationContainerRef<AppParams>, 'getCurrentRoute'>;

const unknownScreen = 'unknown_screen';

/** The name under which analytics and surveys know a screen. */
export function getTrackingIdentifierForRoute(route?: TrackedRoute): string {
  const trackingId = route && recordOf(route.name)?.trackingId;
  return (typeof trackingId === 'function' ? trackingId({ ...route?.params }) : trackingId) ?? unknownScreen;
}

export function getCurrentTrackingIdentifier(container: Container): string | undefined {
  const route = container.getCurrentRoute();
  return route && getTrackingIdentifierForRoute(route);
}

/** The identifier of the screen that the caller stands on. */
export function useCurrentTrackingIdentifier(): string | undefined {
  const route = useContext(NavigationRouteContext);
  return route && getTrackingIdentifierForRoute(route);
}

/** For developers: an action that shows the identifier of the current screen. */
export function useShowCurrentTrackingIdentifier(container?: Container): () => void {
  const preferences = usePreferencesService();
  const snackService = useSnackService();
  return () => {
    if (!preferences.get('_devMode') || !preferences.get('_devShowCurrentTrackingIdentifier')) return;
    const identifier = container && getCurrentTrackingIdentifier(container);
    if (!identifier) return;
    const copy = { title: 'copy', onPress: () => void copyToClipboard(identifier) };
    snackService.showStickySnack(identifier, copy, true);
  };
}
