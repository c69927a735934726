/** Widths and heights of a quick action; in its wide form the label stands beside the circle. */
export const quickAction = { width: 72, minHeight: 96, wideMinHeight: 48, circle: 48 };

/** From this font scale on, quick actions are wide, unless the caller says otherwise. */
export function isWide(breakStyle: boolean | undefined, fontScale: number) {
  return breakStyle ?? fontScale >= 1.4;
}

interface Space {
  count: number;
  windowWidth: number;
  windowHeight: number;
  /** The gap round each button. */
  gap: number;
  wide: boolean;
}

/** How many of the actions the row shows; the others go behind "More", which takes the last place. */
export function shownQuickActions({ count, windowWidth, windowHeight, gap, wide }: Space) {
  const capacity = windowWidth > windowHeight ? 6 : 4;
  const tried = Math.min(capacity, count);
  const overflow = Math.max(0, quickAction.width * tried + 2 * gap * (tried + 1) - windowWidth);
  const places = capacity - Math.ceil(overflow / quickAction.width);
  return wide || count <= places ? count : Math.max(places - 1, 0);
}
