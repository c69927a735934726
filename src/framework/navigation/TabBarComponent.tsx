import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { KeyboardEvent } from 'react';
import { View } from '@/design-system/elements/View';
import { tabBarHeight$ } from './tabBarHeight';

/** In a browser the tabs are links, which the space bar doesn't press by itself. */
const pressWithSpace = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    if (!event.repeat) (event.target as HTMLElement).click();
  },
};

/** The standard bar, which also reports its height. */
export const TabBarComponent = (props: BottomTabBarProps) => (
  <View
    {...(pressWithSpace as object)}
    onLayout={({ nativeEvent }) => {
      // Under a modal the bar is away; its height stays known.
      if (nativeEvent.layout.height > 0) tabBarHeight$.set(nativeEvent.layout.height);
    }}
  >
    <BottomTabBar {...props} />
  </View>
);
