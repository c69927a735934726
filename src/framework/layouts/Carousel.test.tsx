import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { renderComponent } from '../content/renderComponent';
import type { CarouselHandle, CarouselProps, ContentItem } from '../content/types';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
beforeAll(() => {
  Object.defineProperty(document.documentElement, 'clientWidth', { value: 390 });
  fireEvent(window, new Event('resize'));
});

const content: ContentItem[] = ['Første', 'Andre', 'Tredje'].map((title) => ({
  type: 'titleText',
  key: title,
  props: { title },
}));

function show(props: Partial<CarouselProps> = {}) {
  const item = { type: 'carousel', key: 'c', props: { cardType: 'vertical', content, ...props } };
  const { container } = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KvadraProvider>{renderComponent(item as ContentItem)}</KvadraProvider>
    </SafeAreaProvider>,
  );
  return [...container.querySelectorAll<HTMLElement>('[aria-hidden] [data-press]')];
}

test('a dot reports its page at once, the handle reports nothing', () => {
  const onVisibleIndexChanged = jest.fn();
  const ref: { current: CarouselHandle | null } = { current: null };
  const dots = show({ onVisibleIndexChanged, ref });
  expect(dots).toHaveLength(3);
  fireEvent.click(dots[2] as HTMLElement);
  expect(onVisibleIndexChanged.mock.calls).toEqual([[2]]);
  act(() => ref.current?.scrollToIndex(0, false));
  act(() => ref.current?.scrollToIndex(7, false));
  expect(onVisibleIndexChanged).toHaveBeenCalledTimes(1);
});

test('of a hundred pages, as many have dots as fit into the window, around the current one', () => {
  const onVisibleIndexChanged = jest.fn();
  const many = Array.from(
    { length: 100 },
    (_, page): ContentItem => ({ ...content[0], key: `${page}` }) as ContentItem,
  );
  expect(show({ onVisibleIndexChanged, content: many })).toHaveLength(27);
  const pressLastDot = () =>
    fireEvent.click([...document.querySelectorAll('[aria-hidden] [data-press]')].at(-1) as Element);
  for (let press = 0; press < 7; press++) pressLastDot();
  expect(onVisibleIndexChanged.mock.calls.flat()).toEqual([26, 39, 52, 65, 78, 91, 99]);
});

test('while it loads there are no dots and no texts', () => {
  expect(show({ isLoading: true })).toEqual([]);
  expect(screen.queryByText('Andre')).toBeNull();
});

test.each([[{ showPageDots: false }], [{ content: content.slice(0, 1) }], [{ content: [] }]])(
  'no dots with %j',
  (props) => {
    expect(show(props)).toEqual([]);
  },
);

test('the list can rest at the start of each page and at its end', () => {
  const four = [...content, { ...content[0], key: 'Fjerde', props: { title: 'Fjerde' } } as ContentItem];
  show({ cardType: 'horizontal', content: four });
  const cards = four.map(({ key = '' }) => screen.getByText(key).closest<HTMLElement>('[style*="width"]'));
  const places = cards.map((card) => card?.style.getPropertyValue('scroll-snap-align'));
  expect(places).toEqual(['start', '', 'start', 'end']);
});

test('a carousel whose screen is covered right after a scroll stays on its page', () => {
  jest.useFakeTimers();
  const onVisibleIndexChanged = jest.fn();
  show({ onVisibleIndexChanged, fullScreenItems: true });
  const area = screen.getByText('Første').closest<HTMLElement>('[style*="scroll-padding"]') as HTMLElement;
  const measure = (offsetWidth: number, scrollWidth: number, scrollLeft: number) => {
    Object.defineProperty(area, 'offsetWidth', { value: offsetWidth, configurable: true });
    Object.defineProperty(area, 'scrollWidth', { value: scrollWidth, configurable: true });
    area.scrollLeft = scrollLeft;
  };
  measure(390, 3 * 390, 390);
  fireEvent.scroll(area);
  measure(0, 0, 0);
  act(() => jest.runOnlyPendingTimers());
  expect(onVisibleIndexChanged.mock.calls).toEqual([[1]]);
  jest.useRealTimers();
});
