import type { RefObject } from 'react';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import type { OnboardingModalContent } from '../types';

/** The dialog that offers the tour, and the card that offers it again later. */
export const useCreateOnboardingModalContent = (
  _list: RefObject<ContentListHandle | null>,
): OnboardingModalContent => ({ promoCard: { content: { type: 'none' }, showPromoCard: () => {} } });
