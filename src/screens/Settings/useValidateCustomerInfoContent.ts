import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import {
  useSendEmailVerificationCode,
  useSendSmsVerificationCode,
  useValidateEmailCodeAndUpdateEmailAddress,
  useValidateSmsCodeAndUpdatePhoneNumber,
} from '@/api-client';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem, ScreenContent } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { failureOf } from '@/screens/shared/failureOf';
import { failWhileOffline } from '@/screens/shared/failWhileOffline';
import { contactDetailsKey } from './contactDetails';

const codeLength = 6;
/** The screen shows them large, and anybody can send a link that brings one: it must not be able to say anything. */
const emailAddress = /^[!-?A-~¡-ɏ]+@[!-?A-~¡-ɏ]+$/;
const phoneNumber = /^\+?\d{8,15}$/;

type Result =
  | { status: 'ok'; content: ScreenContent }
  | { status: 'error'; errorContent: { title: string; description: string } };

const makeFailureCard = (title: TextKey, error: unknown): OptionalItem =>
  error
    ? makeFeedbackCard(
        getString(title),
        failureOf(error).description || getString('generic_error_message'),
        'critical',
      )
    : undefined;

/** The code that proves an address or number, with what sends it and asks for another. */
export function useValidateCustomerInfoContent(
  initialCode: string,
  context: string,
  item: string | undefined,
  onVerified: () => void,
): Result {
  const [code, setCode] = useState(initialCode);
  const [givenCode, setGivenCode] = useState(initialCode);
  // A link may bring the code to the screen that already waits for it.
  if (givenCode !== initialCode) {
    setGivenCode(initialCode);
    setCode(initialCode);
  }
  const snackService = useSnackService();
  const queryClient = useQueryClient();

  // Given to the write itself, these also run for a user who has left meanwhile.
  const finish = async () => {
    await queryClient.invalidateQueries({ queryKey: contactDetailsKey });
    onVerified();
  };
  const verifyEmail = useValidateEmailCodeAndUpdateEmailAddress({
    mutation: { ...failWhileOffline, onSuccess: finish },
  });
  const verifySms = useValidateSmsCodeAndUpdatePhoneNumber({
    mutation: {
      ...failWhileOffline,
      onSuccess: () => {
        snackService.showSnack(getString('generic_success'));
        return finish();
      },
    },
  });
  const onResent = () => {
    snackService.showSnack(getString('ValidateCustomerInfoScreen:verification_code_resent'));
    setCode('');
  };
  const sendEmail = useSendEmailVerificationCode({ mutation: { ...failWhileOffline, onSuccess: onResent } });
  const sendSms = useSendSmsVerificationCode({ mutation: { ...failWhileOffline, onSuccess: onResent } });

  const isEmail = context === 'email';
  if (context === 'unknown' || !item || !(isEmail ? emailAddress : phoneNumber).test(item)) {
    const description = getString('ValidateCustomerInfoScreen:unknown_customer_validation_info');
    return { status: 'error', errorContent: { title: getString('generic_error'), description } };
  }
  const isVerifying = verifyEmail.isPending || verifySms.isPending;
  const isResending = sendEmail.isPending || sendSms.isPending;
  const verify = () =>
    isEmail
      ? verifyEmail.mutate({ data: { emailAddress: item, code } })
      : verifySms.mutate({ data: { phoneNumber: item, code } });
  const resend = () =>
    isEmail
      ? sendEmail.mutate({ data: { emailAddress: item } })
      : sendSms.mutate({ data: { phoneNumber: item } });

  const content = makeScreenContent([
    {
      type: 'title',
      title: getString('ValidateCustomerInfoScreen:title'),
      data: [
        {
          type: 'descriptionText',
          key: 'validationSentMessage',
          props: {
            description: getString(`ValidateCustomerInfoScreen:validate_${isEmail ? 'email' : 'sms'}_info`),
          },
        },
        {
          type: 'titleText',
          key: 'validationSentHeader',
          props: { title: context === 'sms' ? formatMsisdn(item) : item },
        },
      ],
    },
    {
      type: 'title',
      title: getString('ValidateCustomerInfoScreen:code_input_title'),
      data: [
        {
          type: 'textField',
          key: 'codeInputField',
          props: {
            'aria-label': getString('ValidateCustomerInfoScreen:code_input_title'),
            size: 'S',
            value: code,
            keyboardType: 'numeric',
            autoComplete: 'one-time-code',
            onChangeText: (text) => setCode(text.replace(/[^0-9]/g, '').slice(0, codeLength)),
          },
        },
        makeFailureCard(
          'ValidateCustomerInfoScreen:validation_error_title',
          verifySms.error ?? verifyEmail.error,
        ),
        {
          type: 'button',
          key: 'submitVerificationCode',
          props: {
            type: 'primary',
            label: getString('generic_verify'),
            disabled: code.length !== codeLength || isVerifying,
            onPress: verify,
          },
        },
        {
          type: 'button',
          key: 'resendCode',
          props: {
            type: 'tertiary',
            label: getString('ValidateCustomerInfoScreen:send_new_code'),
            disabled: isResending,
            onPress: resend,
          },
        },
        makeFailureCard('ValidateCustomerInfoScreen:resend_error_title', sendEmail.error ?? sendSms.error),
      ],
    },
  ]);
  return { status: 'ok', content };
}
