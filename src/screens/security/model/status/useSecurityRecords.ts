import type { UseQueryResult } from '@tanstack/react-query';
import { useGetConsent } from '@/api-client';
import type { DebtAlerts, DebtConsent } from '@/api-client/services/debt-management/types';
import type { MonitoringStatus } from '@/api-client/services/ru-ruriv/types';
import type { QueryState } from '@/core/cache/freshness';
import { refetchStale, useKeepFresh } from '@/screens/shared/reading/useKeepFresh';
import { useCreditAlerts } from './useCreditAlerts';
import { useMonitoringStatus } from './useMonitoringStatus';

export type SecurityRecord<Data> = QueryState &
  Pick<UseQueryResult<Data>, 'data' | 'isPending' | 'errorUpdateCount'>;

/** The answers that decide a customer's security status. */
export interface SecurityRecords {
  monitoring: SecurityRecord<MonitoringStatus>;
  consent: SecurityRecord<DebtConsent>;
  /** Undefined without an active consent. */
  alerts?: SecurityRecord<DebtAlerts>;
}

export function useSecurityRecords(isEnabled: boolean): {
  records: SecurityRecords;
  refetch: () => Promise<unknown>;
} {
  const monitoring = useMonitoringStatus(isEnabled);
  const consent = useGetConsent({ query: { enabled: isEnabled } });
  const alerts = useCreditAlerts(isEnabled ? consent.data : undefined);
  const refetch = () => Promise.all([monitoring.refetch(), consent.refetch(), alerts?.refetch()]);
  useKeepFresh(() => isEnabled && Promise.all([monitoring, consent, alerts].map(refetchStale)));
  return { records: { monitoring, consent, alerts }, refetch };
}
