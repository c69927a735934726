import { useEffect } from 'react';
import { appStateService } from '@/platform/appState';
import type { AppStateStatus } from '@/platform/types';

/** Calls `handler` with each later state of the app, not with the present one. */
export function useAppState(handler: (state: AppStateStatus) => void): void {
  useEffect(() => appStateService.subscribe(handler), [handler]);
}
