import { useState } from 'react';
import { setVoiceMailPinCode } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import type { Refusal } from '@/screens/shared/changing/sendNow';
import { takeDigits } from '@/screens/shared/takeDigits';
import { useSaveAndConfirm } from './useSaveAndConfirm';

const codeLength = 4;

export function ChangeVoiceMailPinCodeScreen({
  params: { msisdn },
}: Pick<ScreenProps<'ChangeVoiceMailPinCodeScreen'>, 'params'>) {
  const { isBusy, run } = useSaveAndConfirm('ChangeVoiceMailPinCodeScreen', `voicemail PIN of ${msisdn}`);
  const [pinCode, setPinCode] = useState('');
  const [problem, setProblem] = useState<Refusal>();

  const save = () => {
    setProblem(undefined);
    run({
      send: () => setVoiceMailPinCode(getPrefixForMsisdn(msisdn), { pinCode }),
      onFailure: setProblem,
    });
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          data: [
            {
              type: 'textField',
              key: 'inputPINCode',
              props: {
                size: 'M',
                label: getString('ChangeVoiceMailPinCodeScreen:input_label'),
                value: pinCode,
                length: codeLength,
                isSecure: true,
                keyboardType: 'numeric',
                autoComplete: 'off',
                disabled: isBusy,
                onChangeText: (text) => setPinCode(takeDigits(text, codeLength)),
              },
            },
            problem &&
              makeFeedbackCard(problem.title, problem.description, 'critical', {
                key: 'change_pin_error',
              }),
          ],
        },
      ])}
      stickyFooter={makeButton('setNewPinCode', {
        label: getString('generic_save'),
        disabled: isBusy || pinCode.length !== codeLength,
        onPress: save,
      })}
    />
  );
}
