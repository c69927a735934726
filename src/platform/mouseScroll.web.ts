import { swallowClick } from './swallowClick';
import type { Unsubscribe } from './types';

const startsDrag = 6;
/** How far a flick carries on, in ms of its last speed. */
const flickTime = 200;
/** Longest time until a glide has arrived, in ms. */
const glideTime = 1000;
const untouched = 'input, textarea, select, iframe, dialog, [contenteditable], [role="slider"]';

const axes = {
  x: {
    position: 'scrollLeft',
    length: 'scrollWidth',
    view: 'clientWidth',
    overflow: 'overflowX',
    point: 'clientX',
    to: 'left',
  },
  y: {
    position: 'scrollTop',
    length: 'scrollHeight',
    view: 'clientHeight',
    overflow: 'overflowY',
    point: 'clientY',
    to: 'top',
  },
} as const;
type Axis = (typeof axes)[keyof typeof axes];

function findArea(from: Element, axis: Axis): HTMLElement | undefined {
  for (let node: Element | null = from; node; node = node.parentElement) {
    const canScroll =
      node[axis.length] > node[axis.view] && /auto|scroll/.test(getComputedStyle(node)[axis.overflow]);
    if (canScroll && node instanceof HTMLElement) return node;
  }
  return undefined;
}

interface Drag {
  area: HTMLElement;
  axis: Axis;
  snap: string;
  from: number;
  speed: number;
  last: { at: number; time: number };
}

/** Areas whose snapping is off, with what restores it. */
const unsnapped = new Map<HTMLElement, { snap: string; restore: () => void }>();

/** Gives the area's own snapping, which react-native-web writes inline. */
function switchSnapOff(area: HTMLElement): string {
  const snap = unsnapped.get(area)?.snap ?? area.style.scrollSnapType;
  const restore = () => {
    // The next drag has taken over.
    if (unsnapped.get(area)?.restore !== restore) return;
    area.style.scrollSnapType = snap;
    unsnapped.delete(area);
  };
  unsnapped.set(area, { snap, restore });
  area.style.scrollSnapType = 'none';
  return snap;
}

/** Lets the area snap unseen to learn where it would rest, then glides there. */
function glide({ area, axis, snap, speed, last }: Drag) {
  const here = area[axis.position];
  const isFlick = performance.now() - last.time < 50;
  area[axis.position] = here - (isFlick ? speed * flickTime : 0);
  area.style.scrollSnapType = snap;
  const target = area[axis.position];
  const restore = unsnapped.get(area)?.restore;
  if (target === here || !restore) return restore?.();
  area.style.scrollSnapType = 'none';
  area[axis.position] = here;
  area.addEventListener('scrollend', restore, { once: true });
  // Older versions of Safari don't send that event.
  setTimeout(restore, glideTime);
  area.scroll({ [axis.to]: target, behavior: 'smooth' });
}

/** Scrolls the area under the mouse by dragging, as a finger does on a phone. */
export function startMouseScroll(): Unsubscribe {
  let pressed: { target: Element; clientX: number; clientY: number } | undefined;
  let drag: Drag | undefined;

  const onDown = ({ target, button, clientX, clientY }: MouseEvent) => {
    const isFree = button === 0 && target instanceof Element && !target.closest(untouched);
    pressed = isFree ? { target, clientX, clientY } : undefined;
  };

  const begin = (event: MouseEvent) => {
    if (!pressed) return;
    const across = Math.abs(event.clientX - pressed.clientX);
    const along = Math.abs(event.clientY - pressed.clientY);
    if (Math.max(across, along) < startsDrag) return;
    const axis = across > along ? axes.x : axes.y;
    const area = findArea(pressed.target, axis);
    const from = pressed[axis.point];
    pressed = undefined;
    if (!area) return;
    const snap = switchSnapOff(area);
    const at = event[axis.point];
    drag = {
      area,
      axis,
      snap,
      from: area[axis.position] + from,
      speed: 0,
      last: { at, time: performance.now() },
    };
  };

  const onMove = (event: MouseEvent) => {
    if (!drag) return begin(event);
    event.preventDefault();
    const at = event[drag.axis.point];
    const time = performance.now();
    drag.area[drag.axis.position] = drag.from - at;
    drag.speed = (at - drag.last.at) / Math.max(1, time - drag.last.time);
    drag.last = { at, time };
  };

  const onUp = () => {
    pressed = undefined;
    if (!drag) return;
    swallowClick();
    glide(drag);
    drag = undefined;
  };

  // Pictures, links and marked text would be carried away instead.
  const keepInPlace = (event: Event) => {
    if (pressed || drag) event.preventDefault();
  };

  const listeners = {
    mousedown: onDown,
    mousemove: onMove,
    mouseup: onUp,
    dragstart: keepInPlace,
    selectstart: keepInPlace,
  };
  const entries = Object.entries(listeners) as [string, (event: Event) => void][];
  for (const [type, listener] of entries) window.addEventListener(type, listener);
  return () => {
    for (const [type, listener] of entries) window.removeEventListener(type, listener);
  };
}
