import { CommonActions, useRoute } from '@react-navigation/native';
import type { RouteName } from '@/framework/navigation/types';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

/**
 * Closes screens of these names below this one, such as the offer of what has just been ordered. Does nothing once this
 * screen is closed itself.
 */
export function useCloseBelow(...names: RouteName[]): () => void {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  return () => {
    const state = navigation.getState();
    const place = state.routes.findIndex((route) => route.key === key);
    const routes = state.routes.filter(
      ({ name }, index) => index > place || !names.some((closed) => closed === name),
    );
    if (routes.length < state.routes.length)
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  };
}
