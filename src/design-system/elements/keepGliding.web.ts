/** Height at which each gliding box stands in the next gliding box around it, or on the page. */
const places = new Map<HTMLElement, number | undefined>();

function placeOf(element: HTMLElement): number {
  let place = element.offsetTop;
  let around = element.offsetParent as HTMLElement | null;
  while (around && !places.has(around)) {
    place += around.offsetTop;
    around = around.offsetParent as HTMLElement | null;
  }
  return place;
}

function settle() {
  for (const [element, before] of places) {
    // In a hidden tab nothing has a place.
    if (!element.offsetParent) continue;
    const now = placeOf(element);
    const distance = (before ?? now) - now;
    if (before !== undefined && Math.abs(distance) < 1) continue;
    places.set(element, now);
    if (distance === 0 || Math.abs(distance) > window.innerHeight) continue;
    element.animate?.([{ translate: `0 ${distance}px` }, { translate: '0 0' }], {
      duration: 200,
      easing: 'ease-in-out',
    });
  }
}

// Told of a new size after the layout and before it is painted: nothing is seen at the wrong place.
const observer = new ResizeObserver(settle);

/** Lets a box glide to its new place until the given function is called. */
export function keepGliding(element: HTMLElement): () => void {
  // The observer reports it soon, and reads its place then: reading now would force a layout.
  places.set(element, undefined);
  observer.observe(element);
  return () => {
    places.delete(element);
    observer.unobserve(element);
    queueMicrotask(settle);
  };
}
