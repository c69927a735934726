import { useSyncExternalStore } from 'react';
import type { ValueHolder } from './ValueHolder';

/** The holder's current value; the component is drawn again when it changes. */
export function useObservable<T>(holder: ValueHolder<T>): T {
  return useSyncExternalStore(holder.subscribe, holder.get, holder.get);
}
