import { useGetAlerts } from '@/api-client/index';
import type { DebtConsent } from '@/api-client/services/debt-management/types';
import { useFeature } from '@/core/remote-config/useFeature';

/**
 * Tells whether there is new credit in the customer's name. Only those who consented to credit monitoring have alerts:
 * what was read before the consent ended is still in the cache.
 */
export function useCreditAlerts(consent: DebtConsent | undefined) {
  const isShown = useFeature('featureFlagShowGlenvo');
  const isRead = isShown && consent?.active === true;
  const alerts = useGetAlerts({ query: { enabled: isRead } });
  return isRead ? alerts : undefined;
}
