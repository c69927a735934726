import type { DebtConsent } from '@/api-client/services/debt-management/types';
import type { MonitoringStatus } from '@/api-client/services/ru-ruriv/types';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { Color, ColorToken } from '@/design-system/theme/tokens';
import type { StackItem } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import { statusToFillColorMap } from '../model/status/securityStatusMaps';

export type ActivationScreen =
  'LukamoAddMonitoredEmailScreen' | 'LukamoManageEmailAddressesScreen' | 'DossmarOverviewScreen';

/** A record that is being read, or couldn't be. */
interface Read<Data> {
  data: Data | undefined;
  isPending: boolean;
}

interface OnboardingStep {
  icon: UIIconName;
  title: TextKey;
  tagline: TextKey;
  /** "neutral": it can't be told. */
  status: 'success' | 'warning' | 'neutral';
  isLoading?: boolean;
  /** Where the user does what remains. */
  screen?: ActivationScreen;
}

const done = { status: 'success', tagline: 'GlenvoOnboarding:item_generic_activated_tagline' } as const;
const unknown = { status: 'neutral', tagline: 'generic_unable_to_fetch' } as const;
const remaining = (
  screen: ActivationScreen,
  tagline: TextKey = 'GlenvoOnboarding:item_generic_activation_remains_tagline',
) => ({ status: 'warning', tagline, screen }) as const;

function monitoringState({ hasAssets, hasUnverifiedAssets }: MonitoringStatus) {
  if (hasAssets === false) return remaining('LukamoAddMonitoredEmailScreen');
  return hasUnverifiedAssets
    ? remaining('LukamoManageEmailAddressesScreen', 'GlenvoOnboarding:item_lukamo_unverified_assets_tagline')
    : done;
}

const consentState = ({ active }: DebtConsent) =>
  active === false ? remaining('DossmarOverviewScreen') : done;

/** How far the customer has come, in the order in which the rest is to be done. */
export const makeOnboardingSteps = (
  monitoring: Read<MonitoringStatus>,
  consent: Read<DebtConsent>,
): OnboardingStep[] => [
  {
    icon: 'CartIcon',
    title: 'GlenvoOnboarding:item_order_title',
    tagline: 'GlenvoOnboarding:item_order_tagline',
    status: 'success',
  },
  {
    icon: 'SecurityOnOutlineIcon',
    title: 'GlenvoOnboarding:item_sikkerhetssenter_title',
    tagline: 'GlenvoOnboarding:item_sikkerhetssenter_tagline',
    status: 'success',
  },
  {
    icon: 'LockOutlineClosedIcon',
    title: 'lukamo_product_name_title',
    isLoading: monitoring.isPending,
    ...(monitoring.data ? monitoringState(monitoring.data) : unknown),
  },
  {
    icon: 'CreditCardIcon',
    title: 'nuvel_pluss_info_dossmar_description',
    isLoading: consent.isPending,
    ...(consent.data ? consentState(consent.data) : unknown),
  },
];

const statusIcons = {
  success: 'SuccessCircleOutlineIcon',
  warning: 'WarningCircleOutlineIcon',
  neutral: 'InfoCircleOutlineIcon',
} satisfies Record<OnboardingStep['status'], UIIconName>;

export const makeOnboardingStatusStack = (
  steps: OnboardingStep[],
  colors: Record<ColorToken, Color>,
): StackItem =>
  makeScreenStack(
    steps.map(({ icon, title, tagline, status, isLoading }) => ({
      // The icon on the right shows a state, so the row can't be pressed.
      accessibilityRole: 'none',
      blocks: [
        {
          type: 'circleIcon',
          key: title,
          isLoading,
          props: {
            ...{ icon, title: getString(title), tagline: getString(tagline), isInteractive: true },
            interactiveIcon: statusIcons[status],
            interactiveIconFill: colors[statusToFillColorMap[status]],
          },
        },
      ],
    })),
    'onboarding_status_stack',
  );
