import { SnackService } from '@/core/snacks/SnackService';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { showLastingSnack } from './showLastingSnack';

test('stays until the user goes to another screen, and the usual time longer', () => {
  jest.useFakeTimers();
  let goOn = () => {};
  jest.spyOn(navigationRef, 'addListener').mockImplementation((_, listener) => {
    goOn = listener as () => void;
    return () => {};
  });
  const service = new SnackService();
  showLastingSnack(service, ['Error']);
  const isShownAfter = (time: number) => {
    jest.advanceTimersByTime(time);
    return service.snacks$.get().length === 1;
  };
  expect(isShownAfter(60_000)).toBe(true);
  goOn();
  expect([isShownAfter(4000), isShownAfter(2000)]).toEqual([true, false]);
  jest.useRealTimers();
});
