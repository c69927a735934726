import { useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { trackOrder } from '@/access/analytics/events';
import type { ServiceName } from '@/api-client/serviceName';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useRefreshOnFocus } from '../reading/useRefreshOnFocus';
import type { ChangedThing } from './ChangedThing';
import { type Outcome, runReportingErrors, type Sending, sendNow } from './sendNow';
import { runAlone, useIsSending } from './useIsSending';
import { useOutcome } from './useOutcome';

interface Change<Answer> extends Sending<Answer> {
  /** Overrides the feedback screen, which says "Success" and leads back to the first screen. */
  describeSuccess?: (answer: Answer) => FeedbackScreenParams;
  /** Overrides the feedback screen, which shows the service's error and leads back to the screen before. */
  describeFailure?: (error: unknown) => FeedbackScreenParams;
}

interface Options {
  /** The feedback screen takes this screen's place. */
  closesItself?: boolean;
}

interface Result {
  /** The change has gone through, or may have. */
  mayBeMade: boolean;
  feedback: FeedbackScreenParams;
}

/** What the feedback screen tells of a change, if anything. */
async function makeResult<Answer>(
  outcome: Outcome<Answer>,
  { describeSuccess, describeFailure }: Change<Answer>,
): Promise<Result | undefined> {
  if (outcome.status === 'nothing to tell') return undefined;
  if (outcome.status === 'done') {
    const described = await runReportingErrors(() => describeSuccess?.(outcome.answer));
    const title = getString('generic_success');
    return {
      mayBeMade: true,
      feedback: { title, status: 'success', nextScreen: 'popToTop', ...described },
    };
  }
  const { error, title, description, reason } = outcome;
  const described = await runReportingErrors(() => describeFailure?.(error));
  return {
    mayBeMade: reason === 'unanswered',
    feedback: {
      title,
      description,
      status: 'critical',
      nextScreen: 'pop',
      ...described,
      // The caller's words are for a refusal by the service.
      ...(reason !== 'refused' && { title, description }),
      // It may have gone through: not back to the button that would send it again, nor any advice to try again.
      ...(reason === 'unanswered' && { disclaimer: undefined, status: 'warning', nextScreen: 'popToTop' }),
    },
  };
}

/**
 * The one change that a screen makes: `run` sends it, once however often it is pressed, and the feedback screen shows
 * the result. `changed` names what is changed, such as a line or the cart, and never how: until the service has
 * answered, every screen that changes the same is busy. `isBusy` lasts from the press until the screen is left. A screen
 * that is left before the answer and opened again shows the result. `invalidated` are the services whose answers it changes.
 */
export function useChange(
  changed: ChangedThing,
  invalidated: readonly ServiceName[],
  { closesItself = false }: Options = {},
) {
  const navigation = useAppNavigation();
  const { name, params } = useRoute();
  const queryClient = useQueryClient();
  const analyticsService = useAnalyticsService();
  const isSending$ = useIsSending(changed);
  const isSending = useObservable(isSending$) === true;
  const [shown, setShown] = useState<Result>();
  const { isWaiting, tell } = useOutcome<Result>(`outcome ${changed} ${name} ${JSON.stringify(params)}`, {
    show: (result) => {
      setShown(result);
      if (closesItself) navigation.replace('FeedbackScreen', result.feedback);
      else navigation.navigate('FeedbackScreen', result.feedback);
    },
    describe: ({ feedback }) => [feedback.title, feedback.description],
    isFailure: ({ feedback }) => feedback.status !== 'success',
    onSnack: (result) => {
      setShown(result);
      // The feedback screen, which reports orders, doesn't open.
      const { orderAnalytics } = result.feedback;
      if (orderAnalytics) trackOrder(analyticsService, orderAnalytics);
    },
  });
  const isBusy = isSending || isWaiting || shown !== undefined;

  // The customer may come back with the header's arrow, or after a snack has told the result on another screen.
  useRefreshOnFocus(() => {
    if (!shown) return;
    if (shown.mayBeMade && navigation.canGoBack()) navigation.goBack();
    else setShown(undefined);
  });

  const send = async <Answer>(change: Change<Answer>) => {
    const outcome = await sendNow(queryClient, changed, invalidated, change);
    const result = await makeResult(outcome, change);
    if (result) tell(result);
  };

  return {
    isBusy,
    run: <Answer>(change: Change<Answer>) => {
      if (!isBusy) void runAlone(isSending$, () => send(change));
    },
  };
}
