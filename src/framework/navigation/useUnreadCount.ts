import { useStoredNotifications } from '@/access/push/useStoredNotifications';

/** How many messages in the inbox are unread. */
export const useUnreadCount = (): number => useStoredNotifications()[1];
