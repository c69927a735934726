import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type NavigationState,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { recordOf } from './routes';

/** Android and browsers draw modals above their tab's content only, so the bar has to go while one is open. */
function isCovered(open: string[]): boolean {
  // A link may open the tab's first screen once more above a modal, and it needs the bar there as well.
  const [first = ''] = open;
  return open.slice(open.lastIndexOf(first)).some((name) => recordOf(name)?.presentation);
}

export function tabBarCover(
  tab: RouteProp<ParamListBase>,
  { routes }: NavigationState,
): BottomTabNavigationOptions {
  const stack = routes.find(({ key }) => key === tab.key)?.state;
  // Before the tab has drawn its stack, only the name of the screen to come is known.
  const open = [...(stack?.routes.map(({ name }) => name) ?? []), getFocusedRouteNameFromRoute(tab) ?? ''];
  return isCovered(open) ? { tabBarStyle: { display: 'none' } } : {};
}

/** Whether the bar stands below a page of a tab's stack. What opens on top of the page doesn't count. */
export function hasTabBarBelow(page: RouteProp<ParamListBase>, { routes }: NavigationState): boolean {
  const place = routes.findIndex(({ key }) => key === page.key);
  const below = place < 0 ? routes : routes.slice(0, place);
  return !isCovered([...below, page].map(({ name }) => name));
}
