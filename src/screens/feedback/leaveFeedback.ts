import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import type { NextScreen } from '@/framework/navigation/feedbackParams';
import type { AppNavigationProp } from '@/framework/navigation/types';

const waysBack = new Map<string, NavigationAction>([
  // Also closes the screen below, whose task is finished.
  ['pop', StackActions.pop(2)],
  ['popThis', StackActions.pop()],
  ['popToTop', StackActions.popToTop()],
]);

/** Leaves the feedback screen, back or for the route with the given name. */
export function leaveFeedback(
  navigation: Pick<AppNavigationProp, 'isFocused' | 'dispatch'>,
  next: NextScreen = 'pop',
  replaceCurrentScreen = false,
): void {
  // A second tap while the screen slides away would close what lies below.
  if (!navigation.isFocused()) return;
  const wayBack = waysBack.get(next);
  if (wayBack) {
    navigation.dispatch(wayBack);
    return;
  }
  navigation.dispatch(StackActions.pop());
  navigation.dispatch(
    replaceCurrentScreen
      ? StackActions.replace(next)
      : // Back to the route where the stack holds it already, as it was.
        CommonActions.navigate(next, undefined, { pop: true, merge: true }),
  );
}
