import { secondsNow } from '@/platform/clock';

/** An entry of `cardExpiryTimes`, in seconds since 1970. */
type Expiry = number | undefined;

/**
 * For offers, which don't come back: shown until that time and never after it, so 0 hides at once. Without an entry,
 * `byDefault` decides. For cards that `useDismissCard` has hidden, the time says when they show again.
 */
export const isOfferedUntil = (expiry: Expiry, byDefault = true) =>
  expiry === undefined ? byDefault : expiry > secondsNow();

const lasting = (expiry: Expiry = -1) => expiry || Number.POSITIVE_INFINITY;
/** Each phone needs a permission of its own, whatever was answered on another one. */
const isOfOnePhone = (card: string) => card.startsWith('notificationPermission');

/** What two devices have stored: of a card that both have dismissed, the entry that lasts longer counts. */
export const joinExpiryTimes = (own: Record<string, number>, theirs: Record<string, number>) => ({
  ...own,
  ...Object.fromEntries(
    Object.entries(theirs).filter(
      ([card, expiry]) => !isOfOnePhone(card) && lasting(expiry) >= lasting(own[card]),
    ),
  ),
});
