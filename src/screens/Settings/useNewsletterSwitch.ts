import { useQueryClient } from '@tanstack/react-query';
import { useTrackNotificationAction } from '@/access/analytics/events';
import {
  useGetContactDetailsWithBelmoIdFromHeader,
  useUpdateContactDetailsWithBelmoFromHeader,
} from '@/api-client';
import { useDebouncedToggle } from '@/core/useDebouncedToggle';
import { type ContactChannel, contactDetailsKey } from './contactDetails';

const fields = { sms: 'subscribingToSmsNewsLetter', email: 'subscribingToEmailNewsLetter' } as const;

/** Whether the customer gets newsletters that way, and what turns them on and off. */
export function useNewsletterSwitch(channel: ContactChannel) {
  const field = fields[channel];
  const queryClient = useQueryClient();
  const { data: details } = useGetContactDetailsWithBelmoIdFromHeader();
  const track = useTrackNotificationAction('settings_profile');
  const keep = (isOn: boolean) =>
    queryClient.setQueryData(contactDetailsKey, (current) => current && { ...current, [field]: isOn });
  const { mutate: update } = useUpdateContactDetailsWithBelmoFromHeader({
    mutation: {
      // The details may be as unreachable as the change was.
      onError: (_, { data }) => keep(data[field] !== 'true'),
      onSettled: () => queryClient.invalidateQueries({ queryKey: contactDetailsKey }),
    },
  });
  const { value, toggle } = useDebouncedToggle({
    initialValue: details?.[field] ?? false,
    onToggle: (isOn) => {
      keep(isOn);
      track(channel, isOn ? 'turnOn' : 'turnOff');
      update({ data: { [field]: isOn ? 'true' : 'false' } });
    },
  });
  return { isOn: value, toggle };
}
