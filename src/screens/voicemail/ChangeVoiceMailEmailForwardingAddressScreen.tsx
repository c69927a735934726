import { useState } from 'react';
import {
  getGetVoiceMailForwardingEmailAddressQueryKey,
  setVoiceMailForwardingEmailAddress,
  useGetVoiceMailForwardingEmailAddress,
} from '@/api-client';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { readEmail } from '@/core/format/email';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { useSaveAndConfirm } from './useSaveAndConfirm';

const exampleAddress = 'ola.nordmann@veltrum.example';

export function ChangeVoiceMailEmailForwardingAddressScreen({
  params: { msisdn },
}: Pick<ScreenProps<'ChangeVoiceMailEmailForwardingAddressScreen'>, 'params'>) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const address = useGetVoiceMailForwardingEmailAddress(endUserId);
  const { isBusy, run } = useSaveAndConfirm(
    'ChangeVoiceMailEmailForwardingAddressScreen',
    `voicemail address of ${msisdn}`,
  );
  const held = address.data?.forwardingEmailAddress;
  const [typed, setTyped] = useState<string>();
  const text = typed ?? held;
  const forwardingEmailAddress = readEmail(text ?? '');

  const save = () =>
    run({
      send: () => setVoiceMailForwardingEmailAddress(endUserId, { forwardingEmailAddress }),
      followUp: (queryClient) =>
        updateOptimistically(queryClient, getGetVoiceMailForwardingEmailAddressQueryKey(endUserId), () => ({
          forwardingEmailAddress,
        })),
    });
  // An address that can't be read must not look like a missing one.
  if (!address.data)
    return <Screen layout="default" content={makeScreenContent([{ data: makeMissingContent(address) }])} />;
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
                value: text ?? '',
                placeholder: text === undefined ? exampleAddress : undefined,
                keyboardType: 'email-address',
                autoComplete: 'email',
                disabled: isBusy,
                hint: forwardingEmailAddress
                  ? undefined
                  : { type: 'info', message: getString('generic_email_input_hint') },
                onChangeText: setTyped,
              },
            },
          ],
        },
      ])}
      stickyFooter={makeButton('save_email_button', {
        label: getString(held ? 'generic_save' : 'generic_add_email'),
        disabled: isBusy || !forwardingEmailAddress,
        onPress: save,
      })}
    />
  );
}
