import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { atLoginEnd } from '@/core/atLoginEnd';
import { type ValueHolder, valueHolder } from '@/core/ValueHolder';

export type Callback<Choice extends unknown[]> = (...choice: Choice) => void;

/** Where the opener of a picker leaves its callback. A link must not call back a screen of the previous customer. */
export function callbackHolder<Choice extends unknown[]>() {
  const holder = valueHolder<Callback<Choice> | undefined>(undefined);
  atLoginEnd(() => holder.set(undefined));
  return holder;
}

/**
 * Lets a picker screen return its choice to the screen that opened it: the holder has the opener's callback while the
 * opener is open. A screen above may have published its own, so the opener publishes again when it gets the focus back.
 * With `outlivesOpener` the callback stays, for a picker that replaces its opener.
 */
export function usePublishedCallback<Choice extends unknown[]>(
  holder: ValueHolder<Callback<Choice> | undefined>,
  onChoice: Callback<Choice>,
  { outlivesOpener = false } = {},
): void {
  const navigation = use(NavigationContext);
  const latest = useRef(onChoice);
  useEffect(() => {
    latest.current = onChoice;
  }, [onChoice]);

  useEffect(() => {
    const callback: Callback<Choice> = (...choice) => latest.current(...choice);
    const publish = () => holder.set(callback);
    publish();
    const stopListening = navigation?.addListener('focus', publish);
    return () => {
      stopListening?.();
      // With an animation, a screen closes only after the next one has published.
      if (!outlivesOpener && holder.get() === callback) holder.set(undefined);
    };
  }, [holder, navigation, outlivesOpener]);
}
