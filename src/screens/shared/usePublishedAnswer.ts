import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { ValueHolder } from '@/core/ValueHolder';

export type Answer<Choice extends unknown[]> = (...choice: Choice) => void;

/**
 * Lets a picker screen answer the screen that opened it: the holder has the opener's answer while the opener is open.
 * A screen in front may have put its own answer there, so the opener publishes again when it gets the focus back.
 * With `outlivesOpener` the answer stays: for a picker that takes its opener's place.
 */
export function usePublishedAnswer<Choice extends unknown[]>(
  holder: ValueHolder<Answer<Choice> | undefined>,
  onAnswer: Answer<Choice>,
  { outlivesOpener = false } = {},
): void {
  const navigation = use(NavigationContext);
  const latest = useRef(onAnswer);
  useEffect(() => {
    latest.current = onAnswer;
  }, [onAnswer]);

  useEffect(() => {
    const answer: Answer<Choice> = (...choice) => latest.current(...choice);
    const publish = () => holder.set(answer);
    publish();
    const stopListening = navigation?.addListener('focus', publish);
    return () => {
      stopListening?.();
      // With an animation, a screen closes only after the next one has published.
      if (!outlivesOpener && holder.get() === answer) holder.set(undefined);
    };
  }, [holder, navigation, outlivesOpener]);
}
