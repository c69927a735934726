import type { Unsubscribe } from './types';

/** Subscribes once a package has been loaded; ending it before that is fine. */
export function subscribeWhenLoaded(subscribe: () => Promise<Unsubscribe>): Unsubscribe {
  let ended = false;
  let unsubscribe: Unsubscribe | undefined;
  subscribe().then(
    (end) => {
      if (ended) end();
      else unsubscribe = end;
    },
    (error) => console.warn('A device service did not start:', error),
  );
  return () => {
    ended = true;
    unsubscribe?.();
    unsubscribe = undefined;
  };
}
