import type { DebtConsent } from '@/api-client/services/debt-management/types';
import { getCurrentDate, getRelativeDaysBetween } from '@/core/dates';
import { getString, type TextKey } from '@/core/texts/getString';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { isAwaited } from '@/screens/shared/reading/queryState';
import type { SecurityStatusLevel } from './securityStatusMaps';
import type { SecurityRecords } from './useSecurityRecords';

/** Open the screens where the customer deals with what was found. */
export interface GlenvoActions {
  viewBreaches: () => void;
  openDossmarOverview: () => void;
  openDossmarContent: () => void;
  onAddLukamoEmail: () => void;
  manageLukamoEmails: () => void;
  /** Repeats the failed reads. */
  onRetry?: () => void;
}

export interface SecurityStatusInfo {
  status: SecurityStatusLevel;
  statusText: string;
  isLoading?: boolean;
  detailsText?: string;
  action?: { label: string; onPress?: () => void };
}

const warningDays = 30;

/** True also after the last day of a consent that still counts as active. */
export const getDossmarConsentIsAlmostExpired = (consent: DebtConsent | undefined): boolean =>
  !!consent?.active &&
  !!consent.expiresAt &&
  getRelativeDaysBetween(consent.expiresAt, getCurrentDate()) < warningDays;

interface Finding {
  isFound: (records: SecurityRecords) => boolean | undefined;
  status: SecurityStatusLevel;
  text: TextKey;
  details: TextKey;
  label: TextKey;
  action: Exclude<keyof GlenvoActions, 'onRetry'>;
}

/**
 * What customers with Glenvo are told, the most serious first. Unread data is never a finding. For those with the NUVEL
 * package, `makePackageAlerts.ts` and `childProductSlots.ts` decide.
 */
const findings: Finding[] = [
  {
    isFound: ({ monitoring }) => monitoring.data?.hasUnreadBreaches,
    status: 'critical',
    text: 'SecurityScreen:ulmeno_rodavor_critical_status',
    details: 'SecurityScreen:ulmeno_rodavor_critical_details',
    label: 'SecurityScreen:ulmeno_critical_action_label',
    action: 'viewBreaches',
  },
  {
    isFound: ({ alerts }) => alerts?.data?.hasAlerts,
    status: 'critical',
    text: 'SecurityScreen:ulmeno_dossmar_critical_status',
    details: 'SecurityScreen:ulmeno_dossmar_critical_details',
    label: 'SecurityScreen:ulmeno_critical_action_label',
    action: 'openDossmarOverview',
  },
  {
    isFound: ({ consent }) => getDossmarConsentIsAlmostExpired(consent.data),
    status: 'warning',
    text: 'SecurityScreen:ulmeno_dossmar_warning_status',
    details: 'SecurityScreen:ulmeno_dossmar_warning_details',
    label: 'SecurityScreen:ulmeno_warning_action_label',
    action: 'openDossmarContent',
  },
  {
    isFound: ({ monitoring }) => monitoring.data && !monitoring.data.hasAssets,
    status: 'attention',
    text: 'SecurityScreen:ulmeno_lukamo_attention1_status',
    details: 'SecurityScreen:ulmeno_lukamo_attention1_details',
    label: 'SecurityScreen:ulmeno_lukamo_attention1_action_label',
    action: 'onAddLukamoEmail',
  },
  {
    isFound: ({ monitoring }) => monitoring.data?.hasUnverifiedAssets,
    status: 'attention',
    text: 'SecurityScreen:ulmeno_lukamo_attention2_status',
    details: 'SecurityScreen:ulmeno_lukamo_attention2_details',
    label: 'SecurityScreen:ulmeno_lukamo_attention2_action_label',
    action: 'manageLukamoEmails',
  },
  {
    isFound: ({ consent }) => consent.data && !consent.data.active,
    status: 'attention',
    text: 'SecurityScreen:ulmeno_dossmar_attention_status',
    details: 'SecurityScreen:ulmeno_generic_attention_details',
    label: 'SecurityScreen:ulmeno_dossmar_attention_action_label',
    action: 'openDossmarOverview',
  },
];

function describe(records: SecurityRecords, actions?: GlenvoActions): SecurityStatusInfo {
  const { monitoring, consent, alerts } = records;
  const answers = alerts ? [monitoring, consent, alerts] : [monitoring, consent];
  const loading: SecurityStatusInfo = {
    status: 'neutral',
    statusText: getString('security_getting_your_status'),
    isLoading: true,
  };
  if (answers.some(isAwaited)) return loading;
  const finding = findings.find(({ isFound }) => isFound(records));
  if (finding) {
    const { status, text, details, label, action } = finding;
    return {
      status,
      statusText: getString(text),
      detailsText: getString(details),
      action: { label: getString(label), onPress: actions?.[action] },
    };
  }
  const { state, say } = checkNone(answers, { isGoodNews: true });
  if (say) return { status: 'success', statusText: say('SecurityScreen:ulmeno_success_status') };
  if (state === 'reading') return loading;
  return {
    status: 'neutral',
    statusText: getString('generic_unable_to_fetch'),
    ...(actions?.onRetry && {
      action: { label: getString('generic_try_again'), onPress: actions.onRetry },
    }),
  };
}

/** How safe the customer is, and the one thing to do about it. The compact form stands above the setup card. */
export function getStatusInfo(
  records: SecurityRecords,
  { actions, compact = false }: { actions?: GlenvoActions; compact?: boolean } = {},
): SecurityStatusInfo {
  const info = describe(records, actions);
  if (!compact) return info;
  const isCritical = info.status === 'critical';
  return {
    status: info.status,
    isLoading: info.isLoading,
    statusText: getString(isCritical ? 'SecurityScreen:glenvo_status_critical_title' : 'generic_get_started'),
    detailsText: getString('SecurityScreen:ulmeno_generic_attention_details'),
    ...(isCritical && { action: info.action }),
  };
}
