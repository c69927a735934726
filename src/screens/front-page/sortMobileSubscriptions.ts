import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';

const shownTypes: string[] = ['VOICE', 'MBB', 'M2M'];

/** `mobile` are the subscriptions that the customer uses, `family` those that they own but somebody else uses. */
export function sortMobileSubscriptions(subscriptions: MobileSubscription[] | undefined) {
  const shown = subscriptions?.filter(
    ({ subscriptionFamily, subscriptionType }) =>
      subscriptionFamily !== 'PET_TRACKER' && shownTypes.includes(subscriptionType),
  );
  const family = shown?.filter(({ roles }) => roles.includes('OWNER') && !roles.includes('USER'));
  return {
    mobile: shown?.filter(({ roles }) => roles.includes('USER')),
    family,
    promotedFeatures: (family ?? []).filter(({ promotedFeature }) => promotedFeature),
  };
}
