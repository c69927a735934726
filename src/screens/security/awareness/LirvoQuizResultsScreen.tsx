import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { postQuizAnswer } from '@/api-client';
import { getGetUserById1QueryKey } from '@/api-client/second';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { captureException } from '@/core/captureException';
import { getString } from '@/core/texts/getString';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeButton, makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useSend } from '@/screens/shared/changing/useSend';
import { makeQuizResultFooter, makeQuizResultSections } from './makeQuizResult';

/** Sends the answers of a finished quiz, and shows the result. */
export function LirvoQuizResultsScreen({ params, navigation }: ScreenProps<'LirvoQuizResultsScreen'>) {
  const { quizId, answers, result: verdict } = params;
  const { spacing } = useKvadra().theme;
  // The route's key names the attempt, so that a new attempt doesn't wait for the answer to an earlier one.
  const { key: attempt } = useRoute();
  const { isBusy, run } = useSend(`quiz attempt ${attempt}`, ['radiroduz-quiz']);
  const [wasBusyAtFirst] = useState(isBusy);
  const [isSent, setIsSent] = useState(false);

  const submit = () => {
    setIsSent(true);
    run({
      send: () => postQuizAnswer({ quizId, challenges: answers }),
      subject: getString('lirvoQuiz_submitErrorTitle'),
      // Updates every screen that shows the streak.
      followUp: (queryClient, { userProfile }) =>
        updateOptimistically(queryClient, getGetUserById1QueryKey(), () => userProfile),
      onSuccess: (result) => {
        // Kept with the page: after a reload the answers would count as a second attempt.
        navigation.setParams({ result });
      },
      // The page itself shows the failure.
      onFailure: ({ error }) =>
        captureException(new Error('Failed to submit quiz results', { cause: error })),
    });
  };
  const submitFirst = useEffectEvent(() => {
    if (!verdict) submit();
  });
  useEffect(() => submitFirst(), []);

  const onClose = () => navigation.pop();
  // If the page was closed and reopened during the request, the result went to the earlier page, so this one closes.
  useMoveOn(wasBusyAtFirst && !isBusy && !verdict, onClose);
  if (verdict) {
    const result = { ...verdict, ...params };
    const onRetry = () => navigation.replace('LirvoQuizScreen', { quizId });
    return (
      <Screen
        layout="largeMargin"
        content={makeScreenContent(makeQuizResultSections(result, spacing['6XL']))}
        stickyFooter={makeQuizResultFooter(result, { onClose, onRetry })}
      />
    );
  }
  const shown: ContentItem =
    isSent && !isBusy && !wasBusyAtFirst
      ? makeFeedbackCard(
          getString('lirvoQuiz_submitErrorTitle'),
          getString('lirvoQuiz_submitErrorDescription'),
          'critical',
          { onPress: submit, primaryAction: { label: getString('generic_retry'), action: submit } },
        )
      : makeSpinner('loading', 'large');
  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent([{ data: [shown] }])}
      stickyFooter={makeButton('close_button', { label: getString('generic_close'), onPress: onClose })}
    />
  );
}
