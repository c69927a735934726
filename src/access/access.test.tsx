import { act, renderHook } from '@testing-library/react';
import { captureException } from '@/core/captureException';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { AuthRecord } from '@/core/preferences/schema';
import { recorder } from '@/platform/recorder';
import { settings } from '@/platform/settings';
import { aal3, requiredACRValues$ } from './acrValues';
import { productionBackend, testLogin, useSelectedBackend } from './backends';
import { maskAnswer } from './masks';
import { generateScopesString, getNeedsScopeUpdate } from './scopes';
import { useAAL3 } from './useAAL3';

test.each<[id: string, apiHost: string, loginType: string, isUsed: boolean, testProvider?: string]>([
  ['test', 'https://api.test.example', testLogin, true],
  ['test', 'http://localhost:8080/api', testLogin, true],
  ['test', 'http://api.test.example', testLogin, false],
  ['test', 'https://user:word@api.test.example', testLogin, false],
  ['test', 'no address', testLogin, false],
  ['prod', 'https://evil.test', testLogin, false],
  ['test', 'https://evil.test', 'any', false],
  ['test', 'https://notveltrum.example', 'any', false],
  ['test', 'http://localhost:8080/api', 'any', false],
  ['test', 'https://api2.veltrum.example', 'any', true],
  ['test', productionBackend.apiHost, 'any', true],
  // Without a provider for tests, these are customers' real logins, which only the operator's hosts may get.
  ['test', 'https://api.test.example', testLogin, false, settings.identityDiscovery],
])('a backend “%s” from a test configuration at %s with the login %s is used: %s', (...row) => {
  const [id, apiHost, loginType, isUsed, testProvider = 'https://id.test.example'] = row;
  jest.replaceProperty(settings, 'testIdentityDiscovery', testProvider);
  const backend = { ...productionBackend, id, apiHost, loginType };
  const { result } = renderHook(() => [useSelectedBackend(), usePreferencesService()] as const);
  act(() => {
    result.current[1].set('_extraBackends', [backend]);
    result.current[1].set('_selectedBackend', id);
  });
  expect(result.current[0]).toEqual(isUsed ? backend : productionBackend);
});

test.each([
  [aal3, true],
  ['urn:veltrum.identity.aal.2', false],
  [undefined, false],
])('a token of level %s holds level 3: %s', (acr, holds) => {
  const accessToken = acr ? `e30.${btoa(JSON.stringify({ acr }))}.x` : 'no token';
  const openLogin = jest.fn();
  const { result } = renderHook(() => useAAL3({ accessToken } as AuthRecord, openLogin));
  expect(result.current[0]).toBe(holds);
  result.current[1]();
  expect(openLogin).toHaveBeenCalledWith({ isEscalation: true, isScopeUpdate: false });
  expect(requiredACRValues$.get()).toEqual([aal3]);
});

test('the same scopes in another order need a new login', () => {
  const scopes = generateScopesString();
  const record = { timestamp: '', appVersion: '', scopes };
  expect(scopes.split(' ')).toHaveLength(55);
  expect(getNeedsScopeUpdate(record)).toBe(false);
  expect(getNeedsScopeUpdate({ ...record, scopes: scopes.split(' ').reverse().join(' ') })).toBe(true);
  expect(getNeedsScopeUpdate(undefined)).toBe(true);
});

test.each([
  '{"access_token":"s3cret","scope":"a"}',
  '{"refresh_token" : "s3c\\"ret s3cret',
  'access_token=s3cret&x=1',
  "{id_token: 's3cret'}",
  'The code sent-s3cret was used before',
  'Token eyJhbGciOi.s3cret.s3cret has expired',
])('of the answer %s no secret is left', (answer) => {
  expect(maskAnswer(answer, 'code=sent-s3cret&client_id=a')).not.toContain('s3cret');
});

test('a report carries the details of a failed call, unless its caller gives others', () => {
  recorder.clear();
  const error = { apiErrorInfo: { url: '/a' } };
  captureException(error, { step: 1 });
  captureException(error, { apiErrorInfo: 'own' });
  captureException(undefined);
  captureException('a text');
  const extras = recorder.get('crashReporter').map(({ values }) => values[1]);
  expect(extras).toEqual([{ apiErrorInfo: { url: '/a' }, step: 1 }, { apiErrorInfo: 'own' }, {}, {}]);
});
