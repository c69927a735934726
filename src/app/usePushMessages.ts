import { useEffect, useEffectEvent } from 'react';
import { useIsAuthenticated } from '@/access/isAuthenticated';
import { customerOf } from '@/access/jwt';
import { openWaitingMessageLink } from '@/access/push/messageLinks';
import { setMessageCustomer } from '@/access/push/messageStore';
import { useGetRegisterFirebaseMessagingToken } from '@/access/push/registration';
import { usePrepareMessagingHandlers } from '@/access/push/usePrepareMessagingHandlers';
import { captureException } from '@/core/captureException';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { useFollowTappedMessage } from './tappedMessages';

/** Push messages: registered for the customer, received, and followed when tapped. */
export function usePushMessages(): void {
  const [auth] = usePreference('auth');
  const isLoggedIn = !!auth;
  const customer = customerOf(auth);
  const { registerMessagingToken, setMessagingTokenReady } = useGetRegisterFirebaseMessagingToken();
  const onLogin = useEffectEvent(registerMessagingToken);
  const onLogout = useEffectEvent(setMessagingTokenReady);
  useEffect(() => {
    if (isLoggedIn) onLogin();
    else onLogout();
  }, [isLoggedIn]);
  useEffect(() => {
    if (customer) setMessageCustomer(customer).catch(captureException);
  }, [customer]);
  const locator = useServiceLocator();
  const hasScreens = useIsAuthenticated();
  useEffect(() => {
    if (hasScreens) void openWaitingMessageLink(locator, customer);
  }, [hasScreens, locator, customer]);
  usePrepareMessagingHandlers(locator);
  useFollowTappedMessage();
}
