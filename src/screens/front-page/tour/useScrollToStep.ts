import { type RefObject, useEffect } from 'react';
import { useObservable } from '@/core/useObservable';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import { showOnboardingTooltips$, type TooltipName, tooltipsGroups$ } from './tooltips';

/** Places in the list's first section, counted from its header. */
const heading = 1;
const subscriptions = 2;

/** Where each step's anchor is. That of the settings stands still, in the page's header. */
const places: Partial<
  Record<TooltipName<'frontpageOnboarding'>, { itemIndex: number; viewPosition: number }>
> = {
  usage: { itemIndex: subscriptions, viewPosition: 0.5 },
  actions: { itemIndex: subscriptions, viewPosition: 1 },
  overview: { itemIndex: subscriptions, viewPosition: 1 },
  swipe: { itemIndex: subscriptions, viewPosition: 0.5 },
  segments: { itemIndex: heading, viewPosition: 1 },
};

/** In milliseconds. The page has scrolled by then, and the tooltip isn't drawn yet. */
const scrollTime = 100;

/** Keeps in view what the tour points at, where the window is too low for all of it. */
export function useScrollToStep(list: RefObject<ContentListHandle | null>): void {
  const visible = useObservable(tooltipsGroups$).frontpageOnboarding;
  const place = Object.entries(places).find(([name]) => visible[name as keyof typeof places])?.[1];
  useEffect(() => {
    if (!place) return;
    const scroll = () => list.current?.scrollToLocation({ sectionIndex: 0, animated: false, ...place });
    scroll();
    const timer = setTimeout(() => {
      // On a busy phone the rows may only be laid out by now.
      scroll();
      showOnboardingTooltips$.set(true);
    }, scrollTime);
    return () => clearTimeout(timer);
  }, [list, place]);
}
