import { usePreference } from '@/core/preferences/usePreference';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { AppNavigationProp } from '@/framework/navigation/types';
import { useSecurityRecords } from '../model/status/useSecurityRecords';
import { makeOnboardingStatusStack, makeOnboardingSteps } from './onboardingSteps';
import type { SecuritySetupStep } from './setupSteps';

/** The screens for the remaining steps. */
const activationScreens = {
  onAddLukamoEmail: 'LukamoAddMonitoredEmailScreen',
  manageLukamoEmails: 'LukamoManageEmailAddressesScreen',
  openDossmarOverview: 'DossmarOverviewScreen',
} as const satisfies Record<NonNullable<SecuritySetupStep['action']>, string>;
type ActivationScreen = (typeof activationScreens)[keyof typeof activationScreens];

/** How far the activation of the security subscription has come, and the ways out of its introduction. */
export function useGetGlenvoOnboardingStatusStack(
  navigation: Pick<AppNavigationProp, 'goBack' | 'isFocused' | 'navigate'>,
) {
  const { colors } = useKvadra().theme;
  const [, setWasShown] = usePreference('glenvoOnboardingShown', true);
  const steps = makeOnboardingSteps(useSecurityRecords(true).records);
  const next = steps.find(({ action }) => action)?.action;

  const close = (then?: () => void) => {
    // A second press while the screen closes must not close another.
    if (!navigation.isFocused()) return;
    setWasShown(true);
    navigation.goBack();
    then?.();
  };
  const openSecurity = (...screens: ActivationScreen[]) => {
    const routes = (['SecurityScreen', ...screens] as const).map((name) => ({ name }));
    navigation.navigate('SecurityStack', { state: { routes } });
  };
  return {
    card: makeOnboardingStatusStack(steps, colors),
    isNeedingActivation: next !== undefined,
    /** Also false while it is unknown. */
    isActivated: steps.every(({ state }) => state === 'activated'),
    isLoading: steps.some(({ state }) => state === 'reading'),
    onPress: () => close(next && (() => openSecurity(activationScreens[next]))),
    onPostpone: () => close(() => openSecurity()),
  };
}
