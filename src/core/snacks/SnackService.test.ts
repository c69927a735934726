/*
 * Drives the service with fake timers, so that the five seconds of a snack pass without waiting.
 */
import { SnackService } from './SnackService';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const idsOf = (service: SnackService) => service.snacks$.get().map(({ id }) => id);

test('shows the four newest, each for five seconds', () => {
  const service = new SnackService();
  for (const message of ['a', 'b', 'c', 'd', 'e']) {
    service.showSnack(message);
    jest.advanceTimersByTime(1000);
  }
  // Five seconds have passed. "snack1" was pushed out at four seconds, when the fifth came;
  // "snack2", shown at one second, goes at six.
  expect(idsOf(service)).toEqual(['snack2', 'snack3', 'snack4', 'snack5']);
  jest.advanceTimersByTime(1000);
  expect(idsOf(service)).toEqual(['snack3', 'snack4', 'snack5']);
  jest.advanceTimersByTime(3000);
  expect(idsOf(service)).toEqual([]);
});

test('a sticky snack stays until it is dismissed, unless it can’t be', () => {
  const service = new SnackService();
  // Being dismissable, this one gets `onDismiss` and no timer; the next gets a timer and no
  // `onDismiss`.
  service.showStickySnack('stays', undefined, true);
  service.showStickySnack('goes');
  expect(service.snacks$.get()[1]?.onDismiss).toBeUndefined();
  jest.advanceTimersByTime(60_000);
  const [snack] = service.snacks$.get();
  expect(idsOf(service)).toEqual(['snack1']);
  snack?.onDismiss?.();
  expect(idsOf(service)).toEqual([]);
});
