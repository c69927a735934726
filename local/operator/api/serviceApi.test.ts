/** @jest-environment node */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { amina } from '../people/amina';
import { nora } from '../people/nora';
import { sander } from '../people/sander';
import { keepPhonesIn } from '../phones';
import { operatorForTests } from '../testOperator';
import { findRoute } from './route';

const operator = operatorForTests();

test.each([
  ['GET', '/mobile-subscription/v1', 'getMobileSubscriptions', {}],
  ['GET', '/mobile-subscription/v1/tel:42130755/', 'getMobileSubscription', { endUserId: 'tel:42130755' }],
  [
    'GET',
    '/mobile-subscription/v1/tel%3A42130755/all',
    'getAllMobileSubscriptionsForUser',
    { endUserId: 'tel:42130755' },
  ],
  // Fixed paths before parameters
  [
    'GET',
    '/mobile-subscription/v1/new/alternatives',
    'getPossibleSubscriptionProductsForNewSubscriptoin',
    {},
  ],
  ['GET', '/customer-settings/v1/customer/darkMode', 'getSettingForLoggedInUser', { key: 'darkMode' }],
  ['DELETE', '/app-push-subscription/v1/a%2Fb', 'deleteUserDeviceSubscription', { deviceToken: 'a/b' }],
  ['PATCH', '/mobile-subscription/v1', undefined, undefined],
  ['GET', '/mobile-subscription', undefined, undefined],
])('%s %s is %s', (method, path, name, params) => {
  const match = findRoute(method, path);
  expect(match?.facts.name).toBe(name);
  expect(match?.params).toEqual(params);
});

test.each([
  ['NO', 'Koden er feil'],
  ['EN', 'The code is wrong'],
])('explains a refusal in the language %s alone', async (textLanguage, description) => {
  const { send } = await operator.logIn(nora);
  const query = { textLanguage } as object;
  const body = { phoneNumber: '4742000002', code: '1' };
  expect(await send('validateSmsCodeAndUpdatePhoneNumber', { query, body })).toMatchObject({
    status: 400,
    data: { description },
  });
});

test('refuses what a gateway refuses, with the body of the services', async () => {
  const { request, call } = await operator.logIn(nora, 2);
  const refusal = async (path: string, headers?: HeadersInit) => {
    const response = await request(path, { headers });
    return [response.status, await response.json()];
  };
  expect(await refusal('/api/customers/v1/', { authorization: '' })).toEqual([
    401,
    {
      errorCode: 40101,
      resourceId: 'customers-v1',
      httpStatus: 401,
      httpMessage: 'Unauthorized',
      requestId: expect.any(String),
      description: expect.any(String),
    },
  ]);
  expect(await refusal('/api/customers/v1/', { authorization: 'Bearer x.y.z' })).toMatchObject([
    401,
    { errorCode: 40105 },
  ]);
  expect(await refusal('/api/family-bonus/v1/')).toMatchObject([501, { errorCode: 501 }]);
  expect(await refusal('/api/nothing/v1/%E0')).toMatchObject([404, {}]);
  expect(await call('postConsent')).toMatchObject({ status: 401, data: { errorCode: 4012203 } });
  expect(await call('getConsent')).toMatchObject({ status: 200 });
});

test('lets operations fail for one phone only', async () => {
  const mine = await operator.logIn(sander);
  const other = await operator.logIn(sander);
  const setFaults = (faults: object) =>
    mine.request('/operator/faults', { method: 'PATCH', body: JSON.stringify(faults) });

  await setFaults({
    getAlerts: { status: 503, errorCode: 7 },
    getConsent: { status: 401, errorCode: 40106, once: true },
  });
  expect(await mine.call('getAlerts')).toMatchObject({ status: 503, data: { errorCode: 7 } });
  expect(await mine.call('getConsent')).toMatchObject({ status: 401, data: { errorCode: 40106 } });
  expect((await mine.call('getConsent')).status).toBe(200);
  expect((await other.call('getAlerts')).status).toBe(200);

  await setFaults({ '*': { noAnswer: true }, getAlerts: null });
  await expect(mine.call('getAlerts')).rejects.toThrow();
  await mine.request('/operator/reset', { method: 'POST' });
  expect((await mine.call('getAlerts')).status).toBe(200);
});

test('what was written outlives the process, and stays with its phone', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'phones-'));
  keepPhonesIn(folder);
  const mine = await operator.logIn(amina);
  const other = await operator.logIn(amina);
  await mine.call('updateSettingForLoggedInUser', { params: { key: 'darkMode' }, body: { value: 'on' } });
  keepPhonesIn(folder);
  expect((await mine.call('getSettingsForLoggedInUser')).data).toMatchObject([
    { key: 'darkMode', value: 'on' },
  ]);
  expect((await other.call('getSettingsForLoggedInUser')).data).toEqual([]);
});
