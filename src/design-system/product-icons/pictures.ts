import { useEffect } from 'react';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';
import type { Marks } from './draw/block';
import { fetchedSets, readySets } from './setSources';
import type * as app from './sets/app';
import type * as others from './sets/others';

export type ProductIconName = keyof typeof app | keyof typeof others;
export type Picture = () => Marks;
export type PictureSet = Readonly<Record<string, Picture>>;

const fallback: ProductIconName = 'FallbackVeltrumSpecificIcon';
const retryAfter = 3000;
/** Sets are opened when first looked into, so that start-up draws none. */
const sets$ = valueHolder<readonly (() => PictureSet)[]>(readySets);
let fetching = false;

/** The picture, or the fallback for a name that no set holds; nothing yet while its set is on its way. */
export function usePicture(name: string): Picture | undefined {
  const sets = useObservable(sets$);
  const picture = find(sets, name);
  const coming = !picture && sets.length < readySets.length + fetchedSets.length;
  useEffect(() => {
    if (coming) fetchAfter(sets);
  }, [coming, sets]);
  return picture ?? (coming ? undefined : find(sets, fallback));
}

function find(sets: readonly (() => PictureSet)[], name: string) {
  for (const open of sets) {
    const set = open();
    const picture = Object.hasOwn(set, name) ? set[name] : undefined;
    if (typeof picture === 'function') return picture;
  }
  return undefined;
}

function fetchAfter(sets: readonly (() => PictureSet)[]) {
  const fetchSet = fetchedSets[sets.length - readySets.length];
  if (!fetchSet || fetching) return;
  fetching = true;
  const goOn = (next: readonly (() => PictureSet)[]) => {
    fetching = false;
    sets$.set(next);
  };
  fetchSet().then(
    (set) => goOn([...sets, () => set]),
    // Offline, most likely. A new list makes the pictures that wait ask again.
    () => setTimeout(() => goOn([...sets]), retryAfter),
  );
}
