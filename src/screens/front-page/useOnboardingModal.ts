import { useEffect, useEffectEvent, useState } from 'react';
import { useFeature } from '@/core/remote-config/useFeature';
import { useIsFocusedWhile } from '@/framework/navigation/useIsFocusedWhile';
import type { OnboardingModalContent } from './types';

/** Lets the customer see the page before the dialog covers it. */
const delay = 500;

/** The dialog that offers the tour once the page is ready. Users who have left the page by then get a card instead. */
export function useOnboardingModal({ modal, promoCard }: OnboardingModalContent, isPageReady: boolean) {
  const hasTour = useFeature('featureFlagShowFrontpageOnboarding');
  const [isShown, setIsShown] = useState(false);
  const isDue = hasTour && isPageReady && Boolean(modal?.visible);
  const isFocused = useIsFocusedWhile(isDue || isShown);
  const offer = useEffectEvent((onPage: boolean) => (onPage ? setIsShown(true) : promoCard.showPromoCard()));
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => offer(isFocused), delay);
    return () => clearTimeout(timer);
  }, [isDue, isFocused]);
  return isShown && isFocused ? modal : undefined;
}
