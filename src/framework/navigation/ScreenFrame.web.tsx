import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { TextStyle } from 'react-native';
import { getString } from '@/core/texts/getString';
import { Text } from '@/design-system/components/Text';
import { View, type ViewElement } from '@/design-system/elements/View';
import { noteAppearance } from '@/platform/timeInSight';
import { isInSight } from './focusPlace.web';
import { keepFocus } from './keepFocus.web';
import type { ScreenFrameProps } from './ScreenFrame';

const onlyForScreenReaders = {
  position: 'absolute',
  top: 0,
  width: 1,
  height: 1,
  overflow: 'hidden',
} satisfies TextStyle;

/** In milliseconds. Loading is announced only if it takes longer. */
const longLoading = 1000;

const hasLoadingPart = (frame: HTMLElement) =>
  [...frame.querySelectorAll('[aria-busy=true]')].some((part) => part.checkVisibility?.() !== false);

function LoadingNote() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), longLoading);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <Text>{getString('generic_loading')}</Text>;
}

/**
 * The screen's main landmark. A new screen starts with the focus on its title, an earlier one where it was. When what
 * has the focus goes away, the focus moves to the title above it.
 */
export function ScreenFrame({ name, children }: ScreenFrameProps) {
  const isFocused = useIsFocused();
  const frameRef = useRef<ViewElement>(null);
  const ownTitleRef = useRef<ViewElement>(null);
  const lastFocused = useRef<HTMLElement>(undefined);
  const [isUntitled, setIsUntitled] = useState(false);
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (!isFocused) return;
    const frame = frameRef.current as unknown as HTMLElement;
    noteAppearance(frame);
    const focus = keepFocus(frame, lastFocused);

    let request = 0;
    const look = () => {
      request = 0;
      // Covered by the next screen.
      if (!isInSight(frame)) return;
      setIsLoading(hasLoadingPart(frame));
      const titles = [...document.querySelectorAll('h1')].filter(isInSight);
      const ownTitle = ownTitleRef.current as HTMLElement | null;
      setIsUntitled(name !== '' && titles.every((title) => ownTitle?.contains(title)));
      // The title isn't there yet. When it comes, the observer below calls this again.
      if (!titles.length && name) return;
      // If there are two, the title in the content says more than the header's.
      focus.update(titles.at(-1));
    };
    const lookSoon = () => {
      request ||= requestAnimationFrame(look);
    };
    // The header puts its title into the content a moment later.
    lookSoon();
    const observer = new MutationObserver(lookSoon);
    observer.observe(document.body, { childList: true, subtree: true });
    return () => {
      cancelAnimationFrame(request);
      observer.disconnect();
      focus.stop();
    };
  }, [isFocused, name]);

  return (
    <View ref={frameRef} role="main" tabIndex={-1} style={{ flex: 1, outlineWidth: 0 }}>
      {isUntitled && (
        <View ref={ownTitleRef}>
          <Text enhancement={onlyForScreenReaders} textProps={{ role: 'heading', 'aria-level': 1 } as object}>
            {name}
          </Text>
        </View>
      )}
      {children}
      {/* Screen readers skip spinners and grey bars: without a word, the page would seem to be empty. */}
      <View aria-live="polite" style={onlyForScreenReaders}>
        {isFocused && isLoading && <LoadingNote />}
      </View>
    </View>
  );
}
