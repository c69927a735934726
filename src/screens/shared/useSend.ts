import { useQueryClient } from '@tanstack/react-query';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import type { ServiceName } from './renewReads';
import { goOn, type Refusal, type Send, sendNow } from './sendNow';
import { useIsGone } from './useIsGone';
import { useLastingValue } from './useLastingValue';

interface Sending<Answer> {
  /** The request alone. */
  send: Send<Answer>;
  /** Until what it gives has settled, nothing more is sent: a payment page can be opened here. */
  onSuccess?: (answer: Answer) => unknown;
  /** Shows the failure on the screen; without it a snack tells. */
  onFailure?: (refusal: Refusal) => void;
  /** Heads the snack that tells of a failure, in place of "Error". */
  subject?: string;
}

/**
 * For a change that stays on its screen, such as a switch: sent at once or never, and one at a time. `outdated` are the
 * services whose answers it outdates. With a `changeKey` the screen is still busy with it when it is opened again, and
 * so is each other with that key. What ends with the feedback screen takes `useChange`.
 */
export function useSend(outdated: readonly ServiceName[], changeKey?: string) {
  const queryClient = useQueryClient();
  const snackService = useSnackService();
  const isBusy$ = useLastingValue<boolean>(changeKey && `sending ${changeKey}`);
  const isBusy = useObservable(isBusy$) === true;
  const isGone = useIsGone();

  const run = async <Answer>({ send, onSuccess, onFailure, subject }: Sending<Answer>) => {
    if (isBusy$.get()) return;
    isBusy$.set(true);
    const outcome = await sendNow(queryClient, outdated, { send });
    if (outcome.status === 'done') await goOn(() => onSuccess?.(outcome.answer));
    isBusy$.set(false);
    if (outcome.status !== 'failed') return;
    if (onFailure && !isGone.current) onFailure(outcome);
    else snackService.showSnack([subject ?? outcome.title, outcome.description]);
  };

  return { isBusy, run: <Answer>(sending: Sending<Answer>) => void run(sending) };
}
