import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useLastingValue } from './useLastingValue';
import { usePresence } from './usePresence';
import { useTellFailure } from './useTellFailure';

interface Tellers<Outcome> {
  /** Called once the screen is in view: another tab or the page for a stronger login may lie above it. */
  show: (outcome: Outcome) => void;
  /** The lines of a snack for a customer who is elsewhere. */
  describe: (outcome: Outcome) => (string | undefined)[];
  /** A customer on another screen is told of a failure at once, as they may not come back. */
  isFailure?: (outcome: Outcome) => boolean;
  /** Called when a snack tells the outcome. */
  onSnack?: (outcome: Outcome) => void;
}

/**
 * Tells the customer once what has come of a change, and never over another screen. A success waits until they are back on
 * the screen that made the change, also if they have left it and opened it again: `key` names the change and the screen. A
 * failure doesn't wait.
 */
export function useOutcome<Outcome>(key: string, { show, describe, isFailure, onSnack }: Tellers<Outcome>) {
  const snackService = useSnackService();
  const tellFailure = useTellFailure();
  const waiting$ = useLastingValue<{ outcome: Outcome }>(key);
  const waiting = useObservable(waiting$);
  // The same screen may be open on several tabs.
  const isAnyOpen = usePresence(`open, ${key}`);
  const isAnyInView = usePresence(`in view, ${key}`, { isPresent: useIsFocused() });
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
