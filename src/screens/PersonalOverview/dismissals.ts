import type { Preferences } from '@/core/preferences/schema';
import { secondsNow } from '@/platform/clock';

export type ExpiryTimes = Preferences['cardExpiryTimes'];

/**
 * The keys under which the front page's cards are dismissed in `cardExpiryTimes`, which maps each to a time in
 * seconds; 0 hides for good. Keys that other screens use as well are defined elsewhere: recommended products
 * (`getPreferenceKeyToHideRecommendation`), roaming (`getPreferenceKeyToHideAbroadCard`) and TV tips.
 */
export const dismissalKeys = {
  notificationPermission: 'notificationPermissionsCardPersonalOverview',
  contactInfoReminder: 'dismissContactInfoReminderCard',
  lyndaroPromo: 'hide_lyndaro_promo',
  onboardingModal: 'onboarding_modal_popup',
  onboardingPromo: 'onboarding_modal_promo_card',
  promotedFeature: (header: string, msisdn: string) =>
    `hide_recommendation_for_promoted_feature:${header}_msisdn:${msisdn}`,
  portingWelcome: (msisdn: string, iccId = '') => `porting_welcome_${msisdn}_${iccId}`,
  glenvoPromo: (msisdn: string) => `glenvo_promo_card_${msisdn}`,
  zerudaruverPromo: (msisdn: string) => `zerudaruver_promo_card_${msisdn}`,
};

/** Whether a card's expiry time is still ahead. Without an expiry time, `byDefault` decides. */
export const mayShowCard = (times: ExpiryTimes, key: string, byDefault = true) =>
  (times[key] ?? (byDefault ? Number.MAX_SAFE_INTEGER : 0)) > secondsNow();
