import { useCallback, useEffect, useRef, useState } from 'react';

/** Milliseconds into a scroll, and after its last movement. */
const delay = { hide: 200, show: 300 };

/** Whether the floating security status is visible: it hides while the page scrolls. */
export function useFloatingStatus(isUsed: boolean) {
  const [isVisible, setIsVisible] = useState(true);
  const timers = useRef<{ hide?: ReturnType<typeof setTimeout>; show?: ReturnType<typeof setTimeout> }>({});
  const cancel = useCallback(() => {
    clearTimeout(timers.current.hide);
    clearTimeout(timers.current.show);
    timers.current = {};
  }, []);
  useEffect(() => cancel, [cancel]);

  const onScroll = () => {
    if (!isUsed) {
      cancel();
      setIsVisible(true);
      return;
    }
    clearTimeout(timers.current.show);
    timers.current.hide ??= setTimeout(() => setIsVisible(false), delay.hide);
    timers.current.show = setTimeout(() => {
      cancel();
      setIsVisible(true);
    }, delay.show);
  };
  return { isVisible, onScroll };
}
