import type { CustomerSetting } from '@/api-client/services/customer-settings/types';
import { inDays } from './dates';

/** Somebody who has used the app for long: its introductions are behind them. */
export const introductionsSeen = (): CustomerSetting[] => [
  { key: 'glenvoOnboardingShown', value: 'true', updated: inDays(-200) },
  { key: 'cardExpiryTimes', value: JSON.stringify({ onboarding_modal_popup: 0 }), updated: inDays(-90) },
];
