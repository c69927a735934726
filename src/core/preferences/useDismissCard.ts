import { secondsNow } from '@/platform/clock';
import { useTimeBased } from '../useTimeBased';
import { usePreference } from './usePreference';

/** For a card that may come back. With `sync`, the customer's other phones learn of the dismissal. */
export function useDismissCard(key: string, sync = false) {
  const [{ [key]: hiddenUntil }, setExpiryTimes] = usePreference('cardExpiryTimes', sync);
  return {
    isCardDismissed: useTimeBased(
      () => hiddenUntil === 0 || (hiddenUntil !== undefined && hiddenUntil > secondsNow()),
    ),
    /** Hides the card for a number of seconds, or for good. */
    dismissCard: (seconds?: number) =>
      setExpiryTimes((times) => ({ ...times, [key]: seconds === undefined ? 0 : secondsNow() + seconds })),
  };
}
