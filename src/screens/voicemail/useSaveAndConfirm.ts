import { getString } from '@/core/texts/getString';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import type { ChangedThing } from '@/screens/shared/changing/ChangedThing';
import { useSendAndMoveOn } from '@/screens/shared/changing/useSendAndMoveOn';

type Form = 'ChangeVoiceMailEmailForwardingAddressScreen' | 'ChangeVoiceMailPinCodeScreen';

/** Saves what was typed into a form of the voicemail, whose place is then taken by a screen that says so. */
export function useSaveAndConfirm(form: Form, changed: ChangedThing) {
  const navigation = useAppNavigation();
  const title = getString(`${form}:success_title`);
  return useSendAndMoveOn(changed, ['voice-mail-configuration'], {
    moveOn: () =>
      navigation.replace('FeedbackScreen', {
        title,
        description: getString(`${form}:success_description`),
        primaryButtonLabel: getString('generic_close'),
        nextScreen: 'popThis',
        status: 'success',
      }),
    describe: () => [title],
  });
}
