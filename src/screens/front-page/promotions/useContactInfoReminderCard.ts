import { secondsInDay } from 'date-fns/constants';
import { useGetContactDetailsWithBelmoIdFromHeader } from '@/api-client';
import { useDismissCard } from '@/core/preferences/useDismissCard';
import { getString } from '@/core/texts/getString';
import { isAwaited } from '@/screens/shared/reading/queryState';
import { dismissalKeys } from '../dismissals';
import type { ContactInfoReminderCard } from '../types';

const halfYear = 180 * secondsInDay;

/** Reminds customers whose mail address or phone number is missing. */
export function useContactInfoReminderCard(action: () => void): ContactInfoReminderCard {
  const { isCardDismissed, dismissCard } = useDismissCard(dismissalKeys.contactInfoReminder);
  const details = useGetContactDetailsWithBelmoIdFromHeader(undefined, {
    query: { enabled: !isCardDismissed },
  });
  const isIncomplete = details.data && !(details.data.emailAddress && details.data.phoneNumber);
  return {
    showCard: !isCardDismissed && !!isIncomplete,
    onDismiss: () => dismissCard(halfYear),
    title: getString('update_contact_information'),
    description: getString('contact_info_reminder_body'),
    button: { label: getString('generic_update_now'), action },
    isLoading: !isCardDismissed && isAwaited(details),
  };
}
