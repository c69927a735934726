import { useRoute } from '@react-navigation/native';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { pageName } from '@/framework/navigation/pageName';
import { showLastingSnack } from './showLastingSnack';
import { useIsInView } from './useIsInView';

/** Given as `show` where the screen shows the failure by itself. */
export const shownOnPage = () => {};

/**
 * Tells why something failed: with `show` on the screen, otherwise in a snack. A customer who has gone on to another
 * screen gets a lasting snack that names this one.
 */
export function useTellFailure() {
  const route = useRoute();
  const snackService = useSnackService();
  const isInView = useIsInView();
  return (lines: string[], show?: () => void) => {
    if (!isInView()) showLastingSnack(snackService, [pageName(route), ...lines].filter(Boolean));
    else if (show) show();
    else snackService.showSnack(lines);
  };
}
