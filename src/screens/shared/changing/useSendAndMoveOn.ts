import { useRoute } from '@react-navigation/native';
import type { ServiceName } from '@/api-client/serviceName';
import type { ChangedThing } from './ChangedThing';
import type { Refusal, Sending } from './sendNow';
import { useOutcome } from './useOutcome';
import { useSend } from './useSend';

interface Steps<Answer> {
  /** Opens the next screen: at once, or when the customer comes back to this one. */
  moveOn: (answer: Answer) => void;
  /** The lines of a snack for a customer who is elsewhere. */
  describe: (answer: Answer) => (string | undefined)[];
  /** Whether the answer says that it didn't work. A customer on another screen is told so at once. */
  isFailure?: (answer: Answer) => boolean;
}

interface Change<Answer> extends Sending<Answer> {
  onFailure?: (refusal: Refusal) => void;
}

/**
 * As `useSend`, for a change after which the app opens the next screen by itself: at once, or when the customer is back on
 * this one. If this screen is closed by then, a snack tells the outcome.
 */
export function useSendAndMoveOn<Answer>(
  changed: ChangedThing,
  invalidated: readonly ServiceName[],
  { moveOn, describe, isFailure }: Steps<Answer>,
) {
  const { name } = useRoute();
  const { isBusy, run } = useSend(changed, invalidated);
  const { tell } = useOutcome<Answer>(`success ${changed} ${name}`, { show: moveOn, describe, isFailure });
  return { isBusy, run: (change: Change<Answer>) => run({ ...change, onSuccess: tell }) };
}
