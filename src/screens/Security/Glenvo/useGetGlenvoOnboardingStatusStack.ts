import { useGetConsent, useStatus } from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { AppNavigationProp } from '@/framework/navigation/types';
import { type ActivationScreen, makeOnboardingStatusStack, makeOnboardingSteps } from './onboardingSteps';

/** How far the activation of the security subscription has come, and the ways out of its introduction. */
export function useGetGlenvoOnboardingStatusStack(
  navigation: Pick<AppNavigationProp, 'goBack' | 'isFocused' | 'navigate'>,
) {
  const { colors } = useKvadra().theme;
  const [, setWasShown] = usePreference('glenvoOnboardingShown', true);
  const steps = makeOnboardingSteps(useStatus(), useGetConsent());
  const next = steps.find(({ screen }) => screen)?.screen;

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
    /** False while it can't be told, or not yet. */
    isActivated: steps.every(({ status }) => status === 'success'),
    isLoading: steps.some(({ isLoading }) => isLoading),
    onPress: () => close(next && (() => openSecurity(next))),
    onPostpone: () => close(() => openSecurity()),
  };
}
