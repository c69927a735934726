import { act, renderHook } from '@testing-library/react';
import { useBalanceDisclaimerScreenDelegate, useOnAcknowledged } from './useBalanceDisclaimerScreenDelegate';

test('the notice answers with the latest callback of the screen that shows it, and only while that is open', () => {
  const [outdated, current] = [jest.fn(), jest.fn()];
  const notice = renderHook(useOnAcknowledged);
  const opener = renderHook((callback) => useBalanceDisclaimerScreenDelegate(() => {}, callback), {
    initialProps: outdated,
  });
  opener.rerender(current);
  act(() => notice.result.current?.());
  expect(current).toHaveBeenCalledTimes(1);
  expect(outdated).not.toHaveBeenCalled();
  opener.unmount();
  expect(notice.result.current).toBeUndefined();
});
