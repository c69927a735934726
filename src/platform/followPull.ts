import { swallowClick } from './swallowClick';
import type { Unsubscribe } from './types';

const startsPull = 6;
const controlsWithOwnDrag = 'input, textarea, select, [role="slider"]';

export interface PullHandlers {
  onPull: (distance: number) => void;
  /** Speed in pixels a millisecond, downwards. */
  onRelease: (distance: number, speed: number) => void;
}

const isScrolled = (from: Element, area: HTMLElement) => {
  for (let node: Element | null = from; node && node !== area; node = node.parentElement)
    if (node.scrollTop > 0) return true;
  return false;
};

/** Tells how a finger or the mouse pulls a list or a sheet down. What is scrolled in it is scrolled back first. */
export function followPull(area: HTMLElement, { onPull, onRelease }: PullHandlers): Unsubscribe {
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
      const isPull = down > across && !isScrolled(pressed.target, area);
      if (isPull) pull = { start: pressed.y, distance: 0, speed: 0, time: event.timeStamp };
      pressed = undefined;
    }
    if (!pull) return;
    // Else the browser scrolls, and takes the finger away.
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
    // A call or another window has taken the finger away: nobody has let go.
    if (event.type === 'touchcancel') onRelease(0, 0);
    else onRelease(distance, event.timeStamp - time < 50 ? speed : 0);
  };

  const ends = new AbortController();
  const { signal } = ends;
  const touch = ({ touches: [finger] }: TouchEvent, then: (x: number, y: number) => void) => {
    if (finger) then(finger.clientX, finger.clientY);
  };
  area.addEventListener('touchstart', (event) => touch(event, (x, y) => press(event.target, x, y)), {
    signal,
    passive: true,
  });
  area.addEventListener('touchmove', (event) => touch(event, (x, y) => move(event, x, y)), {
    signal,
    passive: false,
  });
  area.addEventListener('touchend', release, { signal });
  area.addEventListener('touchcancel', release, { signal });
  area.addEventListener(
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
