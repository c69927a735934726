import type { DebtConsent } from '@/api-client/services/debt-management/types';
import type { MonitoringStatus } from '@/api-client/services/ru-ruriv/types';
import { type Freshness, getFreshnessForGoodNews } from '@/core/cache/freshness';
import type { TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { GlenvoActions } from '../model/status/getStatusInfo';
import type { SecurityStatusLevel } from '../model/status/securityStatusMaps';
import type { SecurityRecord } from '../model/status/useSecurityRecords';

/** How far the customer has set up a service, as far as that is known. */
export interface SecuritySetupStep {
  state: 'activated' | 'unverified' | 'remaining' | Exclude<Freshness, 'current'>;
  tagline: TextKey;
  level: SecurityStatusLevel;
  icon: UIIconName;
  /** What the customer does next. */
  action?: Extract<keyof GlenvoActions, 'onAddLukamoEmail' | 'manageLukamoEmails' | 'openDossmarOverview'>;
}

const remaining = {
  state: 'remaining',
  tagline: 'GlenvoOnboarding:item_generic_activation_remains_tagline',
  level: 'warning',
  icon: 'WarningCircleOutlineIcon',
} as const;

const makeStepWithoutAction = (freshness: Freshness): SecuritySetupStep =>
  freshness === 'current'
    ? {
        state: 'activated',
        tagline: 'GlenvoOnboarding:item_generic_activated_tagline',
        level: 'success',
        icon: 'SuccessCircleOutlineIcon',
      }
    : {
        state: freshness,
        tagline: freshness === 'reading' ? 'generic_loading' : 'generic_unable_to_fetch',
        level: 'neutral',
        icon: 'InfoCircleOutlineIcon',
      };

/** The step of identity-leak monitoring. */
export function getLukamoSetupStatus(record: SecurityRecord<MonitoringStatus>): SecuritySetupStep {
  const { data } = record;
  if (data && !data.hasAssets) return { ...remaining, action: 'onAddLukamoEmail' };
  if (!data?.hasUnverifiedAssets) return makeStepWithoutAction(getFreshnessForGoodNews(record));
  return {
    ...remaining,
    state: 'unverified',
    tagline: 'GlenvoOnboarding:item_lukamo_unverified_assets_tagline',
    action: 'manageLukamoEmails',
  };
}

/** The step of credit monitoring. */
export const getDossmarSetupStatus = (record: SecurityRecord<DebtConsent>): SecuritySetupStep =>
  record.data && !record.data.active
    ? { ...remaining, action: 'openDossmarOverview' }
    : makeStepWithoutAction(getFreshnessForGoodNews(record));
