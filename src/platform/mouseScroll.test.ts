import { startMouseScroll } from './mouseScroll';

const move = (type: string, clientX: number) =>
  document.body.firstElementChild?.dispatchEvent(new MouseEvent(type, { clientX, bubbles: true }));

const drag = () => {
  move('mousedown', 300);
  for (const x of [250, 200, 150]) {
    jest.advanceTimersByTime(16);
    move('mousemove', x);
  }
};

test('a carousel snaps again after a drag, not during the next one, even if no “scrollend” comes', () => {
  jest.useFakeTimers();
  const stop = startMouseScroll();
  const carousel = document.createElement('div');
  document.body.append(carousel);
  Object.assign(carousel.style, { overflowX: 'auto', scrollSnapType: 'x mandatory' });
  Object.defineProperties(carousel, {
    scrollWidth: { value: 800 },
    clientWidth: { value: 400 },
    scroll: { value: () => {} },
  });

  drag();
  move('mouseup', 150);
  // A second drag, which starts while the carousel still glides and lasts longer than that.
  drag();
  jest.advanceTimersByTime(2000);
  expect(carousel.style.scrollSnapType).toBe('none');
  move('mouseup', 150);
  jest.runAllTimers();
  expect(carousel.style.scrollSnapType).toBe('x mandatory');
  stop();
});
