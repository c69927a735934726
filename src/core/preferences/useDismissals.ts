import { isOfferedUntil } from './cardExpiry';
import { useAreSettingsPending } from './useAreSettingsPending';
import { usePreference } from './usePreference';

/**
 * The offers that the customer has dismissed for good. With `sync`, their other phones learn of it, and an offer waits until
 * this phone knows what was dismissed there. A card that is to come back takes `useDismissCard`.
 */
export function useDismissals(sync = false) {
  const [expiryTimes, setExpiryTimes] = usePreference('cardExpiryTimes', sync);
  const isUnknown = useAreSettingsPending(sync) && sync;
  return {
    isDismissed: (key: string) => isUnknown || !isOfferedUntil(expiryTimes[key]),
    dismiss: (key: string) => setExpiryTimes((times) => ({ ...times, [key]: 0 })),
  };
}
