import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { type InitialState, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useACRValues } from '@/access/acrValues';
import { useIsAuthenticated } from '@/access/isAuthenticated';
import { userDidNavigateToScreen } from '@/access/surveys';
import { useAnalyticsService, useSnackService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { useObservable } from '@/core/useObservable';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { SnackbarOverlay } from '@/design-system/components/SnackbarOverlay';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { isFirstPageDrawn$ } from '@/framework/navigation/isFirstPageDrawn';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { pageName } from '@/framework/navigation/pageName';
import { tabBarHeight$ } from '@/framework/navigation/tabBarHeight';
import {
  getTrackingIdentifierForRoute,
  useShowCurrentTrackingIdentifier,
} from '@/framework/navigation/tracking';
import { crashReporter } from '@/platform/crashReporter';
import { forgetPageAddresses } from '@/platform/pageAddress';
import { AuthNavigation } from '@/screens/login/AuthNavigation';
import { LoggedInNavigation } from './LoggedInNavigation';
import { linking } from './linking';
import { navigationTheme } from './navigationTheme';
import { useIncomingLinks } from './useIncomingLinks';

function Snacks() {
  const snacks = useObservable(useSnackService().snacks$);
  return <SnackbarOverlay snacks={snacks} tabBarHeight={useObservable(tabBarHeight$)} />;
}

/** Some screens learn only after opening under which name they are tracked. */
const visitOf = (route?: { name: string; params?: object }) =>
  route && `${route.name} ${getTrackingIdentifierForRoute(route)}`;

/** Tells analytics and surveys which page a customer sees. */
function usePageTracking(isAuthenticated: boolean) {
  const analyticsService = useAnalyticsService();
  const lastVisit = useRef<string>(undefined);
  const showTrackingIdentifier = useShowCurrentTrackingIdentifier(navigationRef);
  const trackPage = () => {
    const route = navigationRef.getCurrentRoute();
    if (isAuthenticated) {
      lastVisit.current = visitOf(route);
      if (route) {
        analyticsService.trackNavigation(route);
        userDidNavigateToScreen(getTrackingIdentifierForRoute(route));
      }
    }
    showTrackingIdentifier();
  };
  const trackNewPage = () => {
    if (visitOf(navigationRef.getCurrentRoute()) !== lastVisit.current) trackPage();
  };
  return { trackPage, trackNewPage };
}

function documentTitle(options?: { title?: string }, route?: { name: string; params?: object }) {
  const title = options?.title || (route && pageName(route));
  return title ? `${title} – Veltrum` : 'Veltrum';
}

interface NavigationProps {
  /** True while the language changes. The screens are unmounted, and later open again where the user was. */
  isHidden: boolean;
}

/** The container of all screens: who is logged in decides which there are. */
export function Navigation({ isHidden }: NavigationProps) {
  const kvadra = useKvadra();
  const [auth] = usePreference('auth');
  const isAuthenticated = useIsAuthenticated();
  const linkingState = { disableLinking: useACRValues().length > 0, isAuthenticated };
  useIncomingLinks(linkingState);

  const [lastState, setLastState] = useState<InitialState>();
  const { trackPage, trackNewPage } = usePageTracking(isAuthenticated);
  const noteFirstPage = () => {
    // The front page tells itself when it is drawn, as it takes longest.
    if (isAuthenticated && navigationRef.getCurrentRoute()?.name !== 'PersonalOverview')
      isFirstPageDrawn$.set(true);
  };
  const isLoggedOut = !auth;
  useEffect(() => {
    if (!isLoggedOut) return;
    setLastState(undefined);
    forgetPageAddresses();
  }, [isLoggedOut]);

  const loadingScreen = <LoadingScreen theme={kvadra.theme} />;
  if (isHidden) return loadingScreen;
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={lastState}
      theme={navigationTheme(kvadra)}
      linking={linking(linkingState)}
      fallback={loadingScreen}
      documentTitle={{ formatter: documentTitle }}
      onReady={() => {
        crashReporter.registerNavigation(navigationRef);
        trackPage();
        noteFirstPage();
      }}
      onStateChange={(state) => {
        if (!state) return;
        setLastState(state);
        trackNewPage();
        // Customers may leave the front page before it is drawn.
        noteFirstPage();
      }}
    >
      <SafeAreaProviderCompat>
        {isAuthenticated ? <LoggedInNavigation /> : <AuthNavigation isScopeUpdate={!isLoggedOut} />}
        <Snacks />
      </SafeAreaProviderCompat>
    </NavigationContainer>
  );
}
