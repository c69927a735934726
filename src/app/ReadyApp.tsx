import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { BackgroundTask } from '@/core/BackgroundTask';
import { usePermissionsService, useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useInitializeNetworkState } from '@/core/networkState';
import { useInitializeCustomerSettings } from '@/core/preferences/useInitializeCustomerSettings';
import { useStorePrimaryNumber } from '@/core/preferences/useOnboardingValuesPreference';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature, useSetSentryFlagsInScope } from '@/core/remote-config/useFeature';
import { useRemoteStrings } from '@/core/texts/useRemoteStrings';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useSetSentryBottomAnimationInScope } from '@/framework/navigation/tabAnimation';
import { applyColorScheme } from '@/platform/appearance';
import { Navigation } from './Navigation';
import { useChangesOfOtherTabs } from './useChangesOfOtherTabs';
import { useEngagement } from './useEngagement';
import { useLanguage } from './useLanguage';
import { useLoginOfOtherTabs } from './useLoginOfOtherTabs';
import { usePreferencesOfOtherTabs } from './usePreferencesOfOtherTabs';
import { usePushMessages } from './usePushMessages';
import { useQueryRetrySwitch } from './useQueryRetrySwitch';
import { useSurveys } from './useSurveys';
import { useVpn } from './useVpn';

function CustomerSettings() {
  const isMirrored = useFeature('featureFlagCustomerSettingsMigration');
  useInitializeCustomerSettings(isMirrored);
  useStorePrimaryNumber(isMirrored);
  return null;
}

function Engagement() {
  useEngagement();
  return null;
}

function Vpn() {
  useVpn();
  return null;
}

export function ReadyApp() {
  const { theme, themeMode } = useKvadra();
  useSetSentryFlagsInScope();
  useSetSentryBottomAnimationInScope();
  useInitializeNetworkState(useVpnService(), usePermissionsService());
  useRemoteStrings();
  useSurveys();
  usePushMessages();
  useLoginOfOtherTabs();
  usePreferencesOfOtherTabs();
  useChangesOfOtherTabs();
  useQueryRetrySwitch();
  const isLoading = useLanguage();
  const [darkMode] = usePreference('darkMode');
  useEffect(() => applyColorScheme(themeMode, darkMode === 'system'), [themeMode, darkMode]);

  return (
    <>
      <BackgroundTask>
        <CustomerSettings />
      </BackgroundTask>
      <BackgroundTask>
        <Engagement />
      </BackgroundTask>
      <BackgroundTask>
        <Vpn />
      </BackgroundTask>
      <StatusBar
        animated
        barStyle={themeMode === 'dark' ? 'light-content' : 'dark-content'}
        backgroundColor={theme.colors['bg-neutral-primary_base']}
      />
      <Navigation isHidden={isLoading} />
    </>
  );
}
