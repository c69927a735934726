import { renderHook } from '@testing-library/react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import type { AuthRecord } from '@/core/preferences/schema';
import { holdPage } from '@/platform/holdPage';
import { updates } from '@/platform/updates';
import { useLoginOfOtherTabs } from './useLoginOfOtherTabs';

const endpoints = ['issuer', 'jwks_uri', 'authorization_endpoint', 'token_endpoint', 'userinfo_endpoint'];
endpoints.push('end_session_endpoint', 'check_session_iframe', 'revocation_endpoint');
endpoints.push('introspection_endpoint', 'device_authorization_endpoint', 'self_service');
const loginOf = (sub: string, accessToken = 'first') =>
  ({
    accessToken,
    expiryTime: 1,
    idToken: `.${btoa(JSON.stringify({ sub }))}.`,
    refreshToken: '',
    config: {
      pkceVerifier: '',
      stateValue: '',
      backendConfig: { id: '', name: '', apiHost: '', loginType: '' },
      clientConfig: { clientId: '', loginRedirect: '', logoutRedirect: '', authConfigUrl: '' },
      openIdConfig: Object.fromEntries(endpoints.map((name) => [name, ''])),
    },
  }) as unknown as AuthRecord;

test.each<[string, AuthRecord | undefined, AuthRecord | undefined, string | undefined]>([
  ['renewed tokens are taken over', loginOf('kari'), loginOf('kari', 'second'), 'second'],
  ['a log-out starts this tab anew', loginOf('kari'), undefined, undefined],
  ['another customer, too', loginOf('kari'), loginOf('ola'), undefined],
  ['and a first login', undefined, loginOf('ola'), undefined],
])('%s', (_, own, other, takenOver) => {
  const release = holdPage();
  const reload = jest.spyOn(updates, 'reload').mockReset().mockResolvedValue();
  sessionStorage.setItem('page:1', 'hers');
  window.history.replaceState(null, '', '/subscription-summary/4742000001');
  const locator = new TestServiceLocator();
  const preferences = locator.getPreferencesService();
  preferences.set('auth', own);
  renderHook(useLoginOfOtherTabs, {
    wrapper: ({ children }) => <ServiceLocatorContext value={locator}>{children}</ServiceLocatorContext>,
  });
  const newValue = other ? JSON.stringify(other) : null;
  window.dispatchEvent(new StorageEvent('storage', { key: 'preference:auth', newValue }));
  if (takenOver) {
    expect(preferences.get('auth')?.accessToken).toBe(takenOver);
    expect(reload).not.toHaveBeenCalled();
  } else {
    expect(reload).toHaveBeenCalledTimes(1);
    expect([sessionStorage.length, location.pathname]).toEqual([0, '/']);
  }
  const asksBeforeItEnds = !window.dispatchEvent(new Event('beforeunload', { cancelable: true }));
  expect(asksBeforeItEnds).toBe(!!takenOver);
  release();
});
