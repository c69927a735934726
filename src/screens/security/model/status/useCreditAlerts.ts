import { useGetAlerts } from '@/api-client';
import type { DebtConsent } from '@/api-client/services/debt-management/types';
import { useFeature } from '@/core/remote-config/useFeature';

/**
 * Tells whether there is new credit in the customer's name. Gives nothing without a consent to credit monitoring, as
 * the cache may still hold alerts from before the consent ended.
 */
export function useCreditAlerts(consent: DebtConsent | undefined) {
  const isShown = useFeature('featureFlagShowGlenvo');
  const isRead = isShown && consent?.active === true;
  const alerts = useGetAlerts({ query: { enabled: isRead } });
  return isRead ? alerts : undefined;
}
