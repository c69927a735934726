import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '@/design-system/components/Text';
import { View, type ViewElement } from '@/design-system/elements/View';
import type { ScreenFrameProps } from './ScreenFrame';

const onlyForScreenReaders = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
} satisfies TextStyle;

const isInSight = (node: Element) =>
  node.isConnected && !node.closest('[aria-hidden=true]') && node.checkVisibility?.() !== false;

/** Whether the focused element went away with the previous screen. A focused tab or dialog keeps the focus. */
function isFocusLost() {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || !isInSight(activeElement);
}

/** Focuses the first visible place. A title shows no focus ring, since it can't be pressed. */
function focusOn(...places: (HTMLElement | undefined)[]) {
  const place = places.find((node) => node && isInSight(node));
  if (place?.tagName === 'H1') {
    place.tabIndex = -1;
    place.style.outline = 'none';
  }
  place?.focus({ preventScroll: true });
}

/** The screen's main landmark. A new screen starts with the focus on its title, an earlier one where it was. */
export function ScreenFrame({ name, children }: ScreenFrameProps) {
  const isFocused = useIsFocused();
  const frameRef = useRef<ViewElement>(null);
  const lastFocused = useRef<HTMLElement>(undefined);
  const [isUntitled, setIsUntitled] = useState(false);

  useEffect(() => {
    if (!isFocused) return;
    const remember = ({ target }: FocusEvent) => {
      const node = target as HTMLElement;
      // Tabs and dialogs aren't part of the screen.
      if (!node.closest('[role=tablist], [role=dialog], dialog')) lastFocused.current = node;
    };
    // The header puts its title into the content a moment later.
    const settled = requestAnimationFrame(() => {
      // If there are two, the title in the content says more than the header's.
      const title = [...document.querySelectorAll('h1')].filter(isInSight).at(-1);
      if (!title && name && !isUntitled) return setIsUntitled(true);
      // A page that has just been loaded is read from its top.
      if (isFocusLost() && navigator.userActivation?.hasBeenActive !== false)
        focusOn(lastFocused.current, title, frameRef.current as unknown as HTMLElement);
      // The header is outside this frame.
      document.addEventListener('focusin', remember);
    });
    return () => {
      cancelAnimationFrame(settled);
      document.removeEventListener('focusin', remember);
    };
  }, [isFocused, isUntitled, name]);

  return (
    <View ref={frameRef} role="main" tabIndex={-1} style={{ flex: 1, outlineWidth: 0 }}>
      {isUntitled && (
        <Text enhancement={onlyForScreenReaders} textProps={{ role: 'heading', 'aria-level': 1 } as object}>
          {name}
        </Text>
      )}
      {children}
    </View>
  );
}
