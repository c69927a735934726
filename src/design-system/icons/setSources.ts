import type { PictureSet } from '../product-icons/pictures';
import type { IconSet } from './iconSets';

/** The sets that aren't needed at the start. On a phone they lie in the app and are opened when first looked into. */
export const laterIcons: SetSources<IconSet> = {
  ready: [() => require('./sets/app'), () => require('./sets/others')],
  fetched: [],
};
export const pictures: SetSources<PictureSet> = {
  ready: [() => require('../product-icons/sets/app'), () => require('../product-icons/sets/others')],
  fetched: [],
};

export interface SetSources<Set> {
  ready: readonly (() => Set)[];
  fetched: readonly (() => Promise<Set>)[];
}
