import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import type { AuthRecord } from '@/core/preferences/schema';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { currentLanguage$ } from '@/core/texts/getString';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { ejectApiInterceptors, type InterceptorIds, setApiInterceptors } from './interceptors';
import { makeApiError } from './makeApiError';

describe('a call', () => {
  const locator = new TestServiceLocator();
  const preferences = locator.getPreferencesService();
  const send = jest.fn(async (config: InternalAxiosRequestConfig) => ({
    config,
    data: {},
    status: 200,
    statusText: '',
    headers: {},
  }));
  let interceptors: InterceptorIds;
  beforeAll(() => {
    axios.defaults.adapter = send;
  });
  beforeEach(() => {
    interceptors = setApiInterceptors(locator);
    send.mockClear();
    const config = { backendConfig: { apiHost: 'https://api.x.example/base' } };
    preferences.set('auth', { config } as AuthRecord);
  });
  afterEach(() => ejectApiInterceptors(...interceptors));

  test.each([
    ['/invoices/v1/', true],
    ['invoices/v1/', true],
    ['https://api.x.example/base/invoices', true],
    ['HTTPS://API.X.EXAMPLE/base', true],
    ['https://api.x.example/based', false],
    ['https://api.x.example/base/../other', false],
    ['/../other', false],
    ['https://api.x.example.evil.test/base/', false],
    ['https://api.x.example@evil.test/base/', false],
    ['https://me@api.x.example/base/', false],
    ['http://api.x.example/base/', false],
    ['https://api.x.example:444/base/', false],
    ['//evil.test/base/', false],
    ['//api.x.example/base/', true],
  ])('to %s carries the token: %s', async (url, expected) => {
    await axios.get(url);
    const token = send.mock.lastCall?.[0].headers.get('Authorization');
    expect(token).toBe(expected ? 'Bearer test-access-token' : undefined);
  });

  test('to others carries the language but no token', async () => {
    await axios.get('https://others.example/a', { params: { a: 1, textLanguage: 'SV' } });
    await axios.get('/a');
    const sent = send.mock.calls.map(([{ headers, params }]) => [
      headers.get('Authorization'),
      headers.get('Accept-Language'),
      params,
    ]);
    expect(sent).toEqual([
      [undefined, 'EN', { textLanguage: 'SV', a: 1 }],
      ['Bearer test-access-token', 'EN', { textLanguage: 'EN' }],
    ]);
  });

  test('fails unsent without a login, and where a developer wants it to', async () => {
    const unsent = { method: 'UNKNOWN', url: 'UNKNOWN', headers: { authorization: '' } };
    preferences.set('disabledApiEndpoints', ['invoices']);
    preferences.set('disabledApiErrorCode', '12');
    await axios.get('/invoices/v1/');
    preferences.set('_devMode', true);
    await expect(axios.get('/invoices/v1/')).rejects.toMatchObject({ errorCode: '12', apiErrorInfo: unsent });
    preferences.remove('auth');
    await expect(axios.get('/orders/v1/')).rejects.toEqual({ apiErrorInfo: unsent });
    expect(send).toHaveBeenCalledTimes(1);
  });

  test('fails when an HTML page comes in place of data', async () => {
    const page = '\n<!DOCTYPE html><title>Maintenance</title>';
    send.mockImplementationOnce(async (config) => ({
      config,
      data: page as never,
      status: 200,
      statusText: '',
      headers: {},
      request: {},
    }));
    await expect(axios.get('/a')).rejects.toMatchObject({ apiErrorInfo: { method: 'GET', response: page } });
  });

  test('for a file gets its error as a record, too', async () => {
    const data = new Blob(['{"errorCode":5}'], { type: 'application/JSON' });
    send.mockImplementationOnce(async (config) => {
      const response = { config, data, status: 404, statusText: '', headers: {} };
      throw new AxiosError('404', undefined, config, {}, response);
    });
    await expect(axios.get('/a', { responseType: 'blob' })).rejects.toMatchObject({ errorCode: 5 });
  });

  test.each([
    ['with what it asked for', 200, {}],
    ['that its token is outdated', 401, { errorCode: 40105 }],
    ['that it needs a stronger login', 401, { errorCode: remoteNumber('escalationErrorCode') }],
  ])('leads to nothing when it is answered after the next login, %s', async (_, status, data) => {
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    const openPage = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
    const next = new TestServiceLocator();
    next.getPreferencesService().set('auth', preferences.get('auth'));
    send.mockImplementationOnce(async (config) => {
      ejectApiInterceptors(...interceptors);
      interceptors = setApiInterceptors(next);
      const response = { config, data, status, statusText: '', headers: {} };
      if (status === 200) return response;
      throw new AxiosError('', undefined, config, {}, response);
    });
    await expect(axios.get('/a')).rejects.toEqual(makeApiError({}));
    expect(send).toHaveBeenCalledTimes(1);
    expect(openPage).not.toHaveBeenCalled();
  });
});

const errorTexts = { 7: { 'Mobile-Usage': { EN: 'usage' }, default: { EN: 'any', NO: 'alle' } } };
test.each([
  ['en', { errorCode: 7, resourceId: 'Mobile-Usage-V2' }, 'usage'],
  ['nb', { errorCode: 7, resourceId: 'Mobile-Usage-V2' }, undefined],
  ['nb', { errorCode: 7, resourceId: 'other' }, 'alle'],
  ['en', { errorCode: 7 }, 'own'],
  ['en', { errorCode: 8, resourceId: 'other' }, 'own'],
] as const)('in %s the failure %j reads %j', (language, body, text) => {
  currentLanguage$.set(language);
  const error = makeApiError({ response: { data: { ...body, description: 'own' } } }, errorTexts);
  expect(error.description).toBe(text);
});

test('what a refusal leaves as null is missing', () => {
  const error = makeApiError({ response: { data: { errorCode: 5, description: null } } });
  expect(error).toMatchObject({ errorCode: 5 });
  expect(error).not.toHaveProperty('description');
});

test.each([
  [{}, undefined],
  [{ request: {} }, 'lost'],
  [{ request: {}, code: AxiosError.ECONNABORTED }, 'too late'],
  [{ request: {}, response: { status: 502 } }, 'lost'],
  [{ request: {}, response: { status: 504 } }, 'lost'],
  [{ request: {}, response: { status: 503 } }, undefined],
])('after %j the answer is missing: %s', (failure, noAnswer) =>
  expect(makeApiError(failure).apiErrorInfo.noAnswer).toBe(noAnswer),
);
