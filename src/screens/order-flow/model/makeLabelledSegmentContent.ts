import type { ContentItem } from '@/framework/content/types';

interface LabelledSegments {
  labels: string[];
  selectedIndex: number;
  onChange: (index: number) => void;
}

/** A row of buttons, one of which is chosen. */
export const makeLabelledSegmentContent = (
  key: string,
  { labels, ...choice }: LabelledSegments,
): ContentItem => ({
  type: 'segmentedButton',
  key,
  props: { ...choice, segments: labels.map((label) => ({ label })) },
});
