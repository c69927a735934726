const appearedAt = new WeakMap<Element, number>();

/** Notes that an element, and all that it holds, has just come into sight. */
export const noteAppearance = (element: Element) => void appearedAt.set(element, performance.now());

/** For how long an element has been in sight, in milliseconds: as long as the latest of it and what holds it. */
export function shownFor(element: Element | null, now: number): number {
  let latest = Number.NEGATIVE_INFINITY;
  for (let node = element; node; node = node.parentElement)
    latest = Math.max(latest, appearedAt.get(node) ?? latest);
  return now - latest;
}
