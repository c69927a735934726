import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

/** On a phone, modals cover the tab bar by themselves. */
export const tabBarCover = (_tab: object, _state: object): BottomTabNavigationOptions => ({});
