import { useState } from 'react';
import { requestNotificationsPermission } from '@/access/push/notificationPermission';
import { deleteUserDeviceSubscription, useGetUserNotificationSubscriptions } from '@/api-client/second';
import { copyToClipboard } from '@/core/copyToClipboard';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { showDialog } from '@/platform/dialog';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeDeveloperCard } from '../makeDeveloperCard';

type Removal = 'loading' | 'error' | 'done';

const shorten = (token: string) => `${token.slice(0, 30)}...`;

async function askForPermission() {
  const settings = await requestNotificationsPermission();
  if (settings?.authorizationStatus === 'authorized') showDialog('Already allowed');
  else await requestNotificationsPermission();
}

/** The devices that get the customer's push messages. */
export function MessagingSubscriptionsScreen() {
  const { data, error, refetch } = useGetUserNotificationSubscriptions();
  const [ownToken] = usePreference('messagingDeviceToken');
  const snackService = useSnackService();
  const [removals, setRemovals] = useState<Readonly<Record<string, Removal>>>({});

  const copy = (token: string) => {
    copyToClipboard(token);
    snackService.showSnack('copied');
  };
  const remove = async (token: string) => {
    if (removals[token] === 'loading') return;
    const mark = (state: Removal) => setRemovals((states) => ({ ...states, [token]: state }));
    mark('loading');
    await deleteUserDeviceSubscription(token).then(
      () => mark('done'),
      () => mark('error'),
    );
  };

  const ownCard: OptionalItem =
    ownToken &&
    makeDeveloperCard(
      'own_token',
      [
        {
          type: 'titleDescription',
          key: 'token',
          props: { title: 'Current token', description: shorten(ownToken), isInteractive: false },
        },
      ],
      () => copy(ownToken),
    );
  const cards: ContentItem[] = (data ?? [])
    .filter(({ deviceToken }) => removals[deviceToken] !== 'done')
    .map(({ deviceToken, deviceDescription, appId, deviceOS }) =>
      makeDeveloperCard(
        deviceToken,
        [
          {
            type: 'titleTaglinesText',
            key: 'device',
            props: {
              title: deviceDescription,
              taglines: [appId, deviceOS, shorten(deviceToken)].filter((line) => line !== undefined),
            },
          },
          removals[deviceToken] === 'error' && {
            type: 'details',
            key: 'error',
            props: { details: 'error', state: 'critical' },
          },
          {
            type: 'callToAction',
            key: 'remove',
            props: { label: 'remove', icon: 'TrashcanIcon', onPress: () => void remove(deviceToken) },
          },
        ],
        () => copy(deviceToken),
      ),
    );
  if (error && !data) cards.push(makeReadErrorCard(error, refetch));
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        {
          key: 'device',
          data: [
            ownCard,
            makeButton('permission', { label: 'Get permission', onPress: () => void askForPermission() }),
          ],
        },
        { key: 'tokens', title: 'Tokens in app-push-subscription API', data: cards },
      ])}
    />
  );
}
