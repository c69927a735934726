import { useGetSettingsForLoggedInUser } from '@/api-client';
import type { DebtAlerts, DebtConsent } from '@/api-client/services/debt-management/types';
import type { MonitoringStatus } from '@/api-client/services/ru-ruriv/types';
import { useDismissCard } from '@/core/preferences/useDismissCard';
import { getString } from '@/core/texts/getString';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { ColorToken } from '@/design-system/theme/tokens';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { showDialog } from '@/platform/dialog';
import { type GlenvoActions, getStatusInfo } from './getStatusInfo';
import { makeGlenvoStatusStack, makeSetupCard } from './makeGlenvoStatusStack';
import { statusToFillBackgroundColorMap } from './securityStatusMaps';
import { getDossmarSetupStatus, getLukamoSetupStatus } from './setupSteps';

const confirmDismissal = (onConfirm: () => void) =>
  showDialog(
    getString('SecurityScreen:onboarding_dismiss_alert_title'),
    getString('SecurityScreen:onboarding_dismiss_alert_description'),
    [
      { text: getString('generic_confirm'), style: 'default', onPress: onConfirm },
      { text: getString('generic_cancel'), style: 'cancel' },
    ],
  );

interface GlenvoStatus {
  hasGlenvo: boolean;
  monitoring: MonitoringStatus | undefined;
  consent: DebtConsent | undefined;
  alerts: DebtAlerts | undefined;
  isLoading: boolean;
  actions: GlenvoActions;
}

/** The status block of customers with Glenvo, and the colour of the page around it. */
export function useGetGlenvoSecurityStatusStack({
  hasGlenvo,
  monitoring,
  consent,
  alerts,
  isLoading,
  actions,
}: GlenvoStatus): { stack: ContentItem; state?: ColorToken } {
  const { theme } = useKvadra();
  const areSettingsPending = useGetSettingsForLoggedInUser(undefined, {
    query: { enabled: hasGlenvo },
  }).isPending;
  const { isCardDismissed, dismissCard } = useDismissCard('glenvo_setup_card', true);
  if (!hasGlenvo) return { stack: { type: 'none' } };

  const { onAddLukamoEmail, manageLukamoEmails, openDossmarOverview } = actions;
  const lukamo = getLukamoSetupStatus(monitoring, onAddLukamoEmail, manageLukamoEmails, theme);
  const dossmar = getDossmarSetupStatus(consent, openDossmarOverview, theme);
  // Someone whose records can't be read must not be told to start over.
  const isSetupKnownToRemain = (!!monitoring && !lukamo.activated) || (!!consent && !dossmar.activated);
  const showsSetup = isSetupKnownToRemain && !areSettingsPending && !isCardDismissed;

  const info = getStatusInfo({ monitoring, consent, alerts, isLoading, actions, compact: showsSetup });
  const setupCard: OptionalItem =
    showsSetup && makeSetupCard({ lukamo, dossmar }, isLoading, () => confirmDismissal(() => dismissCard()));
  return {
    stack: makeGlenvoStatusStack(info, setupCard, isLoading, theme),
    state: statusToFillBackgroundColorMap[info.status],
  };
}
