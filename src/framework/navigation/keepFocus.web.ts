import {
  findPlaceOfVanished,
  focusOn,
  isFocusLost,
  isInSight,
  type Surroundings,
  surroundingsOf,
} from './focusPlace.web';

/**
 * Keeps the focus in a screen while that is in view. `last` is what had the focus there, also when the screen was in view
 * before.
 */
export function keepFocus(frame: HTMLElement, last: { current: HTMLElement | undefined }) {
  let hasStarted = false;
  let surroundings: Surroundings = [];

  const remember = ({ target }: FocusEvent) => {
    const node = target as HTMLElement;
    // Tabs, dialogs and other screens aren't part of this one.
    const owner = node.closest('[role=tablist], [role=dialog], dialog, [role=main]');
    if (owner && owner !== frame) return;
    last.current = node;
    surroundings = surroundingsOf(node);
  };
  const start = (title: HTMLElement | undefined) => {
    hasStarted = true;
    const earlier = last.current;
    // The header is outside this frame.
    document.addEventListener('focusin', remember);
    // A page that has just been loaded is read from its top.
    if (isFocusLost() && navigator.userActivation?.hasBeenActive !== false)
      focusOn(earlier && isInSight(earlier) ? earlier : (title ?? frame));
  };
  const follow = (title: HTMLElement | undefined) => {
    const focused = last.current;
    // Noted each time, since an element that has gone no longer tells where it was.
    if (focused && focused === document.activeElement) surroundings = surroundingsOf(focused);
    else if (focused && !isInSight(focused) && isFocusLost()) {
      last.current = undefined;
      const place = findPlaceOfVanished(surroundings);
      if (place) focusOn(place.contains(frame) ? (title ?? frame) : place);
    }
  };

  return {
    /** For each change of the page, with the title that the screen has by then. */
    update: (title: HTMLElement | undefined) => (hasStarted ? follow(title) : start(title)),
    stop: () => document.removeEventListener('focusin', remember),
  };
}
