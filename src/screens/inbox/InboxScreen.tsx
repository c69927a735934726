import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { hasReadFailed$, readStoredNotifications } from '@/access/push/useStoredNotifications';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { appStateService } from '@/platform/appState';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { mapPushMessageToStacks } from './mapPushMessageToStacks';
import { useNotificationPermissionCard } from './model/notificationPermissionCard';
import { useGetEmptyContent } from './useGetEmptyContent';
import { useOnboardingCards } from './useOnboardingCards';
import { type PushMessage, useStoredMessages } from './useStoredMessages';

/** Marks the messages on the screen as read when the user leaves it or the app, or the list changes. */
function useMarkShownAsRead(
  messages: readonly PushMessage[],
  markAsRead: (messages: readonly PushMessage[]) => void,
) {
  // The system may end the app while another one is in front.
  const appState = useSyncExternalStore(appStateService.subscribe, appStateService.current);
  const isInView = useIsFocused() && appState === 'active';
  const listed = messages.map(({ id }) => id).join();
  const marked = useRef(new Set<string>());
  const getUnread = useEffectEvent(() => messages.filter(({ read }) => !read));
  const mark = useEffectEvent((shown: readonly PushMessage[]) => {
    // The store updates a moment later; until then the list still has them as unread.
    const unmarked = shown.filter(({ id }) => !marked.current.has(id));
    for (const { id } of unmarked) marked.current.add(id);
    markAsRead(unmarked);
  });
  useEffect(() => {
    if (!isInView || !listed) return;
    const shown = getUnread();
    return () => mark(shown);
  }, [isInView, listed]);
}

const makeFailedCard = () =>
  makeReadErrorCard(getString('generic_error_could_not_load_data'), readStoredNotifications, {
    key: 'inboxError',
  });

export function InboxScreen({ navigation }: Pick<ScreenProps<'Inbox'>, 'navigation'>) {
  const { pushMessages, markMessagesAsRead } = useStoredMessages();
  useMarkShownAsRead(pushMessages, markMessagesAsRead);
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
      content={makeScreenContent([{ key: 'emtpy_inbox', data: [...emptyContent, ...cards] }])}
    />
  );
}
