import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { KvadraProvider } from '../theme/KvadraProvider';
import { MultiVideo } from './MultiVideo';

const playing = new Set<string | null>();
beforeAll(() => {
  HTMLMediaElement.prototype.play = async function play() {
    playing.add(this.getAttribute('src'));
  };
  HTMLMediaElement.prototype.pause = function pause() {
    playing.delete(this.getAttribute('src'));
  };
});

const draw = (activeIndex: number) => (
  <KvadraProvider>
    <MultiVideo sources={['a.mp4', { uri: 'b.mp4' }]} activeIndex={activeIndex} />
  </KvadraProvider>
);

test('hidden films take no presses from the button of the one that shows', async () => {
  const { container } = render(draw(0));
  await userEvent.click(screen.getByRole('switch'));
  expect([...playing]).toEqual([]);
  const hidden = container.querySelector('video[src="b.mp4"]') as Element;
  await expect(userEvent.click(hidden)).rejects.toThrow('pointer-events');
});

test('only the chosen film plays; one that is left goes back to its start', () => {
  const { container, rerender } = render(draw(0));
  expect([...playing]).toEqual(['a.mp4']);
  const first = container.querySelector('video');
  if (!first) throw new Error('No film');
  first.currentTime = 3;

  rerender(draw(1));
  expect([...playing]).toEqual(['b.mp4']);
  expect(first.currentTime).toBe(0);

  rerender(draw(7));
  expect([...playing]).toEqual([]);
});
