import { act, renderHook, waitFor } from '@testing-library/react';
import { optimisticTimeout } from '@/core/cache/updateOptimistically';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { getLirvoStreaks } from './getLirvoStreaks';
import { useRefreshLirvoStatus, useToggleLirvo } from './useToggleLirvo';

const read = 'GET /message-center-user-proxy/v1/lirvo/userinfo/tel:42000001';
const write = 'PUT /message-center-user-proxy/v1/lirvo/userinfo/42000001';
const closedLogin = () => Promise.reject({ errorCode: remoteNumber('escalationErrorCode') });
const lostAnswer = () => Promise.reject({ apiErrorInfo: { noAnswer: 'lost' } });
const status = (isOn?: boolean) => ({
  notificationSubscriptions: isOn === undefined ? [] : [{ type: 'MMS', isOn }],
  totalMessages: 0,
});

function follow(app: ReturnType<typeof makeTestApp>, msisdn = '42000001') {
  const { result } = renderHook(
    () => ({ ...useToggleLirvo(msisdn, true), refresh: useRefreshLirvoStatus(`tel:${msisdn}`, true) }),
    { wrapper: app.wrapper },
  );
  return result;
}

test.each([
  ['takes it', status(true), true, null],
  ['answers otherwise', status(false), false, { description: 'Failed to change notification setting' }],
  ['knows no such messages', status(), false, { description: 'Failed to change notification setting' }],
  ['leaves out the empty list', {}, false, { description: 'Failed to change notification setting' }],
  ['answers with nothing', '', true, null],
  ['refuses', refuse(400, { errorCode: 7 }), false, { description: 'Refused', info: 'Error code: 7' }],
  ['wants a login that the user closes', closedLogin, false, null],
])('a switch is turned on and the service %s', async (_, answer, isOn, toggleError) => {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const app = makeTestApp({
    [read]: status(false),
    [write]: () => released.then(() => (typeof answer === 'function' ? answer() : answer)),
  });
  const lirvo = follow(app);
  await waitFor(() => expect(lirvo.current.isOn).toBe(false));
  act(() => {
    lirvo.current.toggleLirvo(true);
    lirvo.current.toggleLirvo(false);
  });
  await waitFor(() => expect(lirvo.current).toMatchObject({ isOn: true, inProgress: true }));
  release();
  await waitFor(() => expect(lirvo.current.inProgress).toBe(false));
  expect(lirvo.current.isOn).toBe(isOn);
  if (toggleError) expect(lirvo.current.toggleError).toMatchObject(toggleError);
  else expect(lirvo.current.toggleError).toBeNull();
  expect(app.writes).toEqual([[write, { notificationSubscriptions: [{ type: 'MMS', isOn: true }] }]]);
  await act(() => lirvo.current.refresh());
  expect(lirvo.current.isOn).toBe(isOn);
});

test('without an answer to its change the switch follows the status', async () => {
  const app = makeTestApp({ [read]: status(false), [write]: lostAnswer });
  const lirvo = follow(app);
  await waitFor(() => expect(lirvo.current.isOn).toBe(false));
  app.answers[read] = status(true);
  act(() => lirvo.current.toggleLirvo(true));
  await waitFor(() => expect(lirvo.current.toggleError?.title).toBe('We got no answer'));
  await waitFor(() => expect(lirvo.current.isOn).toBe(true));
});

test('after a change the switch ignores the status until a refresh; other numbers and customers are not affected', async () => {
  jest.useFakeTimers();
  const app = makeTestApp({
    [read]: status(false),
    [write]: status(true),
    'GET /message-center-user-proxy/v1/lirvo/userinfo/tel:42000002': status(false),
  });
  const lirvo = follow(app);
  await waitFor(() => expect(lirvo.current.isOn).toBe(false));
  act(() => lirvo.current.toggleLirvo(true));
  await waitFor(() => expect(app.requests).toEqual([read, write, read]));
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  expect(lirvo.current.isOn).toBe(true);

  const other = follow(app, '42000002');
  await waitFor(() => expect(other.current.isOn).toBe(false));

  await act(() => lirvo.current.refresh());
  expect(lirvo.current.isOn).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(optimisticTimeout));
  await act(() => lirvo.current.refresh());
  expect(lirvo.current.isOn).toBe(false);

  act(() => lirvo.current.toggleLirvo(true));
  await waitFor(() => expect(lirvo.current).toMatchObject({ isOn: true, inProgress: false }));
  // As a log-out does.
  act(() => app.client.clear());
  const nextLogin = new TestServiceLocator();
  const next = renderHook(() => useToggleLirvo('42000001', true), {
    wrapper: ({ children }) =>
      app.wrapper({
        children: <ServiceLocatorContext value={nextLogin}>{children}</ServiceLocatorContext>,
      }),
  });
  expect(next.result.current.isOn).toBeUndefined();
});

test('a status that leaves out an empty list has no messages turned on', async () => {
  const lirvo = follow(makeTestApp({ [read]: {} }));
  await waitFor(() => expect(lirvo.current.isOn).toBe(false));
});

test.each([
  [undefined, undefined],
  [{}, undefined],
  [{ streaks: [{ type: 'LIRVO' as const, count: 0 }] }, 0],
])('the streak in %j is %s', (profile, count) => expect(getLirvoStreaks(profile)).toBe(count));
