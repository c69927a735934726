import { act, renderHook } from '@testing-library/react';
import { useDebouncedToggle } from './useDebouncedToggle';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** In two steps: the second timer starts only after the render that the first one causes. */
const wait = (milliseconds: number) => {
  const first = Math.min(milliseconds, 300);
  act(() => jest.advanceTimersByTime(first));
  act(() => jest.advanceTimersByTime(milliseconds - first));
};

function renderToggle() {
  const onToggle = jest.fn();
  const initialProps: { initialValue: boolean; isSending?: boolean } = { initialValue: false };
  const view = renderHook((props) => useDebouncedToggle({ ...props, onToggle }), { initialProps });
  return { ...view, onToggle, tap: () => act(() => view.result.current.toggle()) };
}

test('one tap shows at once, is sent once and stays when it is confirmed', () => {
  const { result, onToggle, tap, rerender } = renderToggle();
  tap();
  expect(result.current.value).toBe(true);
  wait(299);
  expect(onToggle).not.toHaveBeenCalled();
  wait(1);
  expect(onToggle.mock.calls).toEqual([[true]]);
  rerender({ initialValue: true });
  wait(5000);
  expect(result.current.value).toBe(true);
  expect(onToggle).toHaveBeenCalledTimes(1);
});

test('two quick taps send nothing', () => {
  const { result, onToggle, tap } = renderToggle();
  tap();
  wait(100);
  tap();
  wait(5000);
  expect(result.current.value).toBe(false);
  expect(onToggle).not.toHaveBeenCalled();
});

test('without a confirmation it goes back and sends nothing more', () => {
  const { result, onToggle, tap } = renderToggle();
  tap();
  wait(300);
  wait(1999);
  expect(result.current.value).toBe(true);
  wait(1);
  expect(result.current.value).toBe(false);
  wait(5000);
  expect(onToggle).toHaveBeenCalledTimes(1);
});

test('a value shown from outside is not sent', () => {
  const { result, onToggle, unmount } = renderToggle();
  act(() => result.current.setOptimisticValue(true));
  expect(result.current.value).toBe(true);
  wait(5000);
  expect(result.current.value).toBe(false);
  act(() => result.current.setOptimisticValue(true));
  unmount();
  expect(onToggle).not.toHaveBeenCalled();
});

test.each([
  ['just after a tap', [100], [[true]]],
  ['while the tap is sent', [400], [[true]]],
  ['just after a second tap', [400, 100], [[true], [false]]],
  ['after two quick taps', [100, 100], []],
])('a screen that closes %s leaves nothing unsent', (_, pauses, sent) => {
  const { onToggle, tap, rerender, unmount } = renderToggle();
  for (const pause of pauses) {
    tap();
    wait(pause);
  }
  rerender({ initialValue: false, isSending: onToggle.mock.calls.length > 0 });
  unmount();
  wait(5000);
  expect(onToggle.mock.calls).toEqual(sent);
});

test('without a tap the service’s value shows at once, also after a confirmed one, and is never sent', () => {
  const { result, onToggle, tap, rerender } = renderToggle();
  rerender({ initialValue: true });
  expect(result.current.value).toBe(true);
  wait(5000);
  expect(onToggle).not.toHaveBeenCalled();

  tap();
  wait(300);
  rerender({ initialValue: false });
  rerender({ initialValue: true });
  expect(result.current.value).toBe(true);
  wait(5000);
  expect(onToggle.mock.calls).toEqual([[false]]);
});

test('a tap is sent also right after the service has told its value, and when it takes back another', () => {
  const { onToggle, tap, rerender } = renderToggle();
  rerender({ initialValue: true });
  tap();
  wait(300);
  tap();
  wait(300);
  expect(onToggle.mock.calls).toEqual([[false], [true]]);
});
