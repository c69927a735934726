import type { CarouselProps } from '../content/types';
import { carouselPages, pageAt } from './carouselPages';

const space = {
  windowWidth: 390,
  safeWidth: 390,
  insets: 0,
  globalPadding: 16,
  gap: 16,
  peek: 24,
  fontScale: 1,
};

test.each<[string, Partial<CarouselProps>, number, number, number[]]>([
  ['three vertical cards, the next one peeking in', { cardType: 'vertical' }, 3, 310, [0, 326, 652]],
  ['one vertical card', { cardType: 'vertical' }, 1, 358, [0]],
  ['two horizontal cards share the width', { cardType: 'horizontal' }, 2, 171, [0]],
  ['five horizontal cards, two a page', { cardType: 'horizontal' }, 5, 150, [0, 332, 664]],
  ['a given width', { cardType: 'horizontal', defaultItemWidth: 100 }, 4, 100, [0, 348]],
  ['a forced width', { cardType: 'vertical', forceDefaultItemWidth: true }, 1, 150, [0]],
  ['full screen', { cardType: 'vertical', fullScreenItems: true }, 2, 390, [0, 390]],
  ['nothing', { cardType: 'vertical' }, 0, 358, []],
])('%s', (_, props, count, width, offsets) => {
  expect(carouselPages({ content: [], ...props } as CarouselProps, count, space)).toMatchObject({
    width,
    offsets,
  });
});

test.each([
  [5, 1.1, 165],
  [2, 1.1, 171],
  [2, 1.6, 240],
  [5, 2.6, 358],
])('%d horizontal cards with text at %d times its size are %d wide', (count, fontScale, width) => {
  const props: CarouselProps = { content: [], cardType: 'horizontal' };
  expect(carouselPages(props, count, { ...space, fontScale }).width).toBe(width);
});

test.each([
  [0, 0],
  [160, 0],
  [170, 1],
  // The last page, although its start never reaches the edge.
  [620, 2],
  [-40, 0],
])('at offset %d page %d shows', (x, page) => {
  const place = { contentOffset: { x }, layoutMeasurement: { width: 390 }, contentSize: { width: 1010 } };
  expect(pageAt(place, 326, 3)).toBe(page);
});
