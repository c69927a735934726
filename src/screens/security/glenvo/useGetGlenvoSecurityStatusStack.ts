import { useAreSettingsPending } from '@/core/preferences/useAreSettingsPending';
import { useDismissCard } from '@/core/preferences/useDismissCard';
import { getString } from '@/core/texts/getString';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { ColorToken } from '@/design-system/theme/tokens';
import type { OptionalItem } from '@/framework/content/types';
import { showDialog } from '@/platform/dialog';
import { type GlenvoActions, getStatusInfo } from '../model/status/getStatusInfo';
import { statusToFillBackgroundColorMap } from '../model/status/securityStatusMaps';
import type { SecurityRecords } from '../model/status/useSecurityRecords';
import { makeGlenvoStatusStack, makeSetupCard } from './makeGlenvoStatusStack';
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
  records: SecurityRecords;
  actions: GlenvoActions;
}

/** The status block of customers with Glenvo. */
export function useGetGlenvoSecurityStatusStack({ hasGlenvo, records, actions }: GlenvoStatus): {
  stack: OptionalItem;
  /** The colour of the page around the block. */
  state?: ColorToken;
} {
  const { theme } = useKvadra();
  const areSettingsPending = useAreSettingsPending(hasGlenvo);
  const { isCardDismissed, dismissCard } = useDismissCard('glenvo_setup_card', true);
  if (!hasGlenvo) return { stack: undefined };

  const steps = {
    lukamo: getLukamoSetupStatus(records.monitoring),
    dossmar: getDossmarSetupStatus(records.consent),
  };
  // Someone whose records can't be read must not be told to start over.
  const isSetupKnownToRemain = !!steps.lukamo.action || !!steps.dossmar.action;
  const showsSetup = isSetupKnownToRemain && !areSettingsPending && !isCardDismissed;

  const info = getStatusInfo(records, { actions, compact: showsSetup });
  const setupCard: OptionalItem =
    showsSetup &&
    makeSetupCard({
      ...steps,
      isLoading: !!info.isLoading,
      actions,
      theme,
      onDismiss: () => confirmDismissal(() => dismissCard()),
    });
  return {
    stack: makeGlenvoStatusStack(info, setupCard, theme),
    state: statusToFillBackgroundColorMap[info.status],
  };
}
