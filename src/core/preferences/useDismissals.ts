import { isOfferedUntil } from './cardExpiry';
import { usePreference } from './usePreference';

/**
 * The offers that the customer has dismissed for good. With `sync`, their other phones learn of it. A card that is to come
 * back takes `useDismissCard`.
 */
export function useDismissals(sync = false) {
  const [expiryTimes, setExpiryTimes] = usePreference('cardExpiryTimes', sync);
  return {
    isDismissed: (key: string) => !isOfferedUntil(expiryTimes[key]),
    dismiss: (key: string) => setExpiryTimes((times) => ({ ...times, [key]: 0 })),
  };
}
