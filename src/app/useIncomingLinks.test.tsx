import { act, renderHook } from '@testing-library/react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import type { AuthConfig } from '@/core/preferences/schema';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { links } from '@/platform/links';
import { useIncomingLinks } from './useIncomingLinks';

const answer = 'login/?code=c&state=s&session_state=x&scope=openid';

function show(pendingState?: string) {
  const locator = new TestServiceLocator();
  if (pendingState) locator.getPreferencesService().set('pendingAuthConfig', pendingLogin(pendingState));
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReset();
  const finish = jest.spyOn(locator.getAuthService(), 'finishAuthentication').mockResolvedValue();
  renderHook(() => useIncomingLinks({ disableLinking: false, isAuthenticated: true }), {
    wrapper: ({ children }) => <ServiceLocatorContext value={locator}>{children}</ServiceLocatorContext>,
  });
  return { dispatch, finish };
}

const pendingLogin = (stateValue: string): AuthConfig => ({
  pkceVerifier: '',
  stateValue,
  backendConfig: { id: 'prod', name: '', apiHost: '', loginType: '' },
  clientConfig: { clientId: '', loginRedirect: '', logoutRedirect: '', authConfigUrl: '' },
  openIdConfig: {} as AuthConfig['openIdConfig'],
});
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

test.each([
  ['login/Banken', 1],
  // A login's answer opens no screen: it would take the user of a step-up to another tab.
  [answer, 0],
])('the link %s opens %i screens', async (path, count) => {
  const { dispatch } = show();
  await act(async () => {
    await links.open(`dozezizuvar://${path}`);
    await settle();
  });
  expect(dispatch).toHaveBeenCalledTimes(count);
});

test.each([
  ['reaches the app', 's', false, 1],
  ['starts the app', 's', true, 1],
  ['belongs to another login', 'other', false, 0],
  ['nobody has asked for', undefined, false, 0],
])('a late answer to a login that %s', async (_, pendingState, hasStartedApp, count) => {
  const link = `dozezizuvar://${answer}`;
  jest.spyOn(links, 'getInitial').mockResolvedValueOnce(hasStartedApp ? link : null);
  const { finish } = show(pendingState);
  await act(async () => {
    if (!hasStartedApp) await links.open(link);
    await settle();
  });
  expect(finish).toHaveBeenCalledTimes(count);
  if (count) expect(finish.mock.lastCall).toMatchObject([{ success: true, code: 'c', state: 's' }]);
});
