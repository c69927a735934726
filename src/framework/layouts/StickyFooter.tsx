import { use } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Presence } from '@/design-system/elements/Presence';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import {
  useGlobalPadding,
  useHorizontalLayoutPadding,
  useSafeLayoutWidth,
} from '@/design-system/theme/layoutWidths';
import { useFontScale } from '@/design-system/theme/system';
import { renderComponent } from '../content/renderComponent';
import type { ContentItem } from '../content/types';
import { IsAboveTabBar } from '../navigation/tabBarHeight';

export const hasFooter = (item?: ContentItem): item is ContentItem =>
  item !== undefined && item.type !== 'none';

/** Where the window is too low for a footer over the list, the item stands at the list's end instead. */
export function usePlacedFooter(item?: ContentItem): { sticky?: ContentItem; atEnd?: ContentItem } {
  const { height } = useWindowDimensions();
  const isLow = height / useFontScale() < 400;
  return isLow ? { atEnd: item } : { sticky: item };
}

/** An item fixed to the bottom edge. The list ends above it. */
export function StickyFooter(props: { item?: ContentItem; onHeight: (height: number) => void }) {
  const { item, onHeight } = props;
  const { colors } = useKvadra().theme;
  const width = useSafeLayoutWidth();
  const paddingHorizontal = useHorizontalLayoutPadding();
  const paddingVertical = useGlobalPadding();
  const backgroundColor = colors['bg-neutral-primary'];
  return (
    <SafeAreaView
      edges={use(IsAboveTabBar) ? ['left', 'right'] : ['left', 'right', 'bottom']}
      style={{ position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' }}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      <Presence from="below" style={{ width, paddingHorizontal, paddingVertical, backgroundColor }}>
        {hasFooter(item) && renderComponent(item)}
      </Presence>
    </SafeAreaView>
  );
}
