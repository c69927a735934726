import { millisecondsInMinute } from 'date-fns/constants';
import { useStatus } from '@/api-client/index';
import { refetchOnce } from '@/screens/shared/queryState';
import { useRefreshOnFocus } from '@/screens/shared/useRefreshOnFocus';

/**
 * What the monitoring for leaks has found. An address is verified in the customer's mail, maybe on another device: while one
 * isn't, each return asks again.
 */
export function useMonitoringStatus(isEnabled: boolean) {
  const status = useStatus({
    query: {
      enabled: isEnabled,
      staleTime: ({ state }) => (state.data?.hasUnverifiedAssets ? 0 : millisecondsInMinute),
    },
  });
  useRefreshOnFocus(() => isEnabled && status.data?.hasUnverifiedAssets && refetchOnce(status));
  return status;
}
