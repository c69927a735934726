import type { UseQueryResult } from '@tanstack/react-query';
import type { DebtAlerts, DebtConsent } from '@/api-client/services/debt-management/types';
import type { MonitoringStatus } from '@/api-client/services/ru-ruriv/types';
import { VpnState } from '@/core/locator/VpnService';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeSpinner } from '@/framework/content/commonItems';
import type { ContentItem, OptionalItem, PropsOf, StackSlot } from '@/framework/content/types';
import { joinFreshness } from '@/screens/shared/queryState';
import { makeVpnSwitch } from '../model/makeVpnSwitch';
import { getDossmarConsentIsAlmostExpired } from '../model/status/getStatusInfo';
import type { SecurityActions } from '../useActionDelegateSecurity';

type Reading<Answer> = Pick<UseQueryResult<Answer>, 'data' | 'refetch'> &
  Parameters<typeof joinFreshness>[0][number];

interface Finding {
  label: TextKey;
  status: PropsOf<'statusTag'>['status'];
  onPress: () => void;
}

const header = (title: string, tagline: TextKey, isInteractive = true): ContentItem => ({
  type: 'titleTagline',
  key: 'header',
  props: { title, tagline: getString(tagline), isInteractive },
});

const tag = (
  key: string,
  label: TextKey,
  status: Finding['status'],
  { showIcon = true } = {},
): ContentItem => ({
  type: 'statusTag',
  key,
  props: { label: getString(label), status, size: 'S', showIcon },
});

interface MonitoringTexts {
  name: 'lukamo' | 'dossmar';
  title?: string;
}

/** Can only be pressed once there is a finding. A good one needs current answers to all that is read for it. */
function makeMonitoringSlot(
  { name, title }: MonitoringTexts,
  readings: Reading<unknown>[],
  finding: Finding | undefined,
): StackSlot {
  const { freshness } = joinFreshness(readings);
  const productName = getString(`nuvel_pluss_info_${name}_description`);
  const makeHeader = (isInteractive: boolean) =>
    header(title ?? productName, `nuvel_pluss_info_${name}_info`, isInteractive);
  if (finding && (finding.status !== 'success' || freshness === 'current')) {
    const { label, status, onPress } = finding;
    return { onPress, blocks: [makeHeader(true), tag(`${name}_status`, label, status)] };
  }
  if (freshness === 'unread') {
    return {
      blocks: [
        {
          type: 'error',
          key: `error_${name}`,
          props: { title: productName, description: getString(`${name}_could_not_load`) },
        },
        {
          type: 'filledButtonBlock',
          key: `retry_${name}`,
          props: {
            variant: 'right',
            secondaryTitle: getString('generic_try_again'),
            secondaryOnPress: () => readings.forEach(({ refetch }) => void refetch()),
          },
        },
      ],
    };
  }
  return {
    onPress: finding?.onPress,
    blocks: [makeHeader(!!finding), makeSpinner(`loading_${name}`)],
  };
}

/** Identity-leak monitoring. */
export const makeLukamoSlot = (
  title: string | undefined,
  monitoring: Reading<MonitoringStatus>,
  {
    onAddLukamoEmail,
    openLukamoOverview,
    viewBreaches,
  }: Pick<SecurityActions, 'onAddLukamoEmail' | 'openLukamoOverview' | 'viewBreaches'>,
): StackSlot => {
  const describe = (status: MonitoringStatus): Finding => {
    if (!status.hasAssets)
      return { label: 'generic_get_started', status: 'warning', onPress: onAddLukamoEmail };
    if (status.hasUnreadBreaches)
      return {
        label: 'nuvelId_details_monitored_object_breached',
        status: 'critical',
        onPress: viewBreaches,
      };
    return status.hasUnverifiedAssets
      ? { label: 'lukamo_verify_email', status: 'warning', onPress: openLukamoOverview }
      : { label: 'lukamo_no_new_leaks_title', status: 'success', onPress: openLukamoOverview };
  };
  return makeMonitoringSlot(
    { name: 'lukamo', title },
    [monitoring],
    monitoring.data && describe(monitoring.data),
  );
};

/** Credit monitoring. */
export const makeDossmarSlot = (
  title: string | undefined,
  { consent, creditAlerts }: { consent: Reading<DebtConsent>; creditAlerts?: Reading<DebtAlerts> },
  {
    openDossmarOverview,
    openDossmarContent,
  }: Pick<SecurityActions, 'openDossmarOverview' | 'openDossmarContent'>,
): StackSlot => {
  const describe = (answer: DebtConsent): Finding => {
    if (creditAlerts?.data?.hasAlerts)
      return {
        label: 'SecurityScreen:ulmeno_dossmar_critical_status',
        status: 'critical',
        onPress: openDossmarOverview,
      };
    if (getDossmarConsentIsAlmostExpired(answer))
      return {
        label: 'nuvel_pluss_dossmar_renew_consent_card_title',
        status: 'warning',
        onPress: openDossmarContent,
      };
    return answer.active
      ? { label: 'generic_active', status: 'success', onPress: openDossmarOverview }
      : { label: 'generic_get_started', status: 'warning', onPress: openDossmarOverview };
  };
  return makeMonitoringSlot(
    { name: 'dossmar', title },
    creditAlerts ? [consent, creditAlerts] : [consent],
    consent.data && describe(consent.data),
  );
};

interface VpnOnPhone {
  state: VpnState;
  isInstalled: boolean;
  /** Set when a switch beside it already shows the state. */
  hidesStatus: boolean;
}

function makeVpnTag({ state, isInstalled, hidesStatus }: VpnOnPhone): OptionalItem {
  const key = 'nuvel_wifi_status';
  if (!isInstalled) return tag(key, 'generic_get_started', 'warning');
  if (hidesStatus) return undefined;
  return state === VpnState.CONNECTED
    ? tag(key, 'generic_on', 'success')
    : tag(key, 'generic_off', 'info', { showIcon: false });
}

export const makeNuvelWifiSlot = (
  title: string | undefined,
  vpn: VpnOnPhone,
  {
    openNUVELSetupScreen,
    openNUVELOverview,
  }: Pick<SecurityActions, 'openNUVELSetupScreen' | 'openNUVELOverview'>,
): StackSlot => ({
  onPress: vpn.isInstalled ? openNUVELOverview : openNUVELSetupScreen,
  blocks: [
    header(title ?? getString('nuvel_pluss_info_vpn_description'), 'nuvel_pluss_info_vpn_info'),
    makeVpnTag(vpn),
  ],
});

export const makeNuvelWifiSwitchSlot = (...vpn: Parameters<typeof makeVpnSwitch>): StackSlot => ({
  blocks: [makeVpnSwitch(...vpn)],
});

/** Fraud insurance. */
export const makeZovoreruvavuroruvSlot = (title: string | undefined, onPress: () => void): StackSlot => ({
  onPress,
  blocks: [
    header(title ?? getString('nuvel_pluss_info_zorurir_description'), 'nuvel_pluss_info_zorurir_info'),
  ],
});
