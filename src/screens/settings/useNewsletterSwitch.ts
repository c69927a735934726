import { useTrackNotificationAction } from '@/access/analytics/events';
import {
  updateContactDetailsWithBelmoFromHeader,
  useGetContactDetailsWithBelmoIdFromHeader,
} from '@/api-client';
import { useDebouncedToggle } from '@/core/useDebouncedToggle';
import { useSend } from '@/screens/shared/changing/useSend';
import type { ContactChannel } from './makeContactCard';
import { updateContactDetailsOptimistically } from './updateContactDetailsOptimistically';

const fields = { sms: 'subscribingToSmsNewsLetter', email: 'subscribingToEmailNewsLetter' } as const;

/** The switch for newsletters by e-mail or SMS. */
export function useNewsletterSwitch(channel: ContactChannel) {
  const field = fields[channel];
  const { data: details } = useGetContactDetailsWithBelmoIdFromHeader();
  const track = useTrackNotificationAction('settings_profile');
  const { isBusy, run } = useSend(`newsletter by ${channel}`, ['customers']);
  const { value, toggle } = useDebouncedToggle({
    initialValue: details?.[field] ?? false,
    isSending: isBusy,
    onToggle: (isOn) => {
      track(channel, isOn ? 'turnOn' : 'turnOff');
      run({
        send: () => updateContactDetailsWithBelmoFromHeader({ [field]: isOn ? 'true' : 'false' }),
        followUp: (queryClient) => updateContactDetailsOptimistically(queryClient, { [field]: isOn }),
      });
    },
  });
  return { isOn: value, toggle, isDisabled: isBusy };
}
