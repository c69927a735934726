import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getString } from '@/core/texts/getString';

const levels = {
  SAFETY_LEVEL_MEDIUM: 'subscription_classification_safety_level_medium',
  SAFETY_LEVEL_HIGH: 'subscription_classification_safety_level_high',
} as const;

const isLevel = (value: string | undefined): value is keyof typeof levels =>
  value !== undefined && Object.hasOwn(levels, value);

/** Which protection comes with a subscription, in words. The id counts only where there is no name. */
export function getPossibleSecurityLevel(
  classifications: MobileSubscription['classifications'],
): string | undefined {
  const level = classifications?.map(({ name, classificationId }) => name || classificationId).find(isLevel);
  return level && getString(levels[level]);
}
