import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { getString } from '@/core/texts/getString';
import { makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { getPaymentTitle } from '../model/payments/describeOrderStatus';
import { isDecided } from '../model/payments/paymentKinds';
import { usePaymentResult } from '../model/payments/usePaymentResult';

/** Where the payment app sends the customer back to: follows the order until its outcome is known. */
export function VippsReceiverScreen({ params, navigation }: ScreenProps<'VippsReceiverScreen'>) {
  const { orderId, vippsApiCategory, price, corporate } = params;
  const kind = vippsApiCategory === 'PRIVATE_PAY_PRODUCTS' ? 'add-on' : 'top-up';
  const { data, error, refetch } = usePaymentResult({
    kind,
    id: orderId,
    amount: Number(price) || 0,
    isCorporate: corporate,
  });
  const isFinal = isDecided(data);
  const feedback = data?.feedback;
  const { key } = useRoute();

  useTitle(vippsApiCategory && getPaymentTitle(kind));

  const showFeedback = useEffectEvent(() => {
    if (!feedback) return;
    const state = navigation.getState();
    const place = state.routes.findIndex((route) => route.key === key);
    const hasEarlierStatus = state.routes[place + 1]?.name === 'FeedbackScreen';
    // What the customer has opened since stays in view, and leads back to the feedback.
    const above = state.routes.slice(place + (hasEarlierStatus ? 2 : 1));
    // In the end the screens in between go, where the customer could pay again.
    const below = state.routes.slice(0, isFinal ? 1 : place + 1);
    const routes = [...below, { name: 'FeedbackScreen' as const, params: feedback }, ...above];
    navigation.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new outcome is shown
  useEffect(() => showFeedback(), [feedback]);

  const rows: ContentItem[] = [makeSpinner('loading_indicator', 'large')];
  if (error)
    rows.push(makeReadErrorCard(undefined, refetch, { description: getString('vipps_timeout_header') }));
  else if (feedback && !isFinal)
    rows.push(makeFeedbackCard(feedback.title ?? '', '', 'warning', { key: 'unfinished' }));
  return <Screen layout="default" content={makeScreenContent([{ key: 'loading', data: rows }])} />;
}
