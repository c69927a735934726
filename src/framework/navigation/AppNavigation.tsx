import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { UIIcon } from '@/design-system/icons';
import { fonts } from '@/design-system/theme/fonts';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { AppStack } from './AppStack';
import { TabBarComponent } from './TabBarComponent';
import { getBottomTabAnimationConfig } from './tabAnimation';
import { type BadgeContent, UnreadMessageCount } from './tabBadges';
import { tabBarCover } from './tabBarCover';
import { tabs } from './tabs';
import type { TabName, TabParams } from './types';

// Browsers need this call: without it, the keyboard could still reach what is in the hidden tabs.
enableScreens();

const Tabs = createBottomTabNavigator<TabParams>();

/** A badge without a number leaves the icon in sight. */
const dot = { minWidth: 10, height: 10, borderRadius: 5, top: 2, end: 5 };

/** One component a tab, so that each keeps its own stack. */
const stacks = Object.fromEntries(
  tabs.map(({ name, firstRoute }) => [name, () => <AppStack initialRoute={firstRoute} />]),
) as Record<TabName, () => React.JSX.Element>;

/** The app while somebody is logged in: a bar of tabs, each with a stack of its own. */
export function AppNavigation({ badges }: { badges: BadgeContent }) {
  const { colors, spacing } = useKvadra().theme;
  const { bottom } = useSafeAreaInsets();
  const hasInvoiceTab = useFeature('featureFlagMoveInvoicesToBottomTab');
  const isAnimated = useFeature('featureFlagEnableBottomTabAnimation');
  const [animation] = useState(getBottomTabAnimationConfig);
  const shown = tabs.filter(({ name }) => hasInvoiceTab || name !== 'InvoiceStack');

  const active = colors['fg-interactive-primary_standout'];
  // The library's default is too pale for these small labels.
  const inactive = colors['fg-neutral-secondary'];
  const screenOptions: BottomTabNavigationOptions = {
    ...(isAnimated && animation && { animation }),
    headerShown: false,
    tabBarAllowFontScaling: false,
    tabBarHideOnKeyboard: true,
    tabBarBadgeStyle: {
      fontSize: 12,
      fontFamily: fonts.bold.fontFamily,
      color: colors['text-interactive-primary_inverted'],
    },
    tabBarLabelStyle: { fontFamily: fonts.regular.fontFamily },
    tabBarActiveTintColor: active,
    tabBarInactiveTintColor: inactive,
    tabBarIconStyle: { width: spacing['2XL'] },
    // Room for the large icons above their labels.
    tabBarStyle: { backgroundColor: colors['bg-neutral-primary_base'], height: 60 + bottom },
  };

  return (
    <UnreadMessageCount value={badges.unreadMessageCount}>
      <Tabs.Navigator screenOptions={screenOptions} tabBar={(props) => <TabBarComponent {...props} />}>
        {shown.map((tab, index) => {
          const badge = tab.badge?.(badges) ?? {};
          return (
            <Tabs.Screen
              key={tab.name}
              name={tab.name}
              getComponent={() => stacks[tab.name]}
              options={({ route, navigation }) => ({
                title: getString(tab.title),
                tabBarIcon: ({ focused }) => (
                  <UIIcon name={tab.icon} size="L" fill={focused ? active : inactive} />
                ),
                // The space keeps a number apart from the tab's name, which follows it.
                tabBarBadge: badge.content && `${badge.content} `,
                tabBarAccessibilityLabel: tab.label({ part: index + 1, whole: shown.length }, badges),
                ...(badge.content !== undefined && {
                  tabBarBadgeStyle: [
                    screenOptions.tabBarBadgeStyle,
                    { backgroundColor: badge.backgroundColor },
                    badge.content === '' && dot,
                  ],
                }),
                ...tabBarCover(route, navigation.getState()),
              })}
            />
          );
        })}
      </Tabs.Navigator>
    </UnreadMessageCount>
  );
}
