import { useScrollToTop } from '@react-navigation/native';
import { type RefObject, useImperativeHandle, useRef } from 'react';
import { spacing } from '@/design-system/theme/tokens';
import type { ContentListHandle } from '../layouts/ContentList';
import { useHeaderHeight } from './useHeaderHeight';

interface Options {
  ref: RefObject<ContentListHandle | null>;
  isLargeHeader?: boolean;
  disableViewOffset?: boolean;
}

/** An action that scrolls the list to its top, below the header. */
export function useHeaderScrollToTopCallback(
  ref: Options['ref'],
  isLargeHeader = false,
  disableViewOffset = false,
): () => void {
  const headerHeight = useHeaderHeight();
  // Spacing isn't read from the theme, as the whole screen would be drawn anew for other colours.
  const viewOffset = disableViewOffset ? 0 : headerHeight + (isLargeHeader ? spacing.default['2XL'] : 0);
  return () => ref.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0, viewPosition: 1, viewOffset });
}

/** A second press of the tab scrolls the screen's list to its top. */
export function useHeaderScrollToTop({ ref, isLargeHeader, disableViewOffset }: Options): void {
  const scroll = useHeaderScrollToTopCallback(ref, isLargeHeader, disableViewOffset);
  const target = useRef<{ scrollToTop(): void }>(null);
  useImperativeHandle(target, () => ({
    scrollToTop() {
      if (ref.current?.props.sections.length) scroll();
    },
  }));
  useScrollToTop(target);
}
