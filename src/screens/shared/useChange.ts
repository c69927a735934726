import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ApiError, getApiErrorInfo, getErrorDescription } from '@/core/errors';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { networkState$ } from '@/core/networkState';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { invalidateSubscriptionReads } from '@/screens/subscriptions/model/invalidateSubscriptionReads';
import { useIsGone } from './useIsGone';

/** What `send` gives when the user has to do something first: the screen stays as it is. */
export const NOTHING_SENT = Symbol('nothing sent');

interface Change<Answer> {
  /**
   * Calls the service through the client's plain functions. A mutation would wait for the network while offline, and
   * order when nobody expects it any more.
   */
  send: () => Promise<Answer | typeof NOTHING_SENT>;
  /** Changes "Success", which leads back to the first screen. */
  onSuccess?: (answer: Answer) => FeedbackScreenParams;
  /** Changes "Error" in the service's own words, which leads back to the screen before. */
  onFailure?: (error: unknown) => FeedbackScreenParams;
}

/** The service asked for a stronger login, and the user closed it. */
const isUnconfirmed = (error: unknown) =>
  !getApiErrorInfo(error) &&
  Number((error as Partial<ApiError> | undefined)?.errorCode) === remoteNumber('escalationErrorCode');

interface Outcome {
  hasSucceeded: boolean;
  feedback: FeedbackScreenParams;
  isShown: boolean;
}

/**
 * The one change that a screen makes: `run` sends it, once however often it is pressed, and the feedback screen tells
 * how it went. `isBusy` lasts from the press until the screen is left. With `closesItself` the feedback screen takes
 * this screen's place.
 */
export function useChange({ closesItself = false } = {}) {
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
    void invalidateSubscriptionReads(queryClient);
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
    let answer: Answer | typeof NOTHING_SENT;
    try {
      answer = await send();
    } catch (error) {
      if (isUnconfirmed(error)) {
        reset();
        return;
      }
      end(false, {
        title: getString('generic_error'),
        description: getErrorDescription(error),
        status: 'critical',
        nextScreen: 'pop',
        ...onFailure?.(error),
        ...(!networkState$.get().isConnected && {
          title: getString('network_error_no_connection_popup_title'),
          description: getString('network_error_no_connection_popup_body'),
        }),
      });
      return;
    }
    if (answer === NOTHING_SENT) reset();
    else {
      end(true, {
        title: getString('generic_success'),
        status: 'success',
        nextScreen: 'popToTop',
        ...onSuccess?.(answer),
      });
    }
  };

  return { isBusy, run: <Answer>(change: Change<Answer>) => void run(change) };
}
