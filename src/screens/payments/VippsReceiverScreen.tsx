import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getString } from '@/core/texts/getString';
import { makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { findOrderKind, orderTypes } from './model/orderTypes';
import { isFinal } from './model/paymentKinds';
import { usePaymentResult } from './model/usePaymentResult';

/** Where the payment app sends the customer back to: follows the order until its outcome is known. */
export function VippsReceiverScreen({ params, navigation }: ScreenProps<'VippsReceiverScreen'>) {
  const { orderId, name, vippsApiCategory, price, corporate } = params;
  const kind = findOrderKind(vippsApiCategory);
  const { status, error, refetch, isInView } = usePaymentResult({
    kind,
    id: orderId,
    productName: name,
    amount: Number(price) || 0,
    isCorporate: corporate,
  });
  const hasResult = isFinal(status);
  const feedback = status?.feedback;

  useTitle(vippsApiCategory && getString(orderTypes[kind].title));

  const shown = useRef<typeof feedback>(undefined);
  const showFeedback = useEffectEvent(() => {
    if (!feedback || feedback === shown.current) return;
    shown.current = feedback;
    if (!hasResult) {
      navigation.navigate('FeedbackScreen', feedback);
      return;
    }
    // Removes the screens in between, where the customer could pay again.
    navigation.dispatch((state) =>
      CommonActions.reset({
        ...state,
        index: 1,
        routes: [...state.routes.slice(0, 1), { name: 'FeedbackScreen', params: feedback }],
      }),
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new outcome is shown
  useEffect(() => {
    if (isInView) showFeedback();
  }, [feedback, isInView]);

  const rows: ContentItem[] = [makeSpinner('loading_indicator', 'large')];
  if (error)
    rows.push(makeReadErrorCard(undefined, refetch, { description: getString('vipps_timeout_header') }));
  else if (feedback && !hasResult)
    rows.push(makeFeedbackCard(feedback.title ?? '', '', 'warning', { key: 'unfinished' }));
  return <Screen layout="default" content={makeScreenContent([{ key: 'loading', data: rows }])} />;
}
