import { useState } from 'react';
import {
  sendEmailVerificationCode,
  sendSmsVerificationCode,
  useGetContactDetailsWithBelmoIdFromHeader,
} from '@/api-client';
import type { ContactDetails } from '@/api-client/services/customers/types';
import { getErrorDescription } from '@/core/errors';
import { readEmail } from '@/core/format/email';
import { NORWAY_PREFIX, readPhoneNumber, removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import { usePreference } from '@/core/preferences/usePreference';
import { getString, type TextKey } from '@/core/texts/getString';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useSend } from '@/screens/shared/changing/useSend';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { AddContactInfoForm } from './AddContactInfoForm';

const kinds = {
  email: {
    description: 'contact_information_description_email',
    label: 'generic_email',
    invalid: 'settings_privacy_invalid_email',
    autoComplete: 'email',
    keyboardType: 'email-address',
    getCurrent: ({ emailAddress }: ContactDetails) => emailAddress,
    /** Returns the value to send; an empty text when the input isn't valid. */
    read: readEmail,
    sendCode: (emailAddress: string) => sendEmailVerificationCode({ emailAddress }),
  },
  sms: {
    description: 'contact_information_description_sms',
    label: 'generic_mobile_number',
    invalid: 'settings_privacy_invalid_phone',
    autoComplete: 'tel',
    keyboardType: 'phone-pad',
    getCurrent: ({ phoneNumber }: ContactDetails) => phoneNumber && removePrefixesIfNeeded(phoneNumber),
    read: (text: string) => {
      const digits = readPhoneNumber(text);
      return digits && NORWAY_PREFIX + digits;
    },
    sendCode: (phoneNumber: string) => sendSmsVerificationCode({ phoneNumber }),
  },
} as const;

const errorTexts: Record<number, TextKey> = {
  403003: 'generic_please_try_again_later',
  400004: 'settings_privacy_invalid_email',
  400002: 'settings_privacy_invalid_phone',
};

function formatError(error: unknown) {
  const known = errorTexts[Number(failureOf(error).errorCode)];
  return {
    title: getString('generic_error'),
    description: known ? getString(known) : getErrorDescription(error),
  };
}

/** Asks for a new address or number, and sends a code to it. */
export function AddContactInfoScreen({
  params: { context },
  navigation,
}: ScreenProps<'AddContactInfoScreen'>) {
  const kind = kinds[context];
  const { data: details, isPending } = useGetContactDetailsWithBelmoIdFromHeader();
  const current = details && kind.getCurrent(details);
  const [text, setText] = useState(current);
  const [isTyped, setIsTyped] = useState(false);
  const { isBusy, run } = useSend(`customer's ${context}`, []);
  const [apiError, setApiError] = useState<ReturnType<typeof formatError>>();
  const [sentTo, setSentTo] = useState<string>();
  const [, setPending] = usePreference('pendingContactInfo');
  const value = kind.read(text ?? '');

  useMoveOn(sentTo !== undefined, () =>
    navigation.replace('ValidateCustomerInfoScreen', { context, updatedItem: sentTo }),
  );
  const save = () => {
    setApiError(undefined);
    run({
      send: () => kind.sendCode(value),
      onSuccess: () => {
        setPending({ context, value });
        setSentTo(value);
      },
      onFailure: ({ error, reason, title, description }) =>
        setApiError(reason === 'refused' ? formatError(error) : { title, description }),
    });
  };
  return (
    <AddContactInfoForm
      description={getString(kind.description)}
      label={getString(kind.label)}
      value={text}
      isLoading={isPending || isBusy}
      autoComplete={kind.autoComplete}
      keyboardType={kind.keyboardType}
      hint={isTyped && !value ? { type: 'error', message: getString(kind.invalid) } : undefined}
      apiError={apiError}
      saveDisabled={isPending || isBusy || !value || value === kind.read(current ?? '')}
      saveLabel={getString('generic_save')}
      onChangeText={(typed) => {
        setText(typed);
        setIsTyped(true);
      }}
      onSave={save}
    />
  );
}
