import type { ContentItem } from '../content/types';

/** Marks a list as rows. */
export const makeScreenRows = (rows: ContentItem[]): ContentItem[] => rows;
