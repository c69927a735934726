import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { trackVippsOrder } from '@/access/analytics/events';
import { getAgreement, useGetAgreement } from '@/api-client';
import type { EmployeePaymentAgreement } from '@/api-client/services/employee-payment/types';
import { atLoginEnd } from '@/core/atLoginEnd';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { RouteParams, ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import type { Reading } from '@/screens/shared/queryState';
import { renewReads } from '@/screens/shared/renewReads';
import { useRenewAfterLeaving } from '@/screens/shared/useRenewAfterLeaving';
import { addOnServices } from '../model/addOnServices';
import { describeErrorCode, makeOutcome } from './makeOutcome';
import { useCloseWhenShownElsewhere, useRegisterShownResult } from './useShownResult';

const interval = 2000;
const isDecided = (agreement?: EmployeePaymentAgreement) => !!agreement && agreement.status !== 'PENDING';

/** Agreements already reported to analytics: this screen can open several times for one payment. */
const reportedIds = new Set<string>();
atLoginEnd(() => reportedIds.clear());

function makeResult(
  agreement: Reading<EmployeePaymentAgreement>,
  error: RouteParams<'VippsReceiverEmployeePaymentScreen'>['error'],
): ScreenSection[] {
  const fail = (subtitle: string, disclaimer?: string) =>
    makeOutcome({
      status: 'critical',
      title: getString('generic_something_went_wrong'),
      subtitle,
      disclaimer,
    });
  if (error)
    return fail(error.description ?? getString('generic_error_message'), describeErrorCode(error.errorCode));

  const { status, productOfferName: productName } = agreement.data ?? {};
  if (!status && agreement.error) return [{ data: [makeReadErrorCard(agreement.error, agreement.refetch)] }];
  if (!status || status === 'PENDING') {
    return [{ data: makeLoadingSection('loading') }];
  }
  if (status !== 'ACTIVE')
    return fail(getString('VippsReceiverEmployeePaymentScreen:error_description__format', { productName }));
  return makeOutcome({
    status: 'success',
    title: getString('generic_payment_complete'),
    subtitle: getString('VippsReceiverEmployeePaymentScreen:success_description__format', { productName }),
  });
}

/** The result of an employee's private payment for an add-on. */
export function VippsReceiverEmployeePaymentScreen({
  params,
  navigation,
}: ScreenProps<'VippsReceiverEmployeePaymentScreen'>) {
  const { msisdn, productOfferId, price, error } = params;
  const isCorporate = params.isCorporate ?? params.corporate;
  const analyticsService = useAnalyticsService();
  const queryClient = useQueryClient();
  // Has a query key of its own, since other screens may have cached an earlier agreement.
  const agreement = useGetAgreement(
    { msisdn, productOfferId },
    {
      query: {
        queryKey: ['employee-payment-result', msisdn, productOfferId],
        enabled: !error,
        gcTime: 0,
        refetchInterval: ({ state }) => (isDecided(state.data) ? false : interval),
      },
    },
  );
  useRegisterShownResult(params);
  useCloseWhenShownElsewhere(params, () => true);
  useRenewAfterLeaving(addOnServices, !!error || isDecided(agreement.data), () =>
    getAgreement({ msisdn, productOfferId }).then(isDecided),
  );

  const report = useEffectEvent(() => {
    renewReads(queryClient, addOnServices);
    if (!agreement.data || reportedIds.has(agreement.data.vippsAgreementId)) return;
    const { productOfferName, vippsAgreementId } = agreement.data;
    reportedIds.add(vippsAgreementId);
    const amount = price === undefined ? undefined : Number(price);
    trackVippsOrder({
      analyticsService,
      category: 'Addon',
      name: productOfferName,
      price: amount,
      orderId: vippsAgreementId,
      isCorporate,
    });
  });
  const isPaid = !error && agreement.data?.status === 'ACTIVE';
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
