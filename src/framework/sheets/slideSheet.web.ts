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
  // Without a look at it the browser would skip this place and start from the last one it has painted.
  if (ms === 0) sheet.getBoundingClientRect();
}

/** Lets a likeness slide away in place of a sheet that is taken off the page at once. */
export function slideLikenessAway(overlay: HTMLElement, duration: number): void {
  const likeness = overlay.cloneNode(true) as HTMLElement;
  const [backdrop, sheet] = likeness.children;
  if (!backdrop?.animate || !sheet) return;
  likeness.inert = true;
  Object.assign(likeness.style, { position: 'fixed', zIndex: '9999' });
  document.body.append(likeness);
  const copies = likeness.querySelectorAll('*');
  for (const [index, { scrollTop }] of overlay.querySelectorAll('*').entries()) {
    const copy = copies[index];
    if (scrollTop && copy) copy.scrollTop = scrollTop;
  }
  const timing = { duration, easing: curve, fill: 'forwards' } as const;
  backdrop.animate({ opacity: 0 }, timing);
  sheet.animate({ transform: 'translateY(100%)' }, timing).onfinish = () => likeness.remove();
}
