import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { usePermissionsService, useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useInitializeNetworkState } from '@/core/networkState';
import { useInitializeCustomerSettings } from '@/core/preferences/useInitializeCustomerSettings';
import { useFeature, useSetSentryFlagsInScope } from '@/core/remote-config/useFeature';
import { useRemoteStrings } from '@/core/texts/useRemoteStrings';
import { useAppState } from '@/core/useAppState';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useSetSentryBottomAnimationInScope } from '@/framework/navigation/tabAnimation';
import { colorSurroundings } from '@/platform/appearance';
import type { AppStateStatus } from '@/platform/types';
import { Navigation } from './Navigation';
import { useEngagement } from './useEngagement';
import { useLanguage } from './useLanguage';
import { usePushMessages } from './usePushMessages';
import { useQueryRetrySwitch } from './useQueryRetrySwitch';
import { useSurveys } from './useSurveys';
import { useVpn } from './useVpn';

const followFocus = (state: AppStateStatus) => focusManager.setFocused(state === 'active');

export function ReadyApp() {
  const { theme, themeMode } = useKvadra();
  useSetSentryFlagsInScope();
  useSetSentryBottomAnimationInScope();
  useInitializeCustomerSettings(useFeature('featureFlagCustomerSettingsMigration'));
  useInitializeNetworkState(useVpnService(), usePermissionsService());
  useAppState(followFocus);
  useRemoteStrings();
  useSurveys();
  useEngagement();
  usePushMessages();
  useVpn();
  useQueryRetrySwitch();
  const isLoading = useLanguage();
  useEffect(() => colorSurroundings(themeMode), [themeMode]);

  return (
    <>
      <StatusBar
        animated
        barStyle={themeMode === 'dark' ? 'light-content' : 'dark-content'}
        backgroundColor={theme.colors['bg-neutral-primary_base']}
      />
      <Navigation isAway={isLoading} />
    </>
  );
}
