import type { DebtConsent } from '@/api-client/services/debt-management/types';
import type { MonitoringStatus } from '@/api-client/services/ru-ruriv/types';
import { getString } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { KvadraTheme } from '@/design-system/theme/KvadraProvider';
import type { Color } from '@/design-system/theme/tokens';

export interface SecuritySetupStep {
  tagline: string;
  action?: () => void;
  activated: boolean;
  interactiveIcon?: UIIconName;
  interactiveIconFill?: Color;
}

const remaining = (action: (() => void) | undefined): SecuritySetupStep => ({
  tagline: getString('GlenvoOnboarding:item_generic_activation_remains_tagline'),
  action,
  activated: false,
});
const done = ({ colors }: KvadraTheme): SecuritySetupStep => ({
  tagline: getString('GlenvoOnboarding:item_generic_activated_tagline'),
  activated: true,
  interactiveIcon: 'SuccessCircleOutlineIcon',
  interactiveIconFill: colors['fg-success-primary'],
});

/** The step of identity-leak monitoring; an unknown status counts as not activated. */
export function getLukamoSetupStatus(
  monitoring: MonitoringStatus | undefined,
  onAddEmail: (() => void) | undefined,
  onManageEmails: (() => void) | undefined,
  theme: KvadraTheme,
): SecuritySetupStep {
  if (!monitoring?.hasAssets) return remaining(onAddEmail);
  if (!monitoring.hasUnverifiedAssets) return done(theme);
  return {
    tagline: getString('GlenvoOnboarding:item_lukamo_unverified_assets_tagline'),
    action: onManageEmails,
    activated: false,
    interactiveIcon: 'WarningCircleOutlineIcon',
    interactiveIconFill: theme.colors['fg-warning-primary'],
  };
}

/** The step of credit monitoring. */
export const getDossmarSetupStatus = (
  consent: DebtConsent | undefined,
  onOpenOverview: (() => void) | undefined,
  theme: KvadraTheme,
): SecuritySetupStep => (consent?.active ? done(theme) : remaining(onOpenOverview));
