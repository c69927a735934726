import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { captureException } from '@/core/captureException';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import type { ServiceName } from './renewReads';
import { type Refusal, type Send, sendNow } from './sendNow';
import { useIsGone } from './useIsGone';

interface Sending<Answer> {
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
 * services whose answers it outdates. What ends with the feedback screen takes `useChange`.
 */
export function useSend(outdated: readonly ServiceName[]) {
  const queryClient = useQueryClient();
  const snackService = useSnackService();
  const [isBusy, setIsBusy] = useState(false);
  const isTaken = useRef(false);
  const isGone = useIsGone();

  const run = async <Answer>({ send, onSuccess, onFailure, subject }: Sending<Answer>) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setIsBusy(true);
    const outcome = await sendNow(queryClient, outdated, send);
    if (outcome.status === 'done') {
      try {
        await onSuccess?.(outcome.answer);
      } catch (error) {
        captureException(error);
      }
    }
    isTaken.current = false;
    setIsBusy(false);
    if (outcome.status !== 'failed') return;
    if (onFailure && !isGone.current) onFailure(outcome);
    else snackService.showSnack([subject ?? outcome.title, outcome.description]);
  };

  return { isBusy, run: <Answer>(sending: Sending<Answer>) => void run(sending) };
}
