import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { View, type ViewElement } from '@/design-system/elements/View';
import { largeTitlePlace } from './largeTitlePlace';

/** Stands first in a screen's scrolling content. The header draws its title here while there is room for it. */
export function LargeTitle() {
  const route = useContext(NavigationRouteContext);
  if (!route) return null;
  const place = largeTitlePlace(route.key);
  return <View ref={(node: ViewElement | null) => place.set(node as HTMLElement | null)} />;
}
