import { useState } from 'react';
import { getErrorDescription } from '@/core/errors';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { FeedbackLayout } from '@/framework/layouts/FeedbackLayout';
import type { ScreenProps } from '@/framework/navigation/types';
import { namePurchase } from '@/screens/payments/model/paymentKinds';
import { useOpenResult } from '@/screens/payments/model/useOpenResult';
import { useReturnToApp } from '@/screens/shared/useReturnToApp';
import { useNumberPicker } from '../../useNumberPicker';
import { checkAmount } from './checkAmount';
import { makeTopUpContent } from './makeTopUpContent';
import { usePageData } from './usePageData';

/** Chooses how much money to add to the balance of a prepaid number. */
export function PrepaidTopUpScreen({ params: { msisdn }, navigation }: ScreenProps<'PrepaidTopUpScreen'>) {
  useNumberPicker('PrepaidTopUpScreen', msisdn);
  const { isPending, error, refetch, ...limits } = usePageData(msisdn);
  useOpenResult(namePurchase({ kind: 'top-up', msisdn }));
  // After a payment the balance may be another.
  useReturnToApp(() => void refetch());
  const [selected, onSelect] = useState(0);
  const [customText, onType] = useState<string>();
  const amount = checkAmount(limits.defaultAddvalues[selected] ?? customText ?? '', limits);

  if (error)
    return (
      <FeedbackLayout
        status="critical"
        title={getString('generic_error')}
        body={getErrorDescription(error)}
        primaryFooterButton={{ label: getString('generic_try_again'), onPress: () => void refetch() }}
        tertiaryFooterButton={{ label: getString('generic_back'), onPress: () => navigation.goBack() }}
      />
    );
  if (!msisdn || isPending)
    return (
      <Screen
        layout="default"
        content={makeScreenContent([{ data: makeLoadingSection('loading', 'large') }])}
      />
    );
  return (
    <Screen
      layout="default"
      content={makeTopUpContent({ ...limits, selected, onSelect, customText, onType, amount })}
      stickyFooter={
        amount === undefined
          ? undefined
          : makeButton('continue', {
              label: getString('generic_continue'),
              onPress: () =>
                navigation.navigate('PrepaidTopUpConfirmScreen', { msisdn, paymentAmount: amount }),
            })
      }
    />
  );
}
