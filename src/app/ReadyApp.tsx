import { focusManager } from '@tanstack/react-query';
import { StatusBar } from 'react-native';
import { usePermissionsService, useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useInitializeNetworkState } from '@/core/networkState';
import { useInitializeCustomerSettings } from '@/core/preferences/useInitializeCustomerSettings';
import { useFeature, useSetSentryFlagsInScope } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { useRemoteStrings } from '@/core/texts/useRemoteStrings';
import { useAppState } from '@/core/useAppState';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { Text } from '@/design-system/components/Text';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { AppStateStatus } from '@/platform/types';
import { useEngagement } from './useEngagement';
import { useLanguage } from './useLanguage';
import { useQueryRetrySwitch } from './useQueryRetrySwitch';

const followFocus = (state: AppStateStatus) => focusManager.setFocused(state === 'active');

export function ReadyApp() {
  const { theme, themeMode } = useKvadra();
  useSetSentryFlagsInScope();
  useInitializeCustomerSettings(useFeature('featureFlagCustomerSettingsMigration'));
  useInitializeNetworkState(useVpnService(), usePermissionsService());
  useAppState(followFocus);
  useRemoteStrings();
  useEngagement();
  useQueryRetrySwitch();
  const { isLoading } = useLanguage();

  return (
    <>
      <StatusBar
        animated
        barStyle={themeMode === 'dark' ? 'light-content' : 'dark-content'}
        backgroundColor={theme.colors['bg-neutral-primary_base']}
      />
      {isLoading ? <LoadingScreen theme={theme} /> : <Welcome />}
    </>
  );
}

function Welcome() {
  const { theme } = useKvadra();
  const backgroundColor = theme.colors['bg-neutral-primary'];
  return (
    <View
      style={{
        flex: 1,
        justifyContent: 'center',
        gap: theme.spacing.M,
        padding: theme.spacing.L,
        backgroundColor,
      }}
    >
      <Text type="Title" size="L" alignment="center">
        {getString('intro_header')}
      </Text>
      <Text alignment="center">{getString('intro_info')}</Text>
    </View>
  );
}
