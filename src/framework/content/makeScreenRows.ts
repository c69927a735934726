import type { ContentItem } from './types';

/** Marks a list as rows. */
export const makeScreenRows = (rows: ContentItem[]): ContentItem[] => rows;
