import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type NavigationState,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { recordOf } from './routes';

/** Android and browsers draw modals above their tab's content only, so the bar has to go while one is open. */
export function tabBarCover(
  tab: RouteProp<ParamListBase>,
  { routes }: NavigationState,
): BottomTabNavigationOptions {
  const stack = routes.find(({ key }) => key === tab.key)?.state;
  // Before the tab has drawn its stack, only the name of the screen to come is known.
  const open = [...(stack?.routes.map(({ name }) => name) ?? []), getFocusedRouteNameFromRoute(tab) ?? ''];
  // A link may open the tab's first screen once more above a modal, and it needs the bar there as well.
  const [first = ''] = open;
  const inSight = open.slice(open.lastIndexOf(first));
  return inSight.some((name) => recordOf(name)?.presentation) ? { tabBarStyle: { display: 'none' } } : {};
}
