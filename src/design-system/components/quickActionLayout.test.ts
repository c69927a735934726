import { isWide, shownQuickActions } from './quickActionLayout';

test.each([
  ['a narrow phone', 4, [360, 740], 2],
  ['a phone just wide enough', 4, [368, 740], 4],
  ['three on a narrow phone', 3, [360, 740], 3],
  ['more than four', 5, [390, 844], 3],
  ['a phone on its side', 7, [800, 360], 5],
] as const)('%s', (_, count, [windowWidth, windowHeight], shown) => {
  const space = { count, windowWidth, windowHeight, gap: 8 };
  expect(shownQuickActions({ ...space, wide: false })).toBe(shown);
  expect(shownQuickActions({ ...space, wide: true })).toBe(count);
});

test.each([
  [undefined, 1.3, false],
  [undefined, 1.4, true],
  [true, 1, true],
  [false, 3, false],
])('asked for %s at font scale %d', (breakStyle, fontScale, wide) => {
  expect(isWide(breakStyle, fontScale)).toBe(wide);
});
