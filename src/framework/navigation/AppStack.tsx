import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { use } from 'react';
import { useObservable } from '@/core/useObservable';
import { headerFont } from '@/design-system/theme/fonts';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { browserOptions } from './browserOptions';
import {
  isHeaderShadowVisibleGlenvoScreen$,
  isHeaderShadowVisiblePersonalOverview$,
  onboardingTooltipSettings$,
} from './headerState';
import { OrderStack } from './OrderStack';
import { getPersonalOverviewScreenOptions } from './personalOverviewHeader';
import { RouteScreen } from './RouteScreen';
import { routeOptions } from './routeOptions';
import { recordOf, routeNames } from './routes';
import { UnreadMessageCount } from './tabBadges';
import { hasTabBarBelow } from './tabBarCover';
import { IsAboveTabBar } from './tabBarHeight';
import type { AppNavigationProp, RouteName } from './types';
import { useGetDefaultScreenOptions } from './useGetDefaultScreenOptions';

const Stack = createNativeStackNavigator<ParamListBase>();

/** The stack of one tab. Each holds every route, so that any screen opens on top of any tab. */
export function AppStack({ initialRoute }: { initialRoute: RouteName }) {
  const { theme } = useKvadra();
  const defaults = useGetDefaultScreenOptions();
  const unreadNotifications = use(UnreadMessageCount);
  const isHeaderShadowVisible = useObservable(isHeaderShadowVisiblePersonalOverview$);
  const settingsTooltip = useObservable(onboardingTooltipSettings$);
  const isSecurityShadowVisible = useObservable(isHeaderShadowVisibleGlenvoScreen$);

  /** Headers that follow more than their route. */
  const ownOptions: {
    [N in RouteName]?: (navigation: AppNavigationProp) => NativeStackNavigationOptions;
  } = {
    PersonalOverview: (navigation) =>
      getPersonalOverviewScreenOptions({
        navigation,
        unreadNotifications,
        isHeaderShadowVisible,
        theme,
        settingsTooltip,
      }),
    SecurityScreen: () => ({ headerShadowVisible: isSecurityShadowVisible }),
  };

  return (
    <Stack.Navigator
      initialRouteName={initialRoute}
      screenOptions={{
        ...defaults,
        title: '',
        headerLargeTitleStyle: {
          fontFamily: headerFont,
          fontWeight: 'bold',
          color: theme.colors['text-neutral-primary'],
        },
      }}
      screenLayout={({ route, navigation, children }) => (
        <IsAboveTabBar value={hasTabBarBelow(route, navigation.getState())}>{children}</IsAboveTabBar>
      )}
    >
      {routeNames.map((name) => {
        const record = recordOf(name) ?? {};
        return (
          <Stack.Screen
            key={name}
            name={name}
            component={name === 'OrderSubscriptionStack' ? OrderStack : RouteScreen}
            initialParams={record.initialParams}
            options={({ route, navigation }) => ({
              ...browserOptions(record),
              ...routeOptions(record, route.params, navigation),
              ...ownOptions[name]?.(navigation as unknown as AppNavigationProp),
            })}
          />
        );
      })}
    </Stack.Navigator>
  );
}
