import type { ScreenSection } from '@/framework/content/types';
import type { CarouselRecord, Failure, FrontPageNavigation, SegmentKey } from '../types';

interface TvTabOptions {
  navigation: FrontPageNavigation;
  selectedSegmentKey?: SegmentKey;
  subscriptionIdInView?: string;
}

/** The cards of the TV segment, and the section of what belongs to the TV subscription in view. */
export const useGetTvTabContent = (
  _options: TvTabOptions,
): {
  subCards: CarouselRecord[];
  content: ScreenSection[];
  isLoading: boolean;
  error?: Failure;
  refetch: () => Promise<unknown>;
} => ({ subCards: [], content: [], isLoading: false, refetch: async () => {} });
