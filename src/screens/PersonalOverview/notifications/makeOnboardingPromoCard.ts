import type { ContentItem } from '@/framework/content/types';

/** The invitation to the tour of the front page. */
export const makeOnboardingPromoCard = (_onPress: () => void, _onDismiss: () => void): ContentItem => ({
  type: 'none',
});
