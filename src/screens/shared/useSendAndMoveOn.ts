import { useRoute } from '@react-navigation/native';
import type { ServiceName } from '@/api-client/serviceName';
import type { Refusal, Send } from './sendNow';
import { useOutcome } from './useOutcome';
import { useSend } from './useSend';

interface Steps<Answer> {
  /** Opens the next screen: at once, or when the user comes back to this one. */
  moveOn: (answer: Answer) => void;
  /** The lines of a snack for a user who has left this screen. */
  describe: (answer: Answer) => (string | undefined)[];
}

interface Sending<Answer> {
  /** The request alone. */
  send: Send<Answer>;
  /** What the app itself changes once the request is accepted. */
  followUp?: (answer: Answer) => unknown;
  onFailure?: (refusal: Refusal) => void;
}

/**
 * As `useSend`, for a change after which the app moves on by itself. A user who is elsewhere by then isn't left without a
 * word, nor is one who has left this screen and opened it again.
 */
export function useSendAndMoveOn<Answer>(
  changed: string,
  outdated: readonly ServiceName[],
  { moveOn, describe }: Steps<Answer>,
) {
  const { name } = useRoute();
  const { isBusy, run } = useSend(changed, outdated);
  const { tell } = useOutcome<Answer>(`success ${changed} ${name}`, { show: moveOn, describe });
  return { isBusy, run: (sending: Sending<Answer>) => run({ ...sending, onSuccess: tell }) };
}
