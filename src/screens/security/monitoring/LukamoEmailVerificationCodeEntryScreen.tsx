import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { useGetAssets, verifyAssetOwnership } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import type { Refusal } from '@/screens/shared/changing/sendNow';
import { useSendAndMoveOn } from '@/screens/shared/changing/useSendAndMoveOn';
import { isMissing } from '@/screens/shared/reading/failureOf';
import { useReadErrorCard } from '@/screens/shared/reading/useReadErrorCard';
import { makeSentToText } from './makeSentToText';
import { updateAddressOptimistically } from './updateMonitoringOptimistically';

export function LukamoEmailVerificationCodeEntryScreen({
  params: { emailAddress },
  navigation,
}: ScreenProps<'LukamoEmailVerificationCodeEntryScreen'>) {
  // Puts the addresses into the cache, where `updateAddressOptimistically` looks whether another one is still unverified.
  useGetAssets();
  const openLink = useTrustedLinkOpener();
  const [typed, setTyped] = useState('');
  // A pasted code often has a blank at its end.
  const code = typed.trim();
  const [refusal, setRefusal] = useState<Refusal>();
  const makeErrorCard = useReadErrorCard();
  // Other failures, such as after too many tries, say nothing about the code.
  const isWrongCode = refusal && isMissing(refusal.error);

  const title = getString('lukamo_email_registered_title');
  /** Replaces all screens that led here. */
  const showSuccess = () => {
    const params: FeedbackScreenParams = {
      status: 'success',
      screenTitle: getString('generic_success'),
      title,
      description: `${getString('lukamo_email_address_added_confirmation')}\n\n${getString('lukamo_email_address_added_extra_info')}`,
      primaryButtonLabel: getString('generic_close'),
      nextScreen: 'LukamoManageEmailAddressesScreen',
    };
    navigation.dispatch((state) =>
      CommonActions.reset({
        ...state,
        index: 1,
        routes: [...state.routes.slice(0, 1), { name: 'FeedbackScreen', params }],
      }),
    );
  };
  const { isBusy, run } = useSendAndMoveOn(`monitoring of ${emailAddress}`, ['ru-ruriv'], {
    moveOn: showSuccess,
    describe: () => [title, emailAddress],
  });
  const verify = () => {
    setRefusal(undefined);
    run({
      send: () => verifyAssetOwnership({ token: code }),
      followUp: (queryClient) => updateAddressOptimistically(queryClient, emailAddress, { verified: true }),
      onFailure: setRefusal,
    });
  };

  const wrongCodeText = getString('LukamoEmailVerificationCodeEntryScreen:invalid_code_error_title');
  const refusalCard = isWrongCode
    ? makeFeedbackCard(
        wrongCodeText,
        getString('LukamoEmailVerificationCodeEntryScreen:invalid_code_error_message'),
        'critical',
      )
    : refusal && makeErrorCard(refusal.error, undefined, refusal);
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'about',
          data: [
            makeSentToText(emailAddress, openLink),
            makeText('info', getString('LukamoEmailVerificationCodeEntryScreen:info')),
          ],
        },
        {
          key: 'form',
          data: [
            {
              type: 'textField',
              key: 'code',
              props: {
                size: 'S',
                label: getString('LukamoEmailVerificationCodeEntryScreen:textField_label'),
                placeholder: getString('LukamoEmailVerificationCodeEntryScreen:textField_placeholder'),
                keyboardType: 'default',
                autoComplete: 'off',
                value: typed,
                onChangeText: setTyped,
                hint: isWrongCode ? { type: 'error', message: wrongCodeText } : undefined,
              },
            },
            isBusy && makeSpinner('verifying'),
            refusalCard,
          ],
        },
      ])}
      stickyFooter={makeGroup('verify_footer', [
        makeButton('verify', {
          label: getString('LukamoEmailVerificationCodeEntryScreen:verify_email'),
          disabled: !code || isBusy,
          onPress: verify,
        }),
      ])}
    />
  );
}
