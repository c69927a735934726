import { useRef } from 'react';
import { useInitializeCustomerSettings } from '@/core/preferences/useInitializeCustomerSettings';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useHasGlenvo } from '@/screens/Security/model/products/glenvo';
import type { FrontPageNavigation } from './types';

/** Opens the introduction to the security subscription, once, for those who have it and haven't seen it. */
export function useShowGlenvoOnboardingComponent(navigation: FrontPageNavigation) {
  // Another of the customer's phones may have shown it.
  const { isInitialized } = useInitializeCustomerSettings(useFeature('featureFlagCustomerSettingsMigration'));
  const { hasGlenvo, isPending, refetch } = useHasGlenvo();
  const [wasShown] = usePreference('glenvoOnboardingShown');
  const isDue = hasGlenvo && !wasShown && isInitialized;
  const wasOpened = useRef(false);
  useMoveOn(isDue, () => {
    if (wasOpened.current) return;
    wasOpened.current = true;
    navigation.navigate('GlenvoOnboardingScreen');
  });
  return { isPending, refetch };
}
