import { secondsNow } from '@/platform/clock';

// The entries of `cardExpiryTimes` are seconds since 1970. What an entry means depends on who stored it.

type Expiry = number | undefined;

/**
 * For offers on the front page: shown until that time and never after it, so 0 hides at once. Without an entry, `byDefault`
 * decides. A card that is to come back takes `useDismissCard`.
 */
export const isOfferedUntil = (expiry: Expiry, byDefault = true) =>
  expiry === undefined ? byDefault : expiry > secondsNow();

/** For cards that come back: hidden until that time, or for good if it is 0. */
export const isHiddenUntil = (expiry: Expiry) =>
  expiry !== undefined && (expiry === 0 || expiry > secondsNow());

/** For cards that store when the user closed them. */
export const wasClosed = (expiry: Expiry) => expiry !== undefined && expiry <= secondsNow();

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
