import type { ContactInfoReminderCard } from '../types';

/** Whether the customer's mail address or phone number is missing. */
export const useContactInfoReminderCard = (action: () => void): ContactInfoReminderCard => ({
  showCard: false,
  onDismiss: () => {},
  title: '',
  description: '',
  button: { label: '', action },
  isLoading: false,
});
