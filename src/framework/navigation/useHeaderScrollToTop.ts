import { useScrollToTop } from '@react-navigation/native';
import { type RefObject, useImperativeHandle, useRef } from 'react';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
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
  const { spacing } = useKvadra().theme;
  const viewOffset = disableViewOffset ? 0 : headerHeight + (isLargeHeader ? spacing['2XL'] : 0);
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
