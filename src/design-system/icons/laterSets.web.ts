import type { IconSet } from './iconSets';

type Sets = typeof import('./laterSets');

// Tests draw at once, as a phone does. Written so that the bundler doesn't take it for an import.
const phone = process.env.NODE_ENV === 'test' ? (module.require('./laterSets.ts') as Sets) : undefined;

export const readySets: readonly (() => IconSet)[] = phone?.readySets ?? [];

/** A browser fetches the later sets one after the other, once an icon isn't found in those before. */
export const fetchedSets: readonly (() => Promise<IconSet>)[] = phone
  ? []
  : [() => import('./sets/app'), () => import('./sets/others')];
