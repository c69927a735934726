import { useState } from 'react';
import { setVoiceMailForwardingEmailAddress, useGetVoiceMailForwardingEmailAddress } from '@/api-client';
import { checkIfEmail, getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { makeMissingContent } from '@/screens/shared/makeMissingContent';
import { useSend } from '@/screens/shared/useSend';

const exampleAddress = 'ola.nordmann@veltrum.example';

export function ChangeVoiceMailEmailForwardingAddressScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'ChangeVoiceMailEmailForwardingAddressScreen'>) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const { data, error, refetch } = useGetVoiceMailForwardingEmailAddress(endUserId);
  const { isBusy, run } = useSend(`voicemail address of ${msisdn}`, []);
  const [isSaved, setIsSaved] = useState(false);
  const held = data?.forwardingEmailAddress;
  const [typed, setTyped] = useState<string>();
  const address = typed ?? held;
  const isValid = checkIfEmail(address ?? '');

  useMoveOn(isSaved, () =>
    navigation.replace('FeedbackScreen', {
      title: getString('ChangeVoiceMailEmailForwardingAddressScreen:success_title'),
      description: getString('ChangeVoiceMailEmailForwardingAddressScreen:success_description'),
      primaryButtonLabel: getString('generic_close'),
      nextScreen: 'popThis',
      status: 'success',
    }),
  );
  const save = () => {
    if (address === undefined) return;
    run({
      send: () => setVoiceMailForwardingEmailAddress(endUserId, { forwardingEmailAddress: address }),
      onSuccess: () => {
        void refetch();
        setIsSaved(true);
      },
    });
  };
  // An address that can't be read must not look like a missing one.
  if (!data) {
    const missing = makeMissingContent({ error, refetch });
    return <Screen layout="default" content={makeScreenContent([{ data: missing }])} />;
  }
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          data: [
            {
              type: 'textField',
              key: 'inputEmailAddress',
              props: {
                size: 'M',
                label: getString(
                  held
                    ? 'ChangeVoiceMailEmailForwardingAddressScreen:input_label_change'
                    : 'ChangeVoiceMailEmailForwardingAddressScreen:input_label_add',
                ),
                value: address ?? '',
                placeholder: address === undefined ? exampleAddress : undefined,
                keyboardType: 'email-address',
                autoComplete: 'email',
                disabled: isBusy,
                hint: isValid ? undefined : { type: 'info', message: getString('generic_email_input_hint') },
                onChangeText: setTyped,
              },
            },
          ],
        },
      ])}
      stickyFooter={makeButton('save_email_button', {
        label: getString(held ? 'generic_save' : 'generic_add_email'),
        disabled: isBusy || !isValid,
        onPress: save,
      })}
    />
  );
}
