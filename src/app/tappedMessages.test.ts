import { act, renderHook } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import * as messageLinks from '@/access/push/messageLinks';
import { getFirstTap } from '@/access/push/useNotificationNavigation';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { links } from '@/platform/links';
import { messaging } from '@/platform/messaging';
import { linking } from './linking';
import { useFollowTappedMessage } from './tappedMessages';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['dozezizuvar://faktura', true, 'dozezizuvar://faktura', []],
  ['dozezizuvar://faktura', false, null, ['dozezizuvar://faktura']],
  ['https://www.veltrum.example/a/faktura', true, null, ['https://www.veltrum.example/a/faktura']],
])(
  'after a tap on a message with %s (logged in: %s) the app starts on %s and then follows %j',
  async (url, isAuthenticated, start, followed) => {
    const locator = new TestServiceLocator();
    const wrapper = ({ children }: { children: ReactNode }) =>
      createElement(ServiceLocatorContext, { value: locator }, children);
    const data = { url, openLinkImmediately: 'true' };
    jest.spyOn(links, 'getInitial').mockResolvedValue(null);
    jest.spyOn(messaging, 'getInitialNotification').mockResolvedValue({ messageId: url, data });
    const open = jest.spyOn(messageLinks, 'openMessageLink').mockReturnValue();
    let tellReady = () => {};
    jest.spyOn(navigationRef, 'addListener').mockImplementation((_, listener) => {
      tellReady = listener as () => void;
      return () => {};
    });

    renderHook(useFollowTappedMessage, { wrapper });
    const { getInitialURL } = linking({ isAuthenticated, disableLinking: false });
    expect(await act(async () => getInitialURL?.())).toBe(start);
    await act(async () => getFirstTap());
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    tellReady();
    expect(open.mock.calls.map(([, link]) => link)).toEqual(followed);
  },
);
