import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { pageName } from '@/framework/navigation/pageName';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

/** Given as `show` where the screen shows the failure by itself. */
export const shownOnPage = () => {};

/**
 * Tells why something failed: with `show` on the screen, otherwise in a snack. A user who has gone on to another screen
 * gets a snack that names this one and stays until it is closed.
 */
export function useTellFailure() {
  const navigation = useAppNavigation();
  const route = useRoute();
  const snackService = useSnackService();
  const isUnmounted = useRef(false);
  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
    };
  }, []);
  return (lines: string[], show?: () => void) => {
    const isInView = navigation.isFocused() && !isUnmounted.current;
    if (!isInView) snackService.showStickySnack([pageName(route), ...lines].filter(Boolean), undefined, true);
    else if (show) show();
    else snackService.showSnack(lines);
  };
}
