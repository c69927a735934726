import type { NotificationPermissionsCard } from '../types';

/** Whether to ask for the permission to send notifications. */
export const useNotificationPermissionsCard = (): NotificationPermissionsCard => ({
  id: '',
  shouldHide: true,
  closeButtonTapped: () => {},
});
