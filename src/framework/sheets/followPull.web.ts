import { swallowClick } from '@/platform/swallowClick';
import type { Unsubscribe } from '@/platform/types';

const startsPull = 6;
const controlsWithOwnDrag = 'input, textarea, select, [role="slider"]';

export interface PullHandlers {
  onPull: (distance: number) => void;
  /** Speed in pixels a millisecond, downwards. */
  onRelease: (distance: number, speed: number) => void;
}

const isScrolled = (from: Element, sheet: HTMLElement) => {
  for (let node: Element | null = from; node && node !== sheet; node = node.parentElement)
    if (node.scrollTop > 0) return true;
  return false;
};

/** Tells how a finger or the mouse pulls a sheet down. What is scrolled in the sheet is scrolled back first. */
export function followPull(sheet: HTMLElement, { onPull, onRelease }: PullHandlers): Unsubscribe {
  let pressed: { target: Element; x: number; y: number } | undefined;
  let pull: { start: number; distance: number; speed: number; time: number } | undefined;

  const press = (target: EventTarget | null, x: number, y: number) => {
    pressed =
      target instanceof Element && !target.closest(controlsWithOwnDrag) ? { target, x, y } : undefined;
  };

  const move = (event: Event, x: number, y: number) => {
    if (pressed) {
      const down = y - pressed.y;
      const across = Math.abs(x - pressed.x);
      if (Math.max(Math.abs(down), across) < startsPull) return;
      const isPull = down > across && !isScrolled(pressed.target, sheet);
      if (isPull) pull = { start: pressed.y, distance: 0, speed: 0, time: event.timeStamp };
      pressed = undefined;
    }
    if (!pull) return;
    // Else the browser scrolls, and takes the finger away from the sheet.
    event.preventDefault();
    const distance = Math.max(0, y - pull.start);
    const speed = (distance - pull.distance) / Math.max(1, event.timeStamp - pull.time);
    pull = { ...pull, distance, speed, time: event.timeStamp };
    onPull(distance);
  };

  const release = (event: Event) => {
    pressed = undefined;
    if (!pull) return;
    const { distance, speed, time } = pull;
    pull = undefined;
    if (event.type === 'mouseup') swallowClick();
    onRelease(distance, event.timeStamp - time < 50 ? speed : 0);
  };

  const ends = new AbortController();
  const { signal } = ends;
  const touch = ({ touches: [finger] }: TouchEvent, then: (x: number, y: number) => void) => {
    if (finger) then(finger.clientX, finger.clientY);
  };
  sheet.addEventListener('touchstart', (event) => touch(event, (x, y) => press(event.target, x, y)), {
    signal,
    passive: true,
  });
  sheet.addEventListener('touchmove', (event) => touch(event, (x, y) => move(event, x, y)), {
    signal,
    passive: false,
  });
  sheet.addEventListener('touchend', release, { signal });
  sheet.addEventListener('touchcancel', release, { signal });
  sheet.addEventListener(
    'mousedown',
    ({ button, target, clientX, clientY }) => {
      if (button === 0) press(target, clientX, clientY);
    },
    { signal },
  );
  window.addEventListener('mousemove', (event) => move(event, event.clientX, event.clientY), { signal });
  window.addEventListener('mouseup', release, { signal });
  return () => ends.abort();
}
