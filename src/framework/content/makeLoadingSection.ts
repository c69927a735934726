import { makeScreenStack } from './makeScreenStack';
import type { ContentItem } from './types';

/** The rows of a section whose data is still on its way. */
export const makeLoadingSection = (key: string): ContentItem[] => [
  makeScreenStack([{ blocks: [{ type: 'activityIndicator', key, props: { size: 'small' } }] }], key, {
    canvas: true,
  }),
];
