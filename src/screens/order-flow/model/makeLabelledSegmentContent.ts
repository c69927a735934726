import type { ContentItem } from '@/framework/content/types';

/** A row of buttons, one of which is chosen. */
export const makeLabelledSegmentContent = (
  onChange: (index: number) => void,
  selectedIndex: number,
  labels: string[],
  key: string,
): ContentItem => ({
  type: 'segmentedButton',
  key,
  props: { onChange, selectedIndex, segments: labels.map((label) => ({ label })) },
});
