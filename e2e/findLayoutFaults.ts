import type { Page } from 'playwright-core';

/** Runs in the page: texts that are cut, lie over each other or stand outside the window. */
function findBadlyPlacedTexts(): string[] {
  const faults: string[] = [];
  const scrollsAcross = (node: Element | null): boolean =>
    !!node &&
    (/auto|scroll/.test(getComputedStyle(node).overflowX) && node.scrollWidth > node.clientWidth
      ? true
      : scrollsAcross(node.parentElement));
  const short = (node: Element) => `"${node.textContent?.trim().slice(0, 40)}"`;
  const texts = [...document.body.querySelectorAll('*')].filter(
    (node) =>
      !node.children.length &&
      node.textContent?.trim() &&
      !node.closest('svg, script, style, [aria-hidden=true], [inert], [role=tablist]') &&
      node.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      node.getBoundingClientRect().width > 1,
  );
  const placed = texts.map((node) => {
    const range = document.createRange();
    range.selectNodeContents(node);
    return { node, box: range.getBoundingClientRect() };
  });
  for (const { node, box } of placed) {
    // A space at a line's end may lie outside the window.
    const blank = Number.parseFloat(getComputedStyle(node).fontSize) / 3;
    if ((box.left < -1 || box.right > innerWidth + blank) && !scrollsAcross(node.parentElement))
      faults.push(`outside the window: ${short(node)}`);
  }

  for (const [index, { node, box }] of placed.entries()) {
    for (const other of placed.slice(index + 1)) {
      const width = Math.min(box.right, other.box.right) - Math.max(box.left, other.box.left);
      const height = Math.min(box.bottom, other.box.bottom) - Math.max(box.top, other.box.top);
      // Lines may overlap a little without their letters touching.
      if (width < 4 || height < 12) continue;
      // Text that is scrolled beneath a bar isn't visible there.
      const x = Math.max(box.left, other.box.left) + width / 2;
      const y = Math.max(box.top, other.box.top) + height / 2;
      const seen = document.elementsFromPoint(x, y);
      const [upper, lower] = [seen.indexOf(node), seen.indexOf(other.node)].sort((a, b) => a - b);
      if (upper === undefined || lower === undefined || upper < 0) continue;
      const isCovered = seen
        .slice(upper, lower)
        .some((between) => !/^rgba\(.*, 0\)$/.test(getComputedStyle(between).backgroundColor));
      if (!isCovered) faults.push(`over each other: ${short(node)} and ${short(other.node)}`);
    }
  }
  return faults;
}

export const findLayoutFaults = (page: Page) => page.evaluate(findBadlyPlacedTexts);
