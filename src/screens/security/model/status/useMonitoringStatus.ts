import { useStatus } from '@/api-client';
import { staleTime } from '@/core/cache/queryClient';
import { refetchOnce } from '@/screens/shared/reading/queryState';
import { useRefreshOnFocus } from '@/screens/shared/reading/useRefreshOnFocus';

/**
 * What the monitoring for leaks has found. While an e-mail address is unverified, the status is read again at each
 * return to the screen: the customer may have verified the address in their mail, maybe on another device.
 */
export function useMonitoringStatus(isEnabled: boolean) {
  const status = useStatus({
    query: {
      enabled: isEnabled,
      staleTime: ({ state }) => (state.data?.hasUnverifiedAssets ? 0 : staleTime),
    },
  });
  useRefreshOnFocus(() => isEnabled && status.data?.hasUnverifiedAssets && refetchOnce(status));
  return status;
}
