import { useEffect, useEffectEvent, useRef } from 'react';
import { appStateService } from '@/platform/appState';
import type { AppStateStatus } from '@/platform/types';

/** Calls `onReturn` when the customer comes back from another app. */
export function useReturnToApp(onReturn: () => void): void {
  const lastState = useRef<AppStateStatus>(undefined);
  const follow = useEffectEvent((state: AppStateStatus) => {
    const hasReturned = state === 'active' && lastState.current !== 'active';
    lastState.current = state;
    if (hasReturned) onReturn();
  });
  useEffect(() => {
    lastState.current = appStateService.current();
    return appStateService.subscribe((state) => follow(state));
  }, []);
}
