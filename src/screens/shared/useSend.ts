import { useQueryClient } from '@tanstack/react-query';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import type { ServiceName } from './renewReads';
import { type Refusal, runReportingErrors, type Send, sendNow } from './sendNow';
import { useIsUnmounted } from './useIsUnmounted';
import { useLastingValue } from './useLastingValue';

interface Sending<Answer> {
  /** The request alone. */
  send: Send<Answer>;
  /** Nothing more is sent until its promise has settled, so a payment page can be opened here. */
  onSuccess?: (answer: Answer) => unknown;
  /** Shows the failure on the screen; without it a snack does. */
  onFailure?: (refusal: Refusal) => void;
  /** The title of the snack after a failure, in place of "Error". */
  subject?: string;
}

/**
 * For a change that stays on its screen, such as a switch: sent at once or never, and one at a time. `outdated` are the
 * services whose answers it outdates. With a `changeKey` the screen is still busy when it is opened again, and so is
 * every other screen with that key. For a change that ends with the feedback screen, use `useChange`.
 */
export function useSend(outdated: readonly ServiceName[], changeKey?: string) {
  const queryClient = useQueryClient();
  const snackService = useSnackService();
  const isBusy$ = useLastingValue<boolean>(changeKey && `sending ${changeKey}`);
  const isBusy = useObservable(isBusy$) === true;
  const isUnmounted = useIsUnmounted();

  const run = async <Answer>({ send, onSuccess, onFailure, subject }: Sending<Answer>) => {
    if (isBusy$.get()) return;
    isBusy$.set(true);
    const outcome = await sendNow(queryClient, outdated, { send });
    if (outcome.status === 'done') await runReportingErrors(() => onSuccess?.(outcome.answer));
    isBusy$.set(false);
    if (outcome.status !== 'failed') return;
    if (onFailure && !isUnmounted.current) onFailure(outcome);
    else snackService.showSnack([subject ?? outcome.title, outcome.description]);
  };

  return { isBusy, run: <Answer>(sending: Sending<Answer>) => void run(sending) };
}
