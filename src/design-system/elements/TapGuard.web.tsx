import { type ReactElement, useEffect } from 'react';
import { shownFor } from '@/platform/timeInSight';
import { isSecondTap, type Tap } from './isSecondTap';

const control = 'a, button, input, textarea, select, label, [role], [tabindex]';
/** Two taps on one control may hit different elements in it, such as its icon and its label. */
const controlAt = (target: EventTarget | null) =>
  target instanceof Element ? (target.closest(control) ?? target) : target;

/** Returns a function that removes the listeners. */
function guardTaps(): () => void {
  let first: Tap | undefined;
  let isStray = false;
  let isMouse = true;

  const judge = (event: MouseEvent, isSecond: (tap: Tap) => boolean) => {
    const { clientX: x, clientY: y, timeStamp: time, target } = event;
    const tap = { x, y, time, hit: controlAt(target), shownFor: shownFor(target as Element | null, time) };
    isStray = isSecond(tap) && first?.hit !== tap.hit;
    // A third tap is compared with what the first one hit, too.
    first = isStray ? { ...tap, hit: first?.hit } : tap;
  };
  const stop = (event: Event) => {
    if (!isStray) return;
    event.stopImmediatePropagation();
    event.preventDefault();
  };
  const onPointerDown = (event: PointerEvent) => {
    isMouse = event.pointerType === 'mouse';
    if (!isMouse) judge(event, (tap) => isSecondTap(first, tap));
  };
  // The browser scrolls instead: there was no tap.
  const onPointerCancel = () => {
    first = undefined;
  };
  const onTouchStart = (event: Event) => {
    stop(event);
    // A touch that was stopped causes no click.
    if (event.cancelable) isStray = false;
  };
  const onMouseDown = (event: MouseEvent) => {
    // For a touch, `pointerdown` has judged it already. For a mouse, the browser counts the clicks in `detail`.
    if (isMouse) judge(event, () => event.detail > 1);
    stop(event);
  };
  const onClick = (event: Event) => {
    stop(event);
    // Keys and screen readers click without a tap.
    isStray = false;
  };

  // Called before all listeners in the page.
  const options = { capture: true, passive: false };
  const listeners = {
    pointerdown: onPointerDown,
    pointercancel: onPointerCancel,
    touchstart: onTouchStart,
    mousedown: onMouseDown,
    click: onClick,
  };
  const each = (change: 'addEventListener' | 'removeEventListener') => {
    for (const [type, listener] of Object.entries(listeners))
      window[change](type, listener as EventListener, options);
  };
  each('addEventListener');
  return () => each('removeEventListener');
}

/**
 * The second tap of a double tap counts only on what the first one hit, not on what has just appeared in its place: a
 * "Cancel" that opens a page must not press the "Cancel" there, too.
 */
export function TapGuard({ children }: { children: ReactElement }) {
  useEffect(guardTaps, []);
  return children;
}
