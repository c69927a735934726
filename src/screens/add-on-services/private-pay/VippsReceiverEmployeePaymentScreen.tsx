import { useEffect, useEffectEvent } from 'react';
import { trackVippsOrder } from '@/access/analytics/events';
import { useGetAgreement } from '@/api-client';
import type { EmployeePaymentAgreement } from '@/api-client/services/employee-payment/types';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { RouteParams, ScreenProps } from '@/framework/navigation/types';
import { agreementPayments, describeAgreement } from '@/screens/invoices/model/payments/agreementPayments';
import { namePurchase } from '@/screens/invoices/model/payments/paymentKinds';
import { makeResultQuery, useResultPage } from '@/screens/invoices/model/payments/useResultPage';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import type { Reading } from '@/screens/shared/queryState';
import { describeErrorCode, makeOutcome } from './makeOutcome';

function makeResult(
  agreement: Reading<EmployeePaymentAgreement>,
  error: RouteParams<'VippsReceiverEmployeePaymentScreen'>['error'],
): ScreenSection[] {
  if (error)
    return makeOutcome({
      status: 'critical',
      title: getString('generic_something_went_wrong'),
      subtitle: error.description ?? getString('generic_error_message'),
      disclaimer: describeErrorCode(error.errorCode),
    });
  if (!agreement.data && agreement.error)
    return [{ data: [makeReadErrorCard(agreement.error, agreement.refetch)] }];
  const feedback = agreement.data && describeAgreement(agreement.data).feedback;
  if (!feedback) return [{ data: makeLoadingSection('loading') }];
  const { status, title = '', description = '' } = feedback;
  return makeOutcome({ status, title, subtitle: description });
}

/** The result of an employee's private payment for an add-on. */
export function VippsReceiverEmployeePaymentScreen({
  params,
  navigation,
}: ScreenProps<'VippsReceiverEmployeePaymentScreen'>) {
  const { msisdn, productOfferId, price, error } = params;
  const isCorporate = params.isCorporate ?? params.corporate;
  const analyticsService = useAnalyticsService();
  const paymentId = namePurchase(msisdn, productOfferId);
  // Has a query key of its own, since other screens may have cached an earlier agreement.
  const agreement = useGetAgreement(
    { msisdn, productOfferId },
    { query: { ...makeResultQuery(paymentId, describeAgreement), enabled: !error } },
  );
  const status = agreement.data && describeAgreement(agreement.data);
  useResultPage(agreementPayments, paymentId, status);

  const report = useEffectEvent(() => {
    if (!agreement.data) return;
    trackVippsOrder({
      analyticsService,
      category: 'Addon',
      name: agreement.data.productOfferName,
      price: price === undefined ? undefined : Number(price),
      orderId: agreement.data.vippsAgreementId,
      isCorporate,
    });
  });
  const isPaid = !error && status?.state === 'done';
  useEffect(() => {
    if (isPaid) report();
  }, [isPaid]);

  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent(makeResult(agreement, error))}
      stickyFooter={makeButton('primaryButton', {
        label: getString('generic_close'),
        onPress: () => navigation.popToTop(),
      })}
    />
  );
}
