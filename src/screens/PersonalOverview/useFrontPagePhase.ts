import { useEffect, useState } from 'react';
import { isFirstPageDrawn$ } from '@/framework/navigation/isFirstPageDrawn';
import type { SegmentKey, SegmentResult } from './types';
import { useIsAfterFirstPaint } from './useIsAfterFirstPaint';

/**
 * What the front page draws:
 * - "start": the top of the page with placeholders
 * - "loading": the whole page with placeholders
 * - "firstSubscription": the top of the page with the first subscription
 * - "complete": the whole page
 */
export type FrontPagePhase = 'start' | 'loading' | 'firstSubscription' | 'complete';

export const isLoadingPhase = (phase: FrontPagePhase) => phase === 'start' || phase === 'loading';

export function useFrontPagePhase(
  results: Record<SegmentKey, SegmentResult>,
  chosenKey: SegmentKey | undefined,
): FrontPagePhase {
  const isAnyLoading = Object.values(results).some(({ isLoading }) => isLoading);
  const [hasLoaded, setHasLoaded] = useState(!isAnyLoading);
  if (!isAnyLoading && !hasLoaded) setHasLoaded(true);
  const chosen = chosenKey && results[chosenKey];
  // After the first load the cards stay visible while further subscriptions load. Only a failed segment that is
  // being retried shows placeholders again, instead of switching to another segment.
  const isLoading = hasLoaded ? Boolean(chosen?.isLoading && !chosen.content.length) : isAnyLoading;
  const isRestDrawn = useIsAfterFirstPaint(!isLoading);
  const loadedPhase = isRestDrawn ? 'complete' : 'firstSubscription';
  const loadingPhase = isRestDrawn ? 'loading' : 'start';
  const phase = isLoading ? loadingPhase : loadedPhase;
  useEffect(() => {
    if (phase === 'complete') isFirstPageDrawn$.set(true);
  }, [phase]);
  return phase;
}
