import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { KvadraProvider } from '../theme/KvadraProvider';
import { SubscriptionCarousel, type SubscriptionCarouselProps } from './SubscriptionCarousel';

const width = 390;
beforeAll(() => {
  Object.defineProperty(document.documentElement, 'clientWidth', { value: width });
  fireEvent(window, new Event('resize'));
});

const onPress = jest.fn();
const items = ['Kari', 'Ola', 'Nettbrett'].map((title) => ({ key: title, slot: { title, onPress } }));
const draw = (props: SubscriptionCarouselProps) => (
  <KvadraProvider>
    <SubscriptionCarousel {...props} />
  </KvadraProvider>
);

function scrollArea(scrollLeft: number) {
  const area = document.querySelector<HTMLElement>('[style*="padding-top"]');
  if (!area) throw new Error('No scroll area');
  Object.defineProperty(area, 'offsetWidth', { value: width, configurable: true });
  Object.defineProperty(area, 'scrollWidth', { value: 3 * width, configurable: true });
  area.scrollLeft = scrollLeft;
  fireEvent.scroll(area);
  return area;
}

test.each([
  ['nearer to the second', 210, 'Ola'],
  ['nearer to the first', 180, 'Kari'],
  ['at the end', 2 * width, 'Nettbrett'],
])('tells the subscription in view: %s', (_, scrollLeft, key) => {
  const setCurrentSubscription = jest.fn();
  render(draw({ content: items, setCurrentSubscription }));
  scrollArea(scrollLeft);
  expect(setCurrentSubscription.mock.lastCall[0].key).toBe(key);
});

test('goes back to the start only when the first subscription is another', () => {
  const { rerender } = render(draw({ content: items }));
  const area = scrollArea(width);
  rerender(draw({ content: items.slice(0, 2) }));
  expect(area.scrollLeft).toBe(width);
  rerender(draw({ content: items.slice(1), isLoading: true }));
  expect(area.scrollLeft).toBe(width);
  rerender(draw({ content: items.slice(1) }));
  expect(area.scrollLeft).toBe(0);
});

test('a subscription opens by its slot, except while it loads or has failed', async () => {
  const { rerender } = render(draw({ content: items }));
  await userEvent.click(screen.getByRole('button', { name: /Ola/ }));
  expect(onPress).toHaveBeenCalledTimes(1);
  rerender(draw({ content: items, isLoading: true }));
  expect(screen.queryByRole('button')).toBeNull();
  rerender(draw({ content: items, isLoading: true, error: { title: 'Noe gikk galt' } }));
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getAllByText('Noe gikk galt')).toHaveLength(3);
});
