import { useEffect } from 'react';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';
import type { Drawing } from './draw';
import { fetchedSets, readySets } from './laterSets';
import type * as app from './sets/app';
import * as first from './sets/first';
import type * as others from './sets/others';

export type UIIconName = keyof typeof first | keyof typeof app | keyof typeof others;
export type IconSet = Readonly<Record<string, () => Drawing>>;

const sets$ = valueHolder<readonly (() => IconSet)[]>([() => first, ...readySets]);
const retryAfter = 3000;
let fetching = false;

/** The icon's drawing; "coming" while a set that may hold it is on its way. */
export function useDrawing(name: string): (() => Drawing) | 'coming' | undefined {
  const sets = useObservable(sets$);
  const drawing = find(sets, name);
  const coming = !drawing && sets.length <= readySets.length + fetchedSets.length;
  useEffect(() => {
    if (coming) fetchAfter(sets);
  }, [coming, sets]);
  return drawing ?? (coming ? 'coming' : undefined);
}

function find(sets: readonly (() => IconSet)[], name: string) {
  for (const open of sets) {
    const set = open();
    const drawing = Object.hasOwn(set, name) ? set[name] : undefined;
    if (typeof drawing === 'function') return drawing;
  }
  return undefined;
}

function fetchAfter(sets: readonly (() => IconSet)[]) {
  const fetchSet = fetchedSets[sets.length - readySets.length - 1];
  if (!fetchSet || fetching) return;
  fetching = true;
  const goOn = (next: readonly (() => IconSet)[]) => {
    fetching = false;
    sets$.set(next);
  };
  fetchSet().then(
    (set) => goOn([...sets, () => set]),
    // Offline, most likely. A new list makes the icons that wait ask again.
    () => setTimeout(() => goOn([...sets]), retryAfter),
  );
}
