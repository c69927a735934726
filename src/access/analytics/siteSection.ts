import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { isSameNumber } from '@/core/format/phoneNumbers';

export type SiteSection = 'QV-Bedrift' | 'QV-Privat';

export const getSiteSection = (isCorporate?: boolean): SiteSection =>
  isCorporate ? 'QV-Bedrift' : 'QV-Privat';

/** Decided by the first subscription that the customer uses, or by the one with the given number. */
export function getSiteSectionFromSubs(
  subscriptions: readonly Pick<MobileSubscription, 'roles' | 'msisdn' | 'isCorporate'>[],
  msisdn?: string,
): SiteSection {
  const used = subscriptions.find(
    (subscription) =>
      subscription.roles.includes('USER') && (!msisdn || isSameNumber(subscription.msisdn, msisdn)),
  );
  return getSiteSection(used?.isCorporate);
}
