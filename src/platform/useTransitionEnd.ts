import {
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

type StackEvents = { transitionEnd: { data: { closing: boolean } } };
type Navigation = NavigationProp<ParamListBase, string, undefined, NavigationState, object, StackEvents>;

/** Calls the handler each time the screen has come to rest in view. */
export function useTransitionEnd(handler: () => void) {
  const navigation = useNavigation<Navigation>();
  const onEnd = useEffectEvent(handler);
  useEffect(
    () =>
      navigation.addListener('transitionEnd', ({ data }) => {
        if (!data.closing) onEnd();
      }),
    [navigation],
  );
}
