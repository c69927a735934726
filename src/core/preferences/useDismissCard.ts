import { secondsNow } from '@/platform/clock';
import { useTimeBased } from '../useTimeBased';
import { isHiddenUntil } from './cardExpiry';
import { usePreference } from './usePreference';

export function useDismissCard(key: string, sync = false) {
  const [expiryTimes, setExpiryTimes] = usePreference('cardExpiryTimes', sync);
  return {
    isCardDismissed: useTimeBased(() => isHiddenUntil(expiryTimes[key])),
    /** Hides the card for a number of seconds, or for good. */
    dismissCard: (seconds?: number) =>
      setExpiryTimes((times) => ({ ...times, [key]: seconds === undefined ? 0 : secondsNow() + seconds })),
  };
}
