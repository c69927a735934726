interface Box {
  /** The boxes whose heights of place add up to its own, from itself outwards. */
  chain: HTMLElement[];
  place: number;
}

/** What glides; a box that has just come has no place yet. */
const boxes = new Map<HTMLElement, Box | undefined>();

const scrolls = (element: HTMLElement) => /auto|scroll/.test(getComputedStyle(element).overflowY);

/** Up to the next gliding box around it, or to the area in which it scrolls. */
function chainOf(element: HTMLElement): HTMLElement[] {
  const chain = [element];
  let around = element.offsetParent as HTMLElement | null;
  while (around && !boxes.has(around) && !scrolls(around)) {
    chain.push(around);
    around = around.offsetParent as HTMLElement | null;
  }
  return chain;
}

const placeOf = (chain: HTMLElement[]) => chain.reduce((place, { offsetTop }) => place + offsetTop, 0);

function settle() {
  for (const [element, box] of boxes) {
    // In a hidden tab nothing has a place.
    if (!element.offsetParent) continue;
    if (!box) {
      const chain = chainOf(element);
      boxes.set(element, { chain, place: placeOf(chain) });
      continue;
    }
    const place = placeOf(box.chain);
    const distance = box.place - place;
    if (Math.abs(distance) < 1) continue;
    box.place = place;
    if (Math.abs(distance) > window.innerHeight) continue;
    element.animate?.([{ translate: `0 ${distance}px` }, { translate: '0 0' }], {
      duration: 200,
      easing: 'ease-in-out',
    });
  }
}

let isSettling = false;
function settleSoon() {
  if (isSettling) return;
  isSettling = true;
  queueMicrotask(() => {
    isSettling = false;
    settle();
  });
}

// Told of a new size after the layout and before it is painted: nothing is seen at the wrong place.
const observer = new ResizeObserver(settle);

/** Lets a box glide to its new place until the given function is called. */
export function keepGliding(element: HTMLElement): () => void {
  boxes.set(element, undefined);
  observer.observe(element);
  return () => {
    boxes.delete(element);
    observer.unobserve(element);
    settleSoon();
  };
}
