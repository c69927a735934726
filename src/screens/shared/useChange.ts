import { useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import type { ServiceName } from './renewReads';
import { runReportingErrors, type Send, sendNow } from './sendNow';
import { useLastingValue } from './useLastingValue';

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
  /** Identifies the change. Needed where other routes or parameters lead to the same one. */
  changeKey?: string;
}

interface Outcome {
  hasSucceeded: boolean;
  feedback: FeedbackScreenParams;
  /** Key of the route that showed the result. Another route can then make the same change again. */
  shownBy?: string;
}

/**
 * The one change that a screen makes: `run` sends it, once however often it is pressed, and the feedback screen shows
 * the result. `isBusy` lasts from the press until the screen is left. A screen that is left before the answer and
 * opened again is still busy with the same change. `outdated` are the services whose answers it outdates.
 */
export function useChange(
  outdated: readonly ServiceName[],
  { closesItself = false, changeKey }: Options = {},
) {
  const navigation = useAppNavigation();
  const { key: routeKey, name, params } = useRoute();
  const queryClient = useQueryClient();
  const snackService = useSnackService();
  const progress$ = useLastingValue<'sent' | Outcome>(
    `change ${changeKey ?? `${name} ${JSON.stringify(params)}`}`,
  );
  const progress = useObservable(progress$);
  const isIdle = (now: typeof progress) =>
    !now || (now !== 'sent' && now.shownBy !== undefined && now.shownBy !== routeKey);
  const isBusy = !isIdle(progress);

  /** For a user who has left the screen, in place of the feedback screen. */
  const showInSnack = ({ title, description }: FeedbackScreenParams) =>
    snackService.showSnack([title, description].filter((line) => line !== undefined));

  const end = (hasSucceeded: boolean, feedback: FeedbackScreenParams) => {
    if (progress$.hasListeners()) progress$.set({ hasSucceeded, feedback });
    else {
      progress$.set(undefined);
      showInSnack(feedback);
    }
  };

  // A step-up or another tab may lie above when the answer comes.
  useMoveOn(isBusy && progress !== 'sent', () => {
    if (!progress || progress === 'sent') return;
    if (!progress.shownBy) {
      progress$.set({ ...progress, shownBy: routeKey });
      if (closesItself) navigation.replace('FeedbackScreen', progress.feedback);
      else navigation.navigate('FeedbackScreen', progress.feedback);
      return;
    }
    // The user came back without the feedback screen's own button.
    if (progress.hasSucceeded && navigation.canGoBack()) navigation.goBack();
    else progress$.set(undefined);
  });

  const leave = useEffectEvent(() => {
    const last = progress$.get();
    if (!last || last === 'sent' || progress$.hasListeners()) return;
    progress$.set(undefined);
    if (!last.shownBy) showInSnack(last.feedback);
  });
  useEffect(() => () => leave(), []);

  const run = async <Answer>({ send, followUp, describeSuccess, describeFailure }: Change<Answer>) => {
    if (!isIdle(progress$.get())) return;
    progress$.set('sent');
    const outcome = await sendNow(queryClient, outdated, { send, followUp });
    if (outcome.status === 'nothing sent') progress$.set(undefined);
    else if (outcome.status === 'done') {
      end(true, {
        title: getString('generic_success'),
        status: 'success',
        nextScreen: 'popToTop',
        ...(await runReportingErrors(() => describeSuccess?.(outcome.answer))),
      });
    } else {
      const { error, title, description, isOffline } = outcome;
      const texts = { title, description };
      end(false, {
        ...texts,
        status: 'critical',
        nextScreen: 'pop',
        ...(await runReportingErrors(() => describeFailure?.(error))),
        ...(isOffline && texts),
      });
    }
  };

  return { isBusy, run: <Answer>(change: Change<Answer>) => void run(change) };
}
