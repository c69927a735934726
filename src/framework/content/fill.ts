import type { ContentItem, OptionalItem } from './types';

/** What isn't shown keeps its place: keys and separators go by it. */
export const fill = (items: OptionalItem[]): ContentItem[] => items.map((item) => item || { type: 'none' });
