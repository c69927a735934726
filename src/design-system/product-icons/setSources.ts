import type { PictureSet } from './pictures';

/** On a phone the pictures lie in the app and are opened when first looked for. */
export const readySets: readonly (() => PictureSet)[] = [
  () => require('./sets/app') as PictureSet,
  () => require('./sets/others') as PictureSet,
];

export const fetchedSets: readonly (() => Promise<PictureSet>)[] = [];
