import type { UseQueryResult } from '@tanstack/react-query';
import { useGetConsent, useStatus } from '@/api-client';
import type { DebtAlerts, DebtConsent } from '@/api-client/services/debt-management/types';
import type { MonitoringStatus } from '@/api-client/services/ru-ruriv/types';
import { type Freshness, getFreshness, isAwaited } from '@/screens/shared/queryState';
import { useFollowNews } from '@/screens/shared/useFollowNews';
import { useCreditAlerts } from './useCreditAlerts';

/** An old answer may still report a problem, but only a current one may say that there is none. */
export interface SecurityRecord<Answer> {
  data?: Answer;
  freshness: Freshness;
  /** For the first time: what has failed isn't waited for while it is asked again. */
  isAwaited?: boolean;
}

/** The answers that decide a customer's security status. */
export interface SecurityRecords {
  monitoring: SecurityRecord<MonitoringStatus>;
  consent: SecurityRecord<DebtConsent>;
  alerts: SecurityRecord<DebtAlerts>;
}

const toSecurityRecord = <Answer>(query: UseQueryResult<Answer>): SecurityRecord<Answer> => ({
  data: query.data,
  freshness: getFreshness(query),
  isAwaited: isAwaited(query),
});

export function useSecurityRecords(isEnabled: boolean): {
  records: SecurityRecords;
  refetch: () => Promise<unknown>;
} {
  // The customer may be back within seconds from the e-mail that verifies an address.
  const status = useStatus({ query: { enabled: isEnabled, staleTime: 0 } });
  const consent = useGetConsent({ query: { enabled: isEnabled } });
  const alerts = useCreditAlerts(isEnabled ? consent.data : undefined);
  const refetch = () => Promise.all([status.refetch(), consent.refetch(), alerts?.refetch()]);
  useFollowNews(() => isEnabled && refetch());
  return {
    records: {
      monitoring: toSecurityRecord(status),
      consent: toSecurityRecord(consent),
      alerts: alerts ? toSecurityRecord(alerts) : { freshness: 'unread' },
    },
    refetch,
  };
}
