import { dimmed } from './sheetLook';

interface Parts {
  backdrop: HTMLElement;
  sheet: HTMLElement;
}

const curve = 'cubic-bezier(0.2, 0.8, 0.2, 1)';

/** Brings the sheet to a share of its height below its place, and lightens what is behind it as much. */
export function slideSheet({ backdrop, sheet }: Parts, share: number, ms: number): void {
  sheet.style.transition = `transform ${ms}ms ${curve}`;
  sheet.style.transform = `translateY(${share * 100}%)`;
  backdrop.style.transition = `opacity ${ms}ms ${curve}`;
  backdrop.style.opacity = String(dimmed * (1 - share));
  // Forces a layout: otherwise the browser would skip this place and start from the last one it has painted.
  if (ms === 0) sheet.getBoundingClientRect();
}

/** Slides a copy of the sheet away, since the sheet itself is removed from the page at once. */
export function slideCopyAway(overlay: HTMLElement, duration: number): void {
  const copiedOverlay = overlay.cloneNode(true) as HTMLElement;
  const [backdrop, sheet] = copiedOverlay.children;
  if (!backdrop?.animate || !sheet) return;
  copiedOverlay.inert = true;
  Object.assign(copiedOverlay.style, { position: 'fixed', zIndex: '9999' });
  document.body.append(copiedOverlay);
  const copiedElements = copiedOverlay.querySelectorAll('*');
  for (const [index, { scrollTop }] of overlay.querySelectorAll('*').entries()) {
    const copy = copiedElements[index];
    if (scrollTop && copy) copy.scrollTop = scrollTop;
  }
  const timing = { duration, easing: curve, fill: 'forwards' } as const;
  backdrop.animate({ opacity: 0 }, timing);
  sheet.animate({ transform: 'translateY(100%)' }, timing).onfinish = () => copiedOverlay.remove();
}
