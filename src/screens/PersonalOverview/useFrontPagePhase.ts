import { useEffect, useState } from 'react';
import { connectionType$ } from '@/core/networkState';
import { useObservable } from '@/core/useObservable';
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

/** In milliseconds. A service that takes longer doesn't hold back what the others have answered. */
const patience = 10_000;

export const isLoadingPhase = (phase: FrontPagePhase) => phase === 'start' || phase === 'loading';

/** Whether what the page waits for has taken longer than that. */
function useIsLate(isAwaited: boolean): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setIsLate(true), patience);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isAwaited]);
  return isLate;
}

export function useFrontPagePhase(
  results: Record<SegmentKey, SegmentResult>,
  chosenKey: SegmentKey | undefined,
  areNumbersKnown: boolean,
): FrontPagePhase {
  const segments = Object.values(results);
  const [hasLoaded, setHasLoaded] = useState(false);
  const chosen = chosenKey && results[chosenKey];
  // After the first load the cards stay visible while further subscriptions load. Only a failed segment that is
  // being retried shows placeholders again, instead of switching to another segment at once.
  const isAwaited = hasLoaded
    ? Boolean(chosen?.isLoading && !chosen.content.length)
    : segments.some(({ isLoading }) => isLoading);
  const isLate = useIsLate(isAwaited);
  // Without a network the rest can't come now. Another try fails at once.
  const isOffline = useObservable(connectionType$) === 'none' && !hasLoaded;
  // The page opens on the customer's numbers, so nothing shows before them.
  const mayOpen = areNumbersKnown || hasLoaded;
  const isEnoughKnown = mayOpen && segments.some(({ content }) => content.length > 0);
  const isLoading = isAwaited && !(isEnoughKnown && (isLate || isOffline));
  if (!isLoading && !hasLoaded) setHasLoaded(true);
  const isRestDrawn = useIsAfterFirstPaint(!isLoading);
  const loadedPhase = isRestDrawn ? 'complete' : 'firstSubscription';
  const loadingPhase = isRestDrawn ? 'loading' : 'start';
  const phase = isLoading ? loadingPhase : loadedPhase;
  useEffect(() => {
    if (phase === 'complete') isFirstPageDrawn$.set(true);
  }, [phase]);
  return phase;
}
