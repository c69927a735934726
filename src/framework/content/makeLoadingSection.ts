import { makeGroup, makeSpinner } from './commonItems';
import type { ContentItem } from './types';

/** The rows of a section whose data is still on its way. */
export const makeLoadingSection = (key: string): ContentItem[] => [makeGroup(key, [makeSpinner(key)])];
