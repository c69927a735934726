import { useEffect, useEffectEvent } from 'react';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useLastingValue } from './useLastingValue';
import { useScreenPlace } from './useScreenPlace';

interface Tellers<Outcome> {
  /** Called once the screen is in view: a step-up or another tab may lie above it. */
  show: (outcome: Outcome) => void;
  /** The lines of a snack for a user who has left the screen. */
  describe: (outcome: Outcome) => (string | undefined)[];
  /** A failure doesn't wait for a user who is on another screen, as they may not come back. */
  isFailure?: (outcome: Outcome) => boolean;
  /** Called with that snack. */
  onSnack?: (outcome: Outcome) => void;
}

/**
 * Tells the user once what has come of a change. The outcome waits for its screen, also for one that is left and opened
 * again: `key` names the change and the screen.
 */
export function useOutcome<Outcome>(key: string, { show, describe, isFailure, onSnack }: Tellers<Outcome>) {
  const snackService = useSnackService();
  const { findPlace } = useScreenPlace();
  const waiting$ = useLastingValue<{ outcome: Outcome }>(key);
  const waiting = useObservable(waiting$);
  const showSnack = (outcome: Outcome) => {
    snackService.showSnack(describe(outcome).filter((line) => line !== undefined));
    onSnack?.(outcome);
  };

  useMoveOn(waiting !== undefined, () => {
    if (!waiting) return;
    waiting$.set(undefined);
    show(waiting.outcome);
  });

  const stopWaiting = useEffectEvent(() => {
    const last = waiting$.get();
    const place = findPlace();
    const isDue =
      place === 'closed'
        ? !waiting$.hasListeners()
        : place === 'beneath another screen' && last && isFailure?.(last.outcome);
    if (!last || !isDue) return;
    waiting$.set(undefined);
    showSnack(last.outcome);
  });
  useEffect(() => {
    const stopListening = waiting$.subscribe(() => stopWaiting());
    return () => {
      stopListening();
      stopWaiting();
    };
  }, [waiting$]);

  return {
    isWaiting: waiting !== undefined,
    tell: (outcome: Outcome) => {
      if (waiting$.hasListeners()) waiting$.set({ outcome });
      else showSnack(outcome);
    },
  };
}
