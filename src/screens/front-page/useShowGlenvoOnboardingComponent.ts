import { useRef } from 'react';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { useObservable } from '@/core/useObservable';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useHasGlenvo } from '@/screens/security/model/products/glenvo';
import type { FrontPageNavigation } from './types';

/** Opens the introduction to the security subscription, once, for those who have it and haven't seen it. */
export function useShowGlenvoOnboardingComponent(navigation: FrontPageNavigation) {
  // Another of the customer's phones may have shown it.
  const areSettingsKnown = useObservable(usePreferencesService().areSettingsMerged$);
  const { hasGlenvo, isPending, refetch } = useHasGlenvo();
  const [wasShown] = usePreference('glenvoOnboardingShown');
  const isDue = hasGlenvo && !wasShown && areSettingsKnown;
  const wasOpened = useRef(false);
  useMoveOn(isDue, () => {
    if (wasOpened.current) return;
    wasOpened.current = true;
    navigation.navigate('GlenvoOnboardingScreen');
  });
  return { isPending, refetch };
}
