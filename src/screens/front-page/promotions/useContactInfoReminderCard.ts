import { secondsInDay } from 'date-fns/constants';
import { useGetContactDetailsWithBelmoIdFromHeader } from '@/api-client';
import { isHiddenUntil } from '@/core/preferences/cardExpiry';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { secondsNow } from '@/platform/clock';
import { isAwaited } from '@/screens/shared/queryState';
import { dismissalKeys } from '../dismissals';
import type { ContactInfoReminderCard } from '../types';

const key = dismissalKeys.contactInfoReminder;
const halfYear = 180 * secondsInDay;

/** Reminds customers whose mail address or phone number is missing. */
export function useContactInfoReminderCard(action: () => void): ContactInfoReminderCard {
  const [{ [key]: expiry }, setExpiryTimes] = usePreference('cardExpiryTimes');
  const isDismissed = isHiddenUntil(expiry);
  const details = useGetContactDetailsWithBelmoIdFromHeader(undefined, { query: { enabled: !isDismissed } });
  const isIncomplete = details.data && !(details.data.emailAddress && details.data.phoneNumber);
  return {
    showCard: !isDismissed && !!isIncomplete,
    onDismiss: () => setExpiryTimes((times) => ({ ...times, [key]: secondsNow() + halfYear })),
    title: getString('update_contact_information'),
    description: getString('contact_info_reminder_body'),
    button: { label: getString('generic_update_now'), action },
    isLoading: !isDismissed && isAwaited(details),
  };
}
