import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useLastingValue } from './useLastingValue';
import { useTellFailure } from './useTellFailure';

interface Tellers<Outcome> {
  /** Called once the screen is in view: a step-up or another tab may lie above it. */
  show: (outcome: Outcome) => void;
  /** The lines of a snack for a user who is elsewhere. */
  describe: (outcome: Outcome) => (string | undefined)[];
  /** What a user on another screen has to hear at once, as they may not come back. */
  isFailure?: (outcome: Outcome) => boolean;
  /** Called with that snack. */
  onSnack?: (outcome: Outcome) => void;
}

/**
 * Tells the user once what has come of a change, and never over another screen. A success waits for its own screen, also
 * for one that is left and opened again: `key` names the change and the screen. A failure doesn't wait.
 */
export function useOutcome<Outcome>(key: string, { show, describe, isFailure, onSnack }: Tellers<Outcome>) {
  const snackService = useSnackService();
  const tellFailure = useTellFailure();
  const waiting$ = useLastingValue<{ outcome: Outcome }>(key);
  const waiting = useObservable(waiting$);
  const inView$ = useLastingValue<never>(`in view: ${key}`);
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? inView$.subscribe(() => {}) : undefined), [isFocused, inView$]);
  // The same screen may also be open on another tab. Each of them listens.
  const isAnyOpen = () => waiting$.hasListeners();
  const isAnyInView = () => inView$.hasListeners();
  const showSnack = (outcome: Outcome) => {
    const lines = describe(outcome).filter((line) => line !== undefined);
    if (isFailure?.(outcome)) tellFailure(lines);
    else snackService.showSnack(lines);
    onSnack?.(outcome);
  };

  useMoveOn(waiting !== undefined, () => {
    if (!waiting) return;
    waiting$.set(undefined);
    show(waiting.outcome);
  });

  const leave = useEffectEvent(() => {
    const last = waiting$.get();
    if (!last || isAnyOpen()) return;
    waiting$.set(undefined);
    showSnack(last.outcome);
  });
  useEffect(() => () => leave(), []);

  return {
    isWaiting: waiting !== undefined,
    tell: (outcome: Outcome) => {
      const mayWait = isFailure?.(outcome) ? isAnyInView() : isAnyOpen();
      if (mayWait) waiting$.set({ outcome });
      else showSnack(outcome);
    },
  };
}
