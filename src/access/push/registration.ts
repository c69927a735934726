import { useEffect, useEffectEvent, useState } from 'react';
import {
  createUserNotificationSubscription,
  deleteUserDeviceSubscription,
  getGetUserNotificationSubscriptionsQueryKey,
  useGetUserNotificationSubscriptions,
} from '@/api-client/second';
import { queryClient } from '@/core/cache/queryClient';
import { captureException } from '@/core/captureException';
import { getApiErrorInfo } from '@/core/errors';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { connectionType$ } from '@/core/networkState';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import { appInfo } from '@/platform/appInfo';
import { keyValueStore } from '@/platform/keyValueStore';
import { messaging } from '@/platform/messaging';
import { useHasNotificationPermission } from './notificationPermission';

const request = { timeout: 10_000 };
/** Logins that are ending. A phone registered after its removal would go on getting the former customer's messages. */
const ending = new WeakSet<PreferencesService>();
let lastRegistration: Promise<void> = Promise.resolve();

const readListAgain = () =>
  void queryClient.invalidateQueries({ queryKey: getGetUserNotificationSubscriptionsQueryKey() });

async function removeToken(deviceToken: string) {
  try {
    await deleteUserDeviceSubscription(deviceToken, request);
  } catch (error) {
    // The address of the call holds the token, so the report names only the status.
    const { status } = getApiErrorInfo(error) ?? {};
    captureException(new Error('failed to remove messaging device token'), { status });
  }
}

async function register(preferences: PreferencesService, deviceToken: string) {
  if (ending.has(preferences)) return;
  const deviceDescription = appInfo.deviceName || undefined;
  try {
    const registered = await createUserNotificationSubscription(
      { deviceToken, deviceOS: 'ANDROID', deviceDescription },
      request,
    );
    const former = preferences.get('messagingDeviceToken');
    preferences.set('messagingDeviceToken', registered.deviceToken);
    if (former && former !== registered.deviceToken) await removeToken(former);
  } catch (error) {
    captureException(new Error('failed to refresh firebase messaging token'), { error });
  }
  readListAgain();
}

/** Has the operator send the customer's messages to this token, and no longer to the one before it. */
function refreshDeviceToken(preferences: PreferencesService, deviceToken: string): Promise<void> {
  lastRegistration = lastRegistration.then(() => register(preferences, deviceToken));
  return lastRegistration;
}

/** Ends the messages to this phone. Settles also without a token, and when the operator doesn't answer. */
async function removePushMessagingSubscription(preferences: PreferencesService): Promise<void> {
  await lastRegistration;
  const token = preferences.get('messagingDeviceToken');
  if (!token) return;
  preferences.remove('messagingDeviceToken');
  await removeToken(token);
  readListAgain();
}

/** For the log-out: after this, nothing registers the phone for the customer again. */
export function endPushMessages(preferences: PreferencesService): Promise<void> {
  ending.add(preferences);
  return removePushMessagingSubscription(preferences);
}

/** Set from the end of a login until its token is deleted, which takes a network. */
const endedTokenKey = 'endedDeviceToken';
let tokenEnd: Promise<void> = Promise.resolve();

const untilConnected = () =>
  new Promise<void>((resolve) => {
    if (connectionType$.get() !== 'none') return resolve();
    const stop = connectionType$.subscribe(() => {
      stop();
      resolve();
    });
  });

async function deleteToken() {
  await untilConnected();
  await messaging.deleteToken();
  await keyValueStore.removeItem(endedTokenKey);
}

const reportTokenLeft = (error: unknown) =>
  captureException(new Error('Failed to delete the messaging token'), { error });

/**
 * Deletes the device's token when a login ends. The operator may still send messages to the former customer, but they no
 * longer reach this phone. Before reading the next token, wait for `untilTokenEnded`.
 */
export function endDeviceToken(): void {
  tokenEnd = keyValueStore
    .setItem(endedTokenKey, 'true')
    .catch(captureException)
    .then(deleteToken)
    .catch(reportTokenLeft);
}

/** Tries again to delete a token that is left from before. */
export function untilTokenEnded(): Promise<void> {
  tokenEnd = tokenEnd
    .then(async () => {
      if (await keyValueStore.getItem(endedTokenKey)) await deleteToken();
    })
    .catch(reportTokenLeft);
  return tokenEnd;
}

async function obtainToken(): Promise<string | undefined> {
  await untilTokenEnded();
  try {
    if (!messaging.isDeviceRegistered()) await messaging.registerDevice();
  } catch (error) {
    captureException(new Error('Failed to register device for remote messages'), { error });
  }
  try {
    return await messaging.getToken();
  } catch (error) {
    captureException(new Error('Failed to get FCM Token'), { error });
    return undefined;
  }
}

/** Keeps this phone's token with the operator while somebody is logged in and allows notifications. */
export function useGetRegisterFirebaseMessagingToken() {
  const preferences = usePreferencesService();
  const hasPermission = useHasNotificationPermission();
  /** "loading" until the phone is known to be registered, "ready" while nobody is logged in. */
  const [state, setState] = useState<'ready' | 'loading' | 'refreshed'>('ready');
  const [token, setToken] = useState<string>();
  const { data: subscriptions } = useGetUserNotificationSubscriptions({
    query: { enabled: state === 'loading' },
  });

  useEffect(() => {
    if (state !== 'loading' || !token || !subscriptions) return;
    setState('refreshed');
    // Registered by an earlier run. The log-out ends the registration of the token that is stored here.
    if (subscriptions.some(({ deviceToken }) => deviceToken === token))
      preferences.set('messagingDeviceToken', token);
    else void refreshDeviceToken(preferences, token);
  }, [state, token, subscriptions, preferences]);

  useEffect(() => {
    if (hasPermission === undefined) return;
    let isOutdated = false;
    if (hasPermission) {
      void obtainToken().then((obtained) => {
        if (!isOutdated && obtained) setToken(obtained);
      });
    } else if (preferences.get('messagingDeviceToken')) {
      messaging.deleteToken().catch((error) => {
        captureException(new Error('Failed to clean up token after permission revocation'), { error });
      });
      void removePushMessagingSubscription(preferences);
      setToken(undefined);
      setState((current) => (current === 'refreshed' ? 'loading' : current));
    }
    return () => {
      isOutdated = true;
    };
  }, [hasPermission, preferences]);

  const onNewToken = useEffectEvent((newToken: string) => {
    if (newToken === token) return;
    setToken(newToken);
    // While logged out, the next login registers the token. The first token of a run may be registered already: the effect
    // above looks whether it is.
    if (state === 'ready' || !token) return;
    setState('refreshed');
    void refreshDeviceToken(preferences, newToken);
  });
  useEffect(() => messaging.onTokenRefresh((newToken) => onNewToken(newToken)), []);

  return {
    registerMessagingToken: () => setState((current) => (current === 'ready' ? 'loading' : current)),
    setMessagingTokenReady: () => setState('ready'),
  };
}
