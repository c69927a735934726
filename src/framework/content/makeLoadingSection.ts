import { makeGroup, makeSpinner } from './commonItems';
import type { ContentItem } from './types';

/** The rows of a section whose data is still on its way. */
export const makeLoadingSection = (key: string, size?: 'small' | 'large'): ContentItem[] => [
  makeGroup(key, [makeSpinner(key, size)]),
];
