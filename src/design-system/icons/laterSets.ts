import type { IconSet } from './iconSets';

/** What the first screens don't need. On a phone it lies in the app and is opened when first looked into. */
export const readySets: readonly (() => IconSet)[] = [
  () => require('./sets/app') as IconSet,
  () => require('./sets/others') as IconSet,
];

export const fetchedSets: readonly (() => Promise<IconSet>)[] = [];
