import { millisecondsInMinute } from 'date-fns/constants';
import { useSyncExternalStore } from 'react';
import { appStateService } from '@/platform/appState';

function followClock(onChange: () => void) {
  const timer = setInterval(onChange, millisecondsInMinute);
  const unsubscribe = appStateService.subscribe(onChange);
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}

/**
 * What `read` computes from the current time. Rerenders when that changes: within a minute, and on return to the app.
 * React Compiler would cache a plain call, since the time isn't among its arguments.
 */
export const useTimeBased = <Value extends string | number | boolean | undefined>(read: () => Value): Value =>
  useSyncExternalStore(followClock, read);
