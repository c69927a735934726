import type { ContentItem, OptionalItem } from './types';

/** An item that isn't shown becomes "none", not left out: the keys of its neighbours depend on their places. */
export const toContentItems = (items: OptionalItem[]): ContentItem[] =>
  items.map((item) => item || { type: 'none' });
