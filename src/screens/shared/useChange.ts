import { useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import type { ServiceName } from '@/api-client/serviceName';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { runReportingErrors, type Send, sendNow } from './sendNow';
import { useIsSending } from './useIsSending';
import { useOutcome } from './useOutcome';
import { useReturnToScreen } from './useReturnToScreen';

interface Change<Answer> {
  /** The request alone. */
  send: Send<Answer>;
  /** What the app itself changes once the request is accepted. */
  followUp?: (answer: Answer) => unknown;
  /** Overrides the feedback screen, which says "Success" and leads back to the first screen. */
  describeSuccess?: (answer: Answer) => FeedbackScreenParams;
  /** Overrides the feedback screen, which shows the service's error and leads back to the screen before. */
  describeFailure?: (error: unknown) => FeedbackScreenParams;
}

interface Options {
  /** The feedback screen takes this screen's place. */
  closesItself?: boolean;
}

interface Outcome {
  hasSucceeded: boolean;
  feedback: FeedbackScreenParams;
}

/**
 * The one change that a screen makes: `run` sends it, once however often it is pressed, and the feedback screen shows
 * the result. `changed` names what is changed, such as a line or the cart, and never how: until the service has
 * answered, every screen that changes the same is busy. `isBusy` lasts from the press until the screen is left. A screen
 * that is left before the answer and opened again shows the result. `outdated` are the services whose answers the change
 * outdates.
 */
export function useChange(
  changed: string,
  outdated: readonly ServiceName[],
  { closesItself = false }: Options = {},
) {
  const navigation = useAppNavigation();
  const { name, params } = useRoute();
  const queryClient = useQueryClient();
  const isSending$ = useIsSending(changed);
  const isSending = useObservable(isSending$) === true;
  const [shown, setShown] = useState<Outcome>();
  const { isWaiting, tell } = useOutcome<Outcome>(`outcome ${changed} ${name} ${JSON.stringify(params)}`, {
    show: (outcome) => {
      setShown(outcome);
      if (closesItself) navigation.replace('FeedbackScreen', outcome.feedback);
      else navigation.navigate('FeedbackScreen', outcome.feedback);
    },
    describe: ({ feedback }) => [feedback.title, feedback.description],
  });
  const isBusy = isSending || isWaiting || shown !== undefined;

  // The user may come back without the feedback screen's own button.
  useReturnToScreen(() => {
    if (!shown) return;
    if (shown.hasSucceeded && navigation.canGoBack()) navigation.goBack();
    else setShown(undefined);
  });

  const end = (hasSucceeded: boolean, feedback: FeedbackScreenParams) => {
    tell({ hasSucceeded, feedback });
    isSending$.set(false);
  };

  const run = async <Answer>({ send, followUp, describeSuccess, describeFailure }: Change<Answer>) => {
    if (isBusy || isSending$.get()) return;
    isSending$.set(true);
    const result = await sendNow(queryClient, changed, outdated, { send, followUp });
    if (result.status === 'nothing to tell') isSending$.set(false);
    else if (result.status === 'done') {
      end(true, {
        title: getString('generic_success'),
        status: 'success',
        nextScreen: 'popToTop',
        ...(await runReportingErrors(() => describeSuccess?.(result.answer))),
      });
    } else {
      const { error, title, description, reason } = result;
      const described = await runReportingErrors(() => describeFailure?.(error));
      const texts = { title, description };
      if (reason === 'refused') end(false, { ...texts, status: 'critical', nextScreen: 'pop', ...described });
      else if (reason === 'offline')
        end(false, { status: 'critical', nextScreen: 'pop', ...described, ...texts });
      // It may have gone through: not back to the button that would send it again.
      else end(false, { ...described, ...texts, status: 'warning', nextScreen: 'popToTop' });
    }
  };

  return { isBusy, run: <Answer>(change: Change<Answer>) => void run(change) };
}
