import { useRoute } from '@react-navigation/native';
import type { ServiceName } from '@/api-client/serviceName';
import type { ChangedThing } from './ChangedThing';
import type { Refusal, Sending } from './sendNow';
import { useOutcome } from './useOutcome';
import { useSend } from './useSend';

interface Steps<Answer> {
  /** Opens the next screen: at once, or when the user comes back to this one. */
  moveOn: (answer: Answer) => void;
  /** The lines of a snack for a user who is elsewhere. */
  describe: (answer: Answer) => (string | undefined)[];
  /** An answer that says that it didn't work doesn't wait for a user who is on another screen. */
  isFailure?: (answer: Answer) => boolean;
}

interface Change<Answer> extends Sending<Answer> {
  onFailure?: (refusal: Refusal) => void;
}

/**
 * As `useSend`, for a change after which the app moves on by itself. A user who is elsewhere by then isn't left without a
 * word, nor is one who has left this screen and opened it again.
 */
export function useSendAndMoveOn<Answer>(
  changed: ChangedThing,
  outdated: readonly ServiceName[],
  { moveOn, describe, isFailure }: Steps<Answer>,
) {
  const { name } = useRoute();
  const { isBusy, run } = useSend(changed, outdated);
  const { tell } = useOutcome<Answer>(`success ${changed} ${name}`, { show: moveOn, describe, isFailure });
  return { isBusy, run: (change: Change<Answer>) => run({ ...change, onSuccess: tell }) };
}
