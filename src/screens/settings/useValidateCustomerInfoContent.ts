import { useState } from 'react';
import {
  sendEmailVerificationCode,
  sendSmsVerificationCode,
  validateEmailCodeAndUpdateEmailAddress,
  validateSmsCodeAndUpdatePhoneNumber,
} from '@/api-client';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem, ScreenContent } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { Refusal } from '@/screens/shared/changing/sendNow';
import { useSend } from '@/screens/shared/changing/useSend';
import { updateContactDetailsOptimistically } from './updateContactDetailsOptimistically';

const codeLength = 6;
/**
 * Anybody can send a link with an address or number, which the screen shows in large type. The patterns allow no
 * spaces, so that it can't be a message to the user.
 */
const emailAddress = /^[!-?A-~¡-ɏ]+@[!-?A-~¡-ɏ]+$/;
const phoneNumber = /^\+?\d{8,15}$/;

type Result =
  | { status: 'ok'; content: ScreenContent }
  | { status: 'error'; errorContent: { title: string; description: string } };

const verificationFailed = 'ValidateCustomerInfoScreen:validation_error_title';
const resendFailed = 'ValidateCustomerInfoScreen:resend_error_title';

/** The form for the code that confirms an address or number. */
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
  const [problem, setProblem] = useState<{ title: TextKey; refusal: Refusal }>();
  const verification = useSend(`verification of ${item}`, ['customers']);
  const newCode = useSend(`code to ${item}`, []);

  const isEmail = context === 'email';
  if (context === 'unknown' || !item || !(isEmail ? emailAddress : phoneNumber).test(item)) {
    const description = getString('ValidateCustomerInfoScreen:unknown_customer_validation_info');
    return { status: 'error', errorContent: { title: getString('generic_error'), description } };
  }
  const verify = () => {
    setProblem(undefined);
    verification.run({
      send: () =>
        isEmail
          ? validateEmailCodeAndUpdateEmailAddress({ emailAddress: item, code })
          : validateSmsCodeAndUpdatePhoneNumber({ phoneNumber: item, code }),
      followUp: (queryClient) =>
        updateContactDetailsOptimistically(queryClient, { [isEmail ? 'emailAddress' : 'phoneNumber']: item }),
      // Also for a user who has left meanwhile.
      onSuccess: () => {
        if (!isEmail) snackService.showSnack(getString('generic_success'));
        onVerified();
      },
      onFailure: (refusal) => setProblem({ title: verificationFailed, refusal }),
    });
  };
  const resend = () => {
    setProblem(undefined);
    newCode.run({
      send: () =>
        isEmail
          ? sendEmailVerificationCode({ emailAddress: item })
          : sendSmsVerificationCode({ phoneNumber: item }),
      onSuccess: () => {
        snackService.showSnack(getString('ValidateCustomerInfoScreen:verification_code_resent'));
        // Clears the old code, unless the customer has already typed the new one.
        setCode((typed) => (typed === code ? '' : typed));
      },
      onFailure: (refusal) => setProblem({ title: resendFailed, refusal }),
    });
  };
  const makeProblemCard = (title: TextKey): OptionalItem => {
    if (problem?.title !== title) return undefined;
    const { reason, title: ownTitle, description } = problem.refusal;
    return makeFeedbackCard(reason === 'refused' ? getString(title) : ownTitle, description, 'critical');
  };

  const content = makeScreenContent([
    {
      title: getString('ValidateCustomerInfoScreen:title'),
      data: [
        makeText(
          'validationSentMessage',
          getString(`ValidateCustomerInfoScreen:validate_${isEmail ? 'email' : 'sms'}_info`),
        ),
        {
          type: 'titleText',
          key: 'validationSentHeader',
          props: { title: context === 'sms' ? formatMsisdn(item) : item },
        },
      ],
    },
    {
      title: getString('ValidateCustomerInfoScreen:code_input_title'),
      data: [
        {
          type: 'textField',
          key: 'codeInputField',
          props: {
            'aria-label': getString('ValidateCustomerInfoScreen:code_input_title'),
            size: 'S',
            value: code,
            length: codeLength,
            keyboardType: 'numeric',
            autoComplete: 'one-time-code',
            onChangeText: (text) => setCode(text.replace(/[^0-9]/g, '').slice(0, codeLength)),
          },
        },
        makeProblemCard(verificationFailed),
        makeButton('submitVerificationCode', {
          label: getString('generic_verify'),
          disabled: code.length !== codeLength || verification.isBusy,
          onPress: verify,
        }),
        makeButton('resendCode', {
          type: 'tertiary',
          label: getString('ValidateCustomerInfoScreen:send_new_code'),
          disabled: newCode.isBusy,
          onPress: resend,
        }),
        makeProblemCard(resendFailed),
      ],
    },
  ]);
  return { status: 'ok', content };
}
