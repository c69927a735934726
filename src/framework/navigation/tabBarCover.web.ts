import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { recordOf } from './routes';

interface TabRoute {
  key: string;
  name: string;
  params?: object;
  state?: NavigationState | PartialState<NavigationState>;
}

/** The browser draws modals above their tab's content only, so the bar has to go while one is open. Sheets cover it. */
export function tabBarCover(route: TabRoute): BottomTabNavigationOptions {
  const open = route.state?.routes.map(({ name }) => name) ?? [getFocusedRouteNameFromRoute(route) ?? ''];
  return open.some((name) => recordOf(name)?.presentation === 'modal')
    ? { tabBarStyle: { display: 'none' } }
    : {};
}
