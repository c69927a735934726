import type { ContentItem } from '@/framework/content/types';

export const makeStreakImage = (source: number, side: number): ContentItem => ({
  type: 'image',
  key: 'streak_image',
  separatorSize: 'M',
  props: { source, contentFit: 'contain', imageStyle: { width: side, height: side, alignSelf: 'center' } },
});
