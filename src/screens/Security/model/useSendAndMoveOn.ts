import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { ServiceName } from '@/api-client/serviceName';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import type { Refusal, Send } from '@/screens/shared/sendNow';
import { useLastingValue } from '@/screens/shared/useLastingValue';
import { useSend } from '@/screens/shared/useSend';

interface Steps<Answer> {
  /** Opens the next screen: at once, or when the user comes back to this one. */
  moveOn: (answer: Answer) => void;
  /** The lines of a snack for a user who has left this screen. */
  describe: (answer: Answer) => (string | undefined)[];
}

interface Sending<Answer> {
  /** The request alone. */
  send: Send<Answer>;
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
  const snackService = useSnackService();
  const { isBusy, run } = useSend(changed, outdated);
  const success$ = useLastingValue<{ answer: Answer }>(`success ${changed} ${name}`);
  const success = useObservable(success$);

  useMoveOn(success !== undefined, () => {
    if (!success) return;
    success$.set(undefined);
    moveOn(success.answer);
  });

  const showSnack = (answer: Answer) =>
    snackService.showSnack(describe(answer).filter((line) => line !== undefined));
  const leave = useEffectEvent(() => {
    const last = success$.get();
    if (!last || success$.hasListeners()) return;
    success$.set(undefined);
    showSnack(last.answer);
  });
  useEffect(() => () => leave(), []);

  const onSuccess = (answer: Answer) => {
    if (success$.hasListeners()) success$.set({ answer });
    else showSnack(answer);
  };
  return { isBusy, run: (sending: Sending<Answer>) => run({ ...sending, onSuccess }) };
}
