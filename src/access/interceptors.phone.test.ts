import axios, { type AxiosRequestConfig } from 'axios';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { customInstance } from '@/api-client/request/customInstance';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import type { AuthRecord } from '@/core/preferences/schema';
import { setApiInterceptors } from './interceptors';

/** What the phone's native half reports of a call. It tells of a file how long it is, and not of what type. */
const emit = (event: string, id: number, ...facts: unknown[]) =>
  DeviceEventEmitter.emit(event, [id, ...facts]);
const body = '{"errorCode":5}';
const answerWithFile = (status: number, type = 'application/json') =>
  NativeModules.Networking.sendRequest.mockImplementation((_method: string, url: string, id: number) =>
    setTimeout(() => {
      emit('didReceiveNetworkResponse', id, status, { 'Content-Type': type }, url);
      emit('didReceiveNetworkData', id, { blobId: '1', offset: 0, size: body.length });
      emit('didCompleteNetworkResponse', id, null);
    }),
  );

beforeAll(() => {
  NativeModules.FileReaderModule = { readAsText: async () => body };
  const load = (name: string) => jest.requireActual(`react-native/Libraries/${name}`).default;
  Object.assign(globalThis, { Blob: load('Blob/Blob'), FileReader: load('Blob/FileReader') });
  axios.defaults.adapter = 'xhr';
  const locator = new TestServiceLocator();
  const config = { backendConfig: { apiHost: 'https://api.example' } };
  locator.getPreferencesService().set('auth', { config } as AuthRecord);
  setApiInterceptors(locator);
});

const get = (config: AxiosRequestConfig) => customInstance<Blob>({ url: '/a', ...config });

test('a file arrives whole, but no HTML page in its place', async () => {
  answerWithFile(200);
  const file = await get({ responseType: 'blob' });
  expect(file).toBeInstanceOf(Blob);
  expect(file.size).toBe(body.length);

  answerWithFile(200, 'text/html; charset=utf-8');
  await expect(get({ responseType: 'blob' })).rejects.toHaveProperty('apiErrorInfo');
});

test('a call for a file gets its error as a record', async () => {
  answerWithFile(401);
  await expect(get({ responseType: 'blob' })).rejects.toMatchObject({ errorCode: 5 });
});

test.each([
  ['that takes too long', 'too late', { wait: 55, sleep: 0 }],
  ['that breaks while the phone sleeps', 'lost', { wait: 0, sleep: 1000 }],
])('a call %s is %s', async (_, noAnswer, { wait, sleep }) => {
  const clock = jest.spyOn(Date, 'now');
  NativeModules.Networking.sendRequest.mockImplementation((_method: string, _url: string, id: number) =>
    setTimeout(() => {
      clock.mockReturnValue(Date.now() + sleep);
      emit('didCompleteNetworkResponse', id, 'timeout');
    }, wait),
  );
  await expect(get({ timeout: 50 })).rejects.toMatchObject({ apiErrorInfo: { noAnswer } });
  clock.mockRestore();
});
