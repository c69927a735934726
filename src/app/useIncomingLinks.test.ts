import { act, renderHook } from '@testing-library/react';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { links } from '@/platform/links';
import { useIncomingLinks } from './useIncomingLinks';

test.each([
  ['login/Banken', 1],
  // Else the user of a step-up would land on another tab.
  ['login/?code=c&state=s&session_state=x&scope=openid', 0],
])('the link %s opens %i screens', async (path, count) => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReset();
  renderHook(() => useIncomingLinks({ disableLinking: false, isAuthenticated: true }));
  await act(async () => {
    await links.open(`dozezizuvar://${path}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  });
  expect(dispatch).toHaveBeenCalledTimes(count);
});
