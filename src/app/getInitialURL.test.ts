import { act, renderHook, waitFor } from '@testing-library/react';
import { useNotificationNavigation } from '@/access/push/useNotificationNavigation';
import { links } from '@/platform/links';
import { messaging } from '@/platform/messaging';
import { recorder } from '@/platform/recorder';
import { getInitialURL } from './getInitialURL';
import { linking } from './linking';

test.each([
  ['dozezizuvar://invoice/12345/details', 'dozezizuvar://invoice/xxxxx/details', false],
  ['dozezizuvar://login/?code=secret&state=s', 'dozezizuvar://login/', false],
  ['dozezizuvar://testconfig/eyJzZWNyZXQiOjF9/x', 'dozezizuvar://testconfig/', false],
  ['https://www.veltrum.example/a/shop?DeepLinkUrl=x1#y', 'https://www.veltrum.example/a/shop', true],
])('%s is reported as %s', async (link, masked, isLegacy) => {
  recorder.clear();
  jest.spyOn(links, 'getInitial').mockResolvedValue(link);
  // What a login ended on leads to no screen.
  expect(await getInitialURL()).toBe(link.includes('login/?') ? null : link);
  const calls = recorder
    .get('crashReporter')
    .map(({ operation, values }) => [operation, String(values.at(0))]);
  expect(recorder.get('crashReporter')[0]?.values).toEqual(['initialUrl', masked]);
  expect(calls.slice(1)).toEqual(isLegacy ? [['captureException', `Error: legacy-deeplink: ${masked}`]] : []);
});

test.each([
  ['dozezizuvar://faktura', {}, true],
  ['dozezizuvar://faktura', { isAuthenticated: false }, false],
  ['dozezizuvar://faktura', { disableLinking: true }, false],
  ['https://www.veltrum.example/a/faktura', {}, false],
])(
  'after a tap on a message with %s, the app in the state %j starts there: %s',
  async (url, state, isStart) => {
    jest.spyOn(links, 'getInitial').mockResolvedValue(null);
    const data = { url, openLinkImmediately: 'true' };
    jest.spyOn(messaging, 'getInitialNotification').mockResolvedValue({ messageId: url, data });
    const { result } = renderHook(useNotificationNavigation);
    const { getInitialURL: getStart } = linking({ isAuthenticated: true, disableLinking: false, ...state });
    expect(await act(async () => getStart?.())).toBe(isStart ? url : null);
    // Otherwise it is followed later.
    await waitFor(() => expect(result.current).toEqual({ link: url, isFollowed: isStart || undefined }));
  },
);
