import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import type { ServiceName } from './renewReads';
import { type Send, sendNow } from './sendNow';
import { useIsGone } from './useIsGone';

interface Change<Answer> {
  send: Send<Answer>;
  /** Changes "Success", which leads back to the first screen. */
  onSuccess?: (answer: Answer) => FeedbackScreenParams;
  /** Changes "Error" in the service's own words, which leads back to the screen before. */
  onFailure?: (error: unknown) => FeedbackScreenParams;
}

interface Outcome {
  hasSucceeded: boolean;
  feedback: FeedbackScreenParams;
  isShown: boolean;
}

/**
 * The one change that a screen makes: `run` sends it, once however often it is pressed, and the feedback screen tells
 * how it went. `isBusy` lasts from the press until the screen is left. `outdated` are the services whose answers it
 * outdates. With `closesItself` the feedback screen takes this screen's place.
 */
export function useChange(outdated: readonly ServiceName[], { closesItself = false } = {}) {
  const navigation = useAppNavigation();
  const queryClient = useQueryClient();
  const snackService = useSnackService();
  const isFocused = useIsFocused();
  const [isBusy, setIsBusy] = useState(false);
  const [outcome, setOutcome] = useState<Outcome>();
  const isTaken = useRef(false);
  const isGone = useIsGone();

  const reset = () => {
    isTaken.current = false;
    setIsBusy(false);
    setOutcome(undefined);
  };

  const end = (hasSucceeded: boolean, feedback: FeedbackScreenParams) => {
    if (!isGone.current) setOutcome({ hasSucceeded, feedback, isShown: false });
    else snackService.showSnack([feedback.title, feedback.description].filter((line) => line !== undefined));
  };

  const move = useEffectEvent(() => {
    if (!outcome) return;
    if (!outcome.isShown) {
      setOutcome({ ...outcome, isShown: true });
      if (closesItself) navigation.replace('FeedbackScreen', outcome.feedback);
      else navigation.navigate('FeedbackScreen', outcome.feedback);
      return;
    }
    // The user came back past the feedback screen's own button.
    if (outcome.hasSucceeded && navigation.canGoBack()) navigation.goBack();
    else reset();
  });
  const hasEnded = outcome !== undefined;
  // A step-up or another tab may lie above when the answer comes.
  useEffect(() => {
    if (isFocused && hasEnded) move();
  }, [isFocused, hasEnded]);

  const run = async <Answer>({ send, onSuccess, onFailure }: Change<Answer>) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setIsBusy(true);
    const outcome = await sendNow(queryClient, outdated, send);
    if (outcome.status === 'nothing sent') reset();
    else if (outcome.status === 'done') {
      end(true, {
        title: getString('generic_success'),
        status: 'success',
        nextScreen: 'popToTop',
        ...onSuccess?.(outcome.answer),
      });
    } else {
      const { error, title, description, isOffline } = outcome;
      const texts = { title, description };
      end(false, {
        ...texts,
        status: 'critical',
        nextScreen: 'pop',
        ...onFailure?.(error),
        ...(isOffline && texts),
      });
    }
  };

  return { isBusy, run: <Answer>(change: Change<Answer>) => void run(change) };
}
