import type * as shared from './setSources';

// Tests draw icons at once, as a phone does. With `module.require`, the bundler doesn't include the file.
const phone =
  process.env.NODE_ENV === 'test' ? (module.require('./setSources.ts') as typeof shared) : undefined;

/** A browser fetches the sets one after the other, until one holds what is asked for. */
export const laterIcons: typeof shared.laterIcons = phone?.laterIcons ?? {
  ready: [],
  fetched: [() => import('./sets/app'), () => import('./sets/others')],
};
export const pictures: typeof shared.pictures = phone?.pictures ?? {
  ready: [],
  fetched: [() => import('../product-icons/sets/app'), () => import('../product-icons/sets/others')],
};
