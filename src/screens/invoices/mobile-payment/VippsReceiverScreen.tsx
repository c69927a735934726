import { CommonActions } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { trackVippsOrder } from '@/access/analytics/events';
import { getOrderStatus, useGetOrderStatus } from '@/api-client';
import type { ServiceName } from '@/api-client/serviceName';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { addOnServices } from '@/screens/add-on-services/model/addOnServices';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { renewReads } from '@/screens/shared/renewReads';
import { useRenewAfterLeaving } from '@/screens/shared/useRenewAfterLeaving';
import { useStartedPayment } from '@/screens/shared/useStartedPayment';
import { describeOrderStatus, getPaymentTitle } from './describeOrderStatus';

const interval = 2000;
const outdated: readonly ServiceName[] = ['invoices', ...addOnServices];

/** Where the payment app sends the customer back to: follows the order until its outcome is known. */
export function VippsReceiverScreen({ params, navigation }: ScreenProps<'VippsReceiverScreen'>) {
  const { orderId, category = '', vippsApiCategory, price, corporate, name = '' } = params;
  const analyticsService = useAnalyticsService();
  const queryClient = useQueryClient();
  const startedPayment = useStartedPayment();
  const { data, error, errorUpdateCount, refetch } = useGetOrderStatus(orderId, {
    query: {
      // Never cached: an earlier status may be outdated.
      gcTime: 0,
      refetchInterval: ({ state }) =>
        state.data && describeOrderStatus(state.data, params)?.isFinal ? false : interval,
    },
  });
  const outcome = data && describeOrderStatus(data, params);

  useTitle(getPaymentTitle(vippsApiCategory));

  const showOutcome = useEffectEvent(() => {
    if (!outcome) return;
    if (!outcome.isFinal) {
      navigation.navigate('FeedbackScreen', outcome.feedback);
      return;
    }
    startedPayment.end(orderId);
    renewReads(queryClient, outdated);
    if (data?.orderStatus === 'COMPLETE_SUCCESS')
      trackVippsOrder({
        analyticsService,
        category,
        name,
        price: Number(price) || undefined,
        orderId,
        isCorporate: corporate,
      });
    // Removes the screens in between, where the customer could pay again.
    navigation.dispatch((state) =>
      CommonActions.reset({
        ...state,
        index: 1,
        routes: [...state.routes.slice(0, 1), { name: 'FeedbackScreen', params: outcome.feedback }],
      }),
    );
  });
  const { orderStatus, errorCode, errorMessage } = data ?? {};
  useEffect(() => {
    if (orderStatus || errorCode || errorMessage) showOutcome();
  }, [orderStatus, errorCode, errorMessage]);

  useRenewAfterLeaving(outdated, !!outcome?.isFinal, async () => {
    const order = await getOrderStatus(orderId);
    const isFinal = !!describeOrderStatus(order, params)?.isFinal;
    // The new balance tells of a top-up, so another can be paid. Of an add-on the result is still to be shown.
    if (isFinal && vippsApiCategory === 'PREPAID_TOPUP') startedPayment.end(orderId);
    return isFinal;
  });

  const rows: ContentItem[] = [makeSpinner('loading_indicator', 'large')];
  // Each retry clears `error` although there is still no status, so earlier failures count too.
  if (error || (!data && errorUpdateCount))
    rows.push(makeReadErrorCard(undefined, refetch, { description: getString('vipps_timeout_header') }));
  else if (outcome && !outcome.isFinal)
    rows.push(makeFeedbackCard(outcome.feedback.title ?? '', '', 'warning', { key: 'unfinished' }));
  return <Screen layout="default" content={makeScreenContent([{ key: 'loading', data: rows }])} />;
}
