import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from '@/design-system/elements/View';
import { tabBarHeight$ } from './tabBarHeight';

/** The standard bar, which also reports its height. */
export const TabBarComponent = (props: BottomTabBarProps) => (
  <View
    onLayout={({ nativeEvent }) => {
      // Under a modal the bar is away; its height stays known.
      if (nativeEvent.layout.height > 0) tabBarHeight$.set(nativeEvent.layout.height);
    }}
  >
    <BottomTabBar {...props} />
  </View>
);
