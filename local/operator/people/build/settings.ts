import type { CustomerSetting } from '@/api-client/services/customer-settings/types';
import { inDays } from './dates';

/** The settings of a person who has already seen the app's introductions. */
export const introductionsSeen = (): CustomerSetting[] => [
  { key: 'glenvoOnboardingShown', value: 'true', updated: inDays(-200) },
  { key: 'cardExpiryTimes', value: JSON.stringify({ onboarding_modal_popup: 0 }), updated: inDays(-90) },
];
