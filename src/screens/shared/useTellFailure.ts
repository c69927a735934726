import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { pageName } from '@/framework/navigation/pageName';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { showLastingSnack } from './showLastingSnack';

/** Given as `show` where the screen shows the failure by itself. */
export const shownOnPage = () => {};

/**
 * Tells why something failed: with `show` on the screen, otherwise in a snack. A user who has gone on to another screen
 * gets a lasting snack that names this one.
 */
export function useTellFailure() {
  const navigation = useAppNavigation();
  const route = useRoute();
  const snackService = useSnackService();
  // Once all screens are gone, as after a change of language, `isFocused` doesn't change any more.
  const isUnmounted = useRef(false);
  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
    };
  }, []);
  return (lines: string[], show?: () => void) => {
    const isInView = navigation.isFocused() && !isUnmounted.current;
    if (!isInView) showLastingSnack(snackService, [pageName(route), ...lines].filter(Boolean));
    else if (show) show();
    else snackService.showSnack(lines);
  };
}
