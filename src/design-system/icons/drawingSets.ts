import { useEffect } from 'react';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';

export type DrawingSet<T> = Readonly<Record<string, () => T>>;

/** Sets at hand are opened when first looked into, so that start-up draws none. */
type Opened<T> = readonly (() => DrawingSet<T>)[];

const retryAfter = 3000;

/** Sets at hand and sets that are fetched one after the other, until one holds what is asked for. */
export function drawingSets<T>(atHand: Opened<T>, fetched: readonly (() => Promise<DrawingSet<T>>)[]) {
  const sets$ = valueHolder(atHand);
  let fetching = false;
  return {
    sets$,
    count: atHand.length + fetched.length,
    fetchAfter(sets: Opened<T>) {
      const fetchSet = fetched[sets.length - atHand.length];
      if (!fetchSet || fetching) return;
      fetching = true;
      const goOn = (next: Opened<T>) => {
        fetching = false;
        sets$.set(next);
      };
      fetchSet().then(
        (set) => goOn([...sets, () => set]),
        // Offline, most likely. A new list makes the drawings that wait ask again.
        () => setTimeout(() => goOn([...sets]), retryAfter),
      );
    },
  };
}

/** The drawing of that name; "coming" while a set that may hold it is on its way, nothing when no set does. */
export function useDrawingIn<T>(
  { sets$, count, fetchAfter }: ReturnType<typeof drawingSets<T>>,
  name: string,
): (() => T) | 'coming' | undefined {
  const sets = useObservable(sets$);
  const drawing = find(sets, name);
  const coming = !drawing && sets.length < count;
  useEffect(() => {
    if (coming) fetchAfter(sets);
  }, [coming, sets, fetchAfter]);
  return drawing ?? (coming ? 'coming' : undefined);
}

function find<T>(sets: Opened<T>, name: string) {
  for (const open of sets) {
    const set = open();
    const drawing = Object.hasOwn(set, name) ? set[name] : undefined;
    if (typeof drawing === 'function') return drawing;
  }
  return undefined;
}
