export const isInSight = (node: Element) =>
  node.isConnected && !node.closest('[aria-hidden=true]') && node.checkVisibility?.() !== false;

/** Whether the focused element went away. A focused tab or dialog keeps the focus. */
export function isFocusLost() {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || !isInSight(activeElement);
}

/** Focuses what a screen reader shall read next. Without a focus ring, as only what can be pressed shows one. */
export function focusOn(place: HTMLElement) {
  // Fields and buttons take the focus anyway, and -1 would put them out of reach of the Tab key.
  if (place.tabIndex < 0 && !place.hasAttribute('tabindex')) {
    place.tabIndex = -1;
    place.style.outline = 'none';
  }
  place.focus({ preventScroll: true });
}

/** The elements around a focused one, and how far below their upper edges it stands. */
export type Surroundings = { node: HTMLElement; distance: number }[];

export function surroundingsOf(focused: HTMLElement): Surroundings {
  const { top } = focused.getBoundingClientRect();
  const surroundings: Surroundings = [];
  for (let node = focused.parentElement; node; node = node.parentElement)
    surroundings.push({ node, distance: top - node.getBoundingClientRect().top });
  return surroundings;
}

/** Where to go on reading after a focused element has vanished: the title above it, or else what held it. */
export function findPlaceOfVanished(surroundings: Surroundings): HTMLElement | undefined {
  const remaining = surroundings.find(({ node }) => isInSight(node));
  if (!remaining) return undefined;
  const top = remaining.node.getBoundingClientRect().top + remaining.distance;
  // A list may have dropped the row because the user has scrolled far away. The focus mustn't take them back there.
  if (top < 0 || top > window.innerHeight) return undefined;
  const titlesAbove = [...document.querySelectorAll<HTMLElement>('h1, h2, h3, [role=heading]')]
    .filter(isInSight)
    .map((node) => ({ node, top: node.getBoundingClientRect().top }))
    .filter((title) => title.top <= top)
    .sort((one, other) => one.top - other.top);
  return titlesAbove.at(-1)?.node ?? remaining.node;
}
