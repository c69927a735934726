import { useGetAlerts, useGetConsent, useStatus } from '@/api-client';

/** What a customer's security status rests on. Alerts exist only for those who consented to credit monitoring. */
export function useSecurityRecords(isEnabled: boolean) {
  const status = useStatus({ query: { enabled: isEnabled } });
  const consent = useGetConsent({ query: { enabled: isEnabled } });
  const hasConsented = !!consent.data?.active;
  const alerts = useGetAlerts({ query: { enabled: isEnabled && hasConsented } });
  return {
    monitoring: status.data,
    consent: consent.data,
    // Those read before a consent ended are still in the cache.
    alerts: hasConsented ? alerts.data : undefined,
    isLoading: status.isPending || consent.isPending || (hasConsented && alerts.isPending),
    refetch: () => Promise.all([status.refetch(), consent.refetch(), hasConsented && alerts.refetch()]),
  };
}
