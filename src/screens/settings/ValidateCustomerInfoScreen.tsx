import { useState } from 'react';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import { FeedbackLayout } from '@/framework/layouts/FeedbackLayout';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useValidateCustomerInfoContent } from './useValidateCustomerInfoContent';

export function ValidateCustomerInfoScreen({
  params,
  navigation,
}: ScreenProps<'ValidateCustomerInfoScreen'>) {
  const [isVerified, setIsVerified] = useState(false);
  const [pending, setPending] = usePreference('pendingContactInfo');
  const result = useValidateCustomerInfoContent(
    params.prefilledCode ?? '',
    params.context ?? pending?.context ?? 'unknown',
    params.updatedItem ?? pending?.value,
    () => {
      setPending(undefined);
      setIsVerified(true);
    },
  );
  useMoveOn(isVerified, () => navigation.popTo('ContactInfoSettingsScreen'));
  if (result.status === 'ok') return <Screen layout="default" content={result.content} />;
  // While this screen closes, the item that was pending is gone.
  if (isVerified) return null;
  const { title, description } = result.errorContent;
  return (
    <FeedbackLayout
      status="critical"
      title={title}
      body={description}
      primaryFooterButton={{
        label: getString('generic_back'),
        onPress: () => {
          if (navigation.canGoBack()) navigation.goBack();
        },
      }}
    />
  );
}
