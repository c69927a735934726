import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { getString } from '@/core/texts/getString';
import { HeaderButton } from '@/design-system/components/HeaderButton';
import type { TooltipProps } from '@/design-system/components/Tooltip';
import { View } from '@/design-system/elements/View';
import { UIIcon } from '@/design-system/icons';
import type { KvadraTheme } from '@/design-system/theme/KvadraProvider';
import type { AppNavigationProp } from './types';

interface PersonalOverviewHeader {
  navigation: Pick<AppNavigationProp, 'navigate'>;
  unreadNotifications: number;
  isHeaderShadowVisible: boolean;
  theme: KvadraTheme;
  settingsTooltip?: TooltipProps;
}

/** The header of the front page: the logo, and buttons for the settings and the inbox. */
export function getPersonalOverviewScreenOptions(
  header: PersonalOverviewHeader,
): NativeStackNavigationOptions {
  const { navigation, unreadNotifications, isHeaderShadowVisible, theme, settingsTooltip } = header;
  const { colors, spacing } = theme;
  return {
    title: '',
    headerLargeTitleEnabled: false,
    headerTitleAlign: 'center',
    headerStyle: { backgroundColor: colors['bg-neutral-secondary'] },
    headerShadowVisible: isHeaderShadowVisible,
    headerLeft: () => <UIIcon name="VeltrumIcon" size="XL" fill={colors['fg-veltrum-primary']} />,
    headerRight: () => (
      <View style={{ flexDirection: 'row', gap: spacing.M }}>
        <HeaderButton
          type="tertiary"
          label=""
          icon="SettingsIcon"
          iconPlacement="left"
          accessibilityLabel={getString('generic_settings')}
          tooltip={settingsTooltip}
          onPress={() => navigation.navigate('SettingsScreen')}
        />
        <HeaderButton
          type="tertiary"
          label=""
          icon={unreadNotifications > 0 ? 'NotificationNewIcon' : 'NotificationNoneIcon'}
          accessibilityLabel={getString('generic_messages')}
          accessibilityHint={getString('inbox_messages_unread', {
            NotificationsCount: unreadNotifications,
          })}
          onPress={() => navigation.navigate('Inbox')}
        />
      </View>
    ),
  };
}
