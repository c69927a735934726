import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { getString } from '@/core/texts/getString';
import { CanAnnounce } from '@/design-system/elements/CanAnnounce';
import { LoadingParts } from '@/design-system/elements/loadingParts';

export interface ScreenFrameProps {
  /** What the screen is called, also where its header shows no title. */
  name: string;
  children: ReactElement;
}

/** In milliseconds. Loading is announced only if it takes longer. */
const longLoading = 1000;

/**
 * Wraps a screen's content, and says so when it loads long: screen readers skip grey bars. Phones announce a new screen
 * and restore the focus in the previous one by themselves.
 */
export function ScreenFrame({ children }: ScreenFrameProps) {
  const [loadingParts, setLoadingParts] = useState(0);
  const isFocused = useIsFocused();
  const isLoading = isFocused && loadingParts > 0;
  useEffect(() => {
    if (!isLoading) return;
    const say = () => AccessibilityInfo.announceForAccessibility(getString('generic_loading'));
    const timer = setTimeout(say, longLoading);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return (
    <LoadingParts value={setLoadingParts}>
      <CanAnnounce value={isFocused}>{children}</CanAnnounce>
    </LoadingParts>
  );
}
