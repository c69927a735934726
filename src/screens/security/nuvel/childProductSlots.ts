import type { DebtAlerts, DebtConsent } from '@/api-client/services/debt-management/types';
import type { MonitoringStatus } from '@/api-client/services/ru-ruriv/types';
import type { QueryState } from '@/core/cache/freshness';
import { VpnState } from '@/core/locator/VpnService';
import { getString, type TextKey } from '@/core/texts/getString';
import type { SayNone } from '@/core/texts/noneTexts';
import { makeSpinner } from '@/framework/content/commonItems';
import type { ContentItem, OptionalItem, PropsOf, StackSlot } from '@/framework/content/types';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeVpnSwitch } from '../model/makeVpnSwitch';
import { getDossmarConsentIsAlmostExpired } from '../model/status/getStatusInfo';
import type { SecurityActions } from '../useActionDelegateSecurity';

type Reading<Data> = QueryState & { data: Data | undefined };

/** How a product of the NUVEL package is marked. `makePackageAlerts` makes cards of what needs attention. */
type Finding = { onPress: () => void } & (
  | { status: 'warning' | 'critical'; label: TextKey }
  // Good news: its label waits until the answers are current.
  | { status: 'success'; label: (say: SayNone) => string }
);

const header = (title: string, tagline: TextKey, isInteractive = true): ContentItem => ({
  type: 'titleTagline',
  key: 'header',
  props: { title, tagline: getString(tagline), isInteractive },
});

const tag = (
  key: string,
  label: string,
  status: PropsOf<'statusTag'>['status'],
  { showIcon = true } = {},
): ContentItem => ({
  type: 'statusTag',
  key,
  props: { label, status, size: 'S', showIcon },
});

interface MonitoringTexts {
  name: 'lukamo' | 'dossmar';
  title?: string;
}

/** Can only be pressed once there is a finding. */
function makeMonitoringSlot(
  { name, title }: MonitoringTexts,
  answers: QueryState[],
  finding: Finding | undefined,
): StackSlot {
  const { state, say, refetch } = checkNone(answers, { isGoodNews: true });
  const productName = getString(`nuvel_pluss_info_${name}_description`);
  const label =
    finding?.status === 'success' ? say && finding.label(say) : finding && getString(finding.label);
  if (!label && state === 'unread')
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
            secondaryOnPress: () => void refetch?.(),
          },
        },
      ],
    };
  return {
    onPress: finding?.onPress,
    blocks: [
      header(title ?? productName, `nuvel_pluss_info_${name}_info`, !!finding),
      finding && label ? tag(`${name}_status`, label, finding.status) : makeSpinner(`loading_${name}`),
    ],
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
      : {
          label: (say) => say('lukamo_no_new_leaks_title'),
          status: 'success',
          onPress: openLukamoOverview,
        };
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
      ? { label: () => getString('generic_active'), status: 'success', onPress: openDossmarOverview }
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
  if (!isInstalled) return tag(key, getString('generic_get_started'), 'warning');
  if (hidesStatus) return undefined;
  return state === VpnState.CONNECTED
    ? tag(key, getString('generic_on'), 'success')
    : tag(key, getString('generic_off'), 'info', { showIcon: false });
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
