interface Box {
  /** The element and its offset parents, whose `offsetTop`s add up to `place`. */
  chain: HTMLElement[];
  place: number;
}

/** All gliding elements. A new one has no known place yet. */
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

// Called after the layout and before the paint, so nothing shows at a wrong place.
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
