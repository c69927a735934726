import type { Preferences } from '@/core/preferences/schema';

export type ExpiryTimes = Preferences['cardExpiryTimes'];

/** The keys under which the front page's cards are dismissed in `cardExpiryTimes`. The TV tips bring their own. */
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

export const getPreferenceKeyToHideRecommendation = (productId: number, msisdn: string) =>
  `hide_recommendation_for_pid:${productId}_msisdn:${msisdn}`;

export const prefixForHideAbroadCard = 'hide_info_card_for_countryIso';
export const getPreferenceKeyToHideAbroadCard = (countryIso: string, msisdn: string) =>
  `${prefixForHideAbroadCard}:${countryIso}_msisdn:${msisdn}`;
