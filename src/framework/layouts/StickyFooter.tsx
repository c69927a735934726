import { useWindowDimensions, type ViewStyle } from 'react-native';
import { Presence } from '@/design-system/elements/Presence';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useFontScale } from '@/design-system/theme/system';
import { renderComponent } from '../content/renderComponent';
import type { ContentItem } from '../content/types';

export const hasFooter = (item?: ContentItem): item is ContentItem =>
  item !== undefined && item.type !== 'none';

/** Where the window is too low for a footer below the list, the item stands at the list's end instead. */
export function usePlacedFooter(item?: ContentItem): { sticky?: ContentItem; atEnd?: ContentItem } {
  const { height } = useWindowDimensions();
  const isLow = height / useFontScale() < 400;
  return isLow ? { atEnd: item } : { sticky: item };
}

interface StickyFooterProps {
  item?: ContentItem;
  /** Those of the list's rows. */
  rowStyle: ViewStyle;
  /** What the phone's own buttons take of the lower edge. */
  phoneButtons: number;
}

/** An item that stays in view, below the list. */
export function StickyFooter({ item, rowStyle, phoneButtons }: StickyFooterProps) {
  const { colors, spacing } = useKvadra().theme;
  return (
    // Otherwise Android flattens the view away, and the footer glides into place whenever a page opens.
    <View collapsable={false} style={{ backgroundColor: colors['bg-neutral-primary'] }}>
      <Presence
        from="below"
        style={[rowStyle, { paddingTop: spacing.M, paddingBottom: spacing.M + phoneButtons }]}
      >
        {hasFooter(item) && renderComponent(item)}
      </Presence>
    </View>
  );
}
