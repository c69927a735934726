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

/** Milliseconds after which the page shows what has been read so far, without waiting for slower services. */
const patience = 10_000;

export const isLoadingPhase = (phase: FrontPagePhase) => phase === 'start' || phase === 'loading';

/** Once the page shows its content, it never goes back to placeholders: what is read later has one of its own. */
export function useFrontPagePhase(results: Record<SegmentKey, SegmentResult>): FrontPagePhase {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOpen(true), patience);
    return () => clearTimeout(timer);
  }, []);
  const segments = Object.values(results);
  const isAllKnown = !segments.some(({ isLoading }) => isLoading);
  // Offline, waiting for the other segments is pointless.
  const isOffline = useObservable(connectionType$) === 'none';
  const isEnoughKnown = isOffline && segments.some(({ content }) => content.length > 0);
  if (!isOpen && (isAllKnown || isEnoughKnown)) setIsOpen(true);
  const isRestDrawn = useIsAfterFirstPaint(isOpen);
  const openPhase = isRestDrawn ? 'complete' : 'firstSubscription';
  const loadingPhase = isRestDrawn ? 'loading' : 'start';
  const phase = isOpen ? openPhase : loadingPhase;
  useEffect(() => {
    if (phase === 'complete') isFirstPageDrawn$.set(true);
  }, [phase]);
  return phase;
}
