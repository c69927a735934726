import type { PictureSet } from './pictures';

type Sources = typeof import('./setSources');

// Tests draw at once, as a phone does. Written so that the bundler doesn't take it for an import.
const phone = process.env.NODE_ENV === 'test' ? (module.require('./setSources.ts') as Sources) : undefined;

export const readySets: readonly (() => PictureSet)[] = phone?.readySets ?? [];

/** A browser fetches the sets one after the other, until one holds the picture that is asked for. */
export const fetchedSets: readonly (() => Promise<PictureSet>)[] = phone
  ? []
  : [() => import('./sets/app'), () => import('./sets/others')];
