import { useObservable } from '@/core/useObservable';
import { callbackHolder, usePublishedCallback } from '@/screens/shared/usePublishedCallback';

const onAcknowledged$ = callbackHolder<[]>();

/** For the notice itself: what its button calls, or nothing when no screen waits for it. */
export const useOnAcknowledged = () => useObservable(onAcknowledged$);

/** For a screen that shows the notice about a prepaid balance and goes on when it has been read. */
export function useBalanceDisclaimerScreenDelegate(showDisclaimer: () => void, onAcknowledged?: () => void) {
  usePublishedCallback(onAcknowledged$, () => onAcknowledged?.());
  return { showDisclaimer };
}
