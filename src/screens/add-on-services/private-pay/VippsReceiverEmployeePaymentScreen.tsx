import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { namePurchase } from '@/screens/payments/model/paymentKinds';
import { usePaymentResult } from '@/screens/payments/model/usePaymentResult';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { describeErrorCode, makeOutcome } from './makeOutcome';

/** The result of an employee's private payment for an add-on. */
export function VippsReceiverEmployeePaymentScreen({
  params,
  navigation,
}: ScreenProps<'VippsReceiverEmployeePaymentScreen'>) {
  const { msisdn, productOfferId: productId, price, isCorporate, corporate, error } = params;
  const purchase = { kind: 'agreement', msisdn, productId } as const;
  const result = usePaymentResult(
    {
      ...purchase,
      id: namePurchase(purchase),
      amount: Number(price) || 0,
      isCorporate: isCorporate ?? corporate,
    },
    !error,
  );

  const makeResult = (): ScreenSection[] => {
    if (error)
      return makeOutcome({
        status: 'critical',
        title: getString('generic_something_went_wrong'),
        subtitle: error.description ?? getString('generic_error_message'),
        disclaimer: describeErrorCode(error.errorCode),
      });
    if (!result.status && result.error) return [{ data: [makeReadErrorCard(result.error, result.refetch)] }];
    if (!result.status?.feedback) return [{ data: makeLoadingSection('loading') }];
    const { status, title = '', description = '' } = result.status.feedback;
    return makeOutcome({ status, title, subtitle: description });
  };

  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent(makeResult())}
      stickyFooter={makeButton('primaryButton', {
        label: getString('generic_close'),
        onPress: () => navigation.popToTop(),
      })}
    />
  );
}
