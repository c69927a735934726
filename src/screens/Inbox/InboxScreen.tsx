import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { hasReadFailed$, readStoredNotifications } from '@/access/push/useStoredNotifications';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { mapPushMessageToStacks } from './mapPushMessageToStacks';
import { useNotificationPermissionCard } from './model/notificationPermissionCard';
import { useGetEmptyContent } from './useGetEmptyContent';
import { useOnboardingCards } from './useOnboardingCards';
import { type PushMessage, useStoredMessages } from './useStoredMessages';

/** Once the user leaves, whatever was unread while they looked has been read. */
function useReadOnLeaving(
  messages: readonly PushMessage[],
  markAsRead: (messages: readonly PushMessage[]) => void,
) {
  const isFocused = useIsFocused();
  const seen = useRef(new Map<string, PushMessage>());
  useEffect(() => {
    if (isFocused) for (const message of messages) if (!message.read) seen.current.set(message.id, message);
  }, [isFocused, messages]);

  const leave = useEffectEvent(() => {
    markAsRead([...seen.current.values()]);
    seen.current.clear();
  });
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused]);
}

const makeFailedCard = () =>
  makeReadErrorCard(getString('generic_error_could_not_load_data'), readStoredNotifications, {
    key: 'inboxError',
  });

export function InboxScreen({ navigation }: Pick<ScreenProps<'Inbox'>, 'navigation'>) {
  const { pushMessages, markMessagesAsRead } = useStoredMessages();
  useReadOnLeaving(pushMessages, markMessagesAsRead);
  const permissionCard = useNotificationPermissionCard();
  const onboardingCards = useOnboardingCards(
    () => navigation.navigate('RegisterUserScreen'),
    () => navigation.navigate('AvailableSubscriptionsScreen', { usePendingOrder: false }),
  );
  const hasFailed = useObservable(hasReadFailed$) && pushMessages.length === 0;
  const cards = [
    ...(permissionCard ? [permissionCard] : []),
    ...onboardingCards,
    ...(hasFailed ? [makeFailedCard()] : mapPushMessageToStacks(pushMessages)),
  ];
  const emptyContent = useGetEmptyContent(cards.length > 0);
  return (
    <Screen
      layout="default"
      content={makeScreenContent([{ type: 'blank', key: 'emtpy_inbox', data: [...emptyContent, ...cards] }])}
    />
  );
}
