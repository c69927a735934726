import { useState } from 'react';
import { addAsset } from '@/api-client';
import { readEmail } from '@/core/format/email';
import { getString } from '@/core/texts/getString';
import { makeButton, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import type { Refusal } from '@/screens/shared/changing/sendNow';
import { useSendAndMoveOn } from '@/screens/shared/changing/useSendAndMoveOn';
import { useReadErrorCard } from '@/screens/shared/reading/useReadErrorCard';
import { updateAddressOptimistically } from './updateMonitoringOptimistically';

export function LukamoAddMonitoredEmailScreen({
  navigation,
}: Pick<ScreenProps<'LukamoAddMonitoredEmailScreen'>, 'navigation'>) {
  const [typed, setTyped] = useState('');
  const [added, setAdded] = useState<string>();
  const [refusal, setRefusal] = useState<Refusal>();
  const makeErrorCard = useReadErrorCard();
  const { isBusy, run } = useSendAndMoveOn<string>('monitored addresses', ['ru-ruriv'], {
    moveOn: (emailAddress) => {
      setAdded(emailAddress);
      navigation.navigate('LukamoEmailVerificationPathChoiceScreen', { emailAddress });
    },
    describe: (email) => [
      getString('lukamo_verify_email__format', { email }),
      getString('lukamo_verify_email_notification_tagline'),
    ],
  });
  const address = readEmail(typed);

  const add = () => {
    setRefusal(undefined);
    run({
      send: async () => {
        await addAsset({ type: 'Email', value: address });
        return address;
      },
      followUp: (queryClient) => updateAddressOptimistically(queryClient, address, { verified: false }),
      onFailure: setRefusal,
    });
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        { key: 'about', data: [makeText('description', getString('lukamo_add_email_description'))] },
        {
          key: 'form',
          data: [
            {
              type: 'textField',
              key: 'email',
              props: {
                size: 'S',
                label: getString('nuvelId_add_email'),
                placeholder: 'navn@post.example',
                keyboardType: 'email-address',
                autoComplete: 'email',
                value: typed,
                onChangeText: (text) => {
                  setTyped(text);
                  setRefusal(undefined);
                },
                hint: address ? undefined : { type: 'info', message: getString('generic_email_input_hint') },
              },
            },
            isBusy && makeSpinner('adding'),
            refusal && makeErrorCard(refusal.error, undefined, refusal),
          ],
        },
      ])}
      stickyFooter={makeButton('add', {
        label: getString('generic_add_email'),
        disabled: !address || isBusy || address === added,
        onPress: add,
      })}
    />
  );
}
