import { useState } from 'react';
import { addAsset } from '@/api-client';
import { checkIfEmail } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import type { Refusal } from '@/screens/shared/sendNow';
import { useReadErrorCard } from '@/screens/shared/useReadErrorCard';
import { useSend } from '@/screens/shared/useSend';

export function LukamoAddMonitoredEmailScreen({
  navigation,
}: Pick<ScreenProps<'LukamoAddMonitoredEmailScreen'>, 'navigation'>) {
  const [email, setEmail] = useState('');
  const [outcome, setOutcome] = useState<Refusal | 'added'>();
  const makeErrorCard = useReadErrorCard();
  const { isBusy, run } = useSend('monitored addresses', ['ru-ruriv']);
  const isValid = checkIfEmail(email);

  const add = () => {
    setOutcome(undefined);
    run({
      send: () => addAsset({ type: 'Email', value: email }),
      onSuccess: () => {
        setOutcome('added');
        if (navigation.isFocused())
          navigation.navigate('LukamoEmailVerificationPathChoiceScreen', { emailAddress: email });
      },
      onFailure: setOutcome,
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
                value: email,
                onChangeText: setEmail,
                hint: isValid ? undefined : { type: 'info', message: getString('generic_email_input_hint') },
              },
            },
            isBusy && makeSpinner('adding'),
            outcome && outcome !== 'added' && makeErrorCard(outcome.error, undefined, outcome),
          ],
        },
      ])}
      stickyFooter={makeButton('add', {
        label: getString('generic_add_email'),
        disabled: !isValid || isBusy || outcome === 'added',
        onPress: add,
      })}
    />
  );
}
