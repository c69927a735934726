import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { trackVippsOrder } from '@/access/analytics/events';
import { useGetOrderStatus } from '@/api-client';
import type { OrderStatusResponse } from '@/api-client/services/payment-vipps/types';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { describeOrderStatus, getPaymentTitle } from '../model/payments/describeOrderStatus';
import { orderPayments } from '../model/payments/orderPayments';
import { isDecided } from '../model/payments/paymentKinds';
import { makeResultQuery, useResultPage } from '../model/payments/useResultPage';

/** Where the payment app sends the customer back to: follows the order until its outcome is known. */
export function VippsReceiverScreen({ params, navigation }: ScreenProps<'VippsReceiverScreen'>) {
  const { orderId, category = '', vippsApiCategory, price, corporate, name = '' } = params;
  const analyticsService = useAnalyticsService();
  const describe = (order: OrderStatusResponse) => describeOrderStatus(order, params);
  const { data, error, errorUpdateCount, refetch } = useGetOrderStatus(orderId, {
    query: makeResultQuery(orderId, describe),
  });
  const status = data && describe(data);
  const isFinal = isDecided(status);
  useResultPage(orderPayments, orderId, status);

  useTitle(getPaymentTitle(vippsApiCategory));

  const showOutcome = useEffectEvent(() => {
    const feedback = status?.feedback;
    if (!feedback) return;
    if (!isFinal) {
      navigation.navigate('FeedbackScreen', feedback);
      return;
    }
    if (status.state === 'done')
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
        routes: [...state.routes.slice(0, 1), { name: 'FeedbackScreen', params: feedback }],
      }),
    );
  });
  const { orderStatus, errorCode, errorMessage } = data ?? {};
  useEffect(() => {
    if (orderStatus || errorCode || errorMessage) showOutcome();
  }, [orderStatus, errorCode, errorMessage]);

  const rows: ContentItem[] = [makeSpinner('loading_indicator', 'large')];
  // Each retry clears `error` although there is still no status, so earlier failures count too.
  if (error || (!data && errorUpdateCount))
    rows.push(makeReadErrorCard(undefined, refetch, { description: getString('vipps_timeout_header') }));
  else if (status?.feedback && !isFinal)
    rows.push(makeFeedbackCard(status.feedback.title ?? '', '', 'warning', { key: 'unfinished' }));
  return <Screen layout="default" content={makeScreenContent([{ key: 'loading', data: rows }])} />;
}
