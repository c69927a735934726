/** How many messages in the inbox are unread. */
export const useUnreadCount = (): number => 0;
