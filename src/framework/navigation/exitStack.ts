import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { StackActions } from '@react-navigation/native';

type Navigation = Pick<NavigationProp<ParamListBase>, 'getState' | 'dispatch' | 'goBack'>;

/** Leaves a nested stack from any of its screens, to the screen that opened it. */
export function exitStack(navigation: Navigation): void {
  if (navigation.getState().index > 0) navigation.dispatch(StackActions.popToTop());
  // The first screen can't be popped inside its stack, so this closes the whole of it.
  navigation.goBack();
}
