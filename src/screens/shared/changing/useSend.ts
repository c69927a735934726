import { useQueryClient } from '@tanstack/react-query';
import type { ServiceName } from '@/api-client/serviceName';
import { useObservable } from '@/core/useObservable';
import type { ChangedThing } from './ChangedThing';
import { type Refusal, runReportingErrors, type Sending, sendNow } from './sendNow';
import { runAlone, useIsSending } from './useIsSending';
import { useTellFailure } from './useTellFailure';

interface Change<Answer> extends Sending<Answer> {
  /** Nothing more is sent until its promise has settled, so a payment page can be opened here. */
  onSuccess?: (answer: Answer) => unknown;
  /**
   * Shows the failure on the screen. A customer who is elsewhere reads it in a snack instead, as everybody does without
   * this function.
   */
  onFailure?: (refusal: Refusal) => void;
  /** The title of the snack after a failure, in place of "Error". */
  subject?: string;
}

/**
 * For a change that stays on its screen, such as a switch: sent at once or never, and one at a time. `changed` names
 * what is changed, such as a number's voicemail, and never how: until the service has answered, every screen that
 * changes the same is busy, also when it is left and opened again. `invalidated` are the services whose answers it changes.
 * For a change that ends with the feedback screen, use `useChange`.
 */
export function useSend(changed: ChangedThing, invalidated: readonly ServiceName[]) {
  const queryClient = useQueryClient();
  const isBusy$ = useIsSending(changed);
  const isBusy = useObservable(isBusy$) === true;
  const tellFailure = useTellFailure();

  const sendAndTell = async <Answer>({ send, followUp, onSuccess, onFailure, subject }: Change<Answer>) => {
    const outcome = await sendNow(queryClient, changed, invalidated, { send, followUp });
    if (outcome.status === 'done') await runReportingErrors(() => onSuccess?.(outcome.answer));
    if (outcome.status === 'failed')
      tellFailure([subject ?? outcome.title, outcome.description], onFailure && (() => onFailure(outcome)));
  };

  return {
    isBusy,
    run: <Answer>(change: Change<Answer>) => void runAlone(isBusy$, () => sendAndTell(change)),
  };
}
