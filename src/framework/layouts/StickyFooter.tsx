import { SafeAreaView } from 'react-native-safe-area-context';
import { Presence } from '@/design-system/elements/Presence';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import {
  useGlobalPadding,
  useHorizontalLayoutPadding,
  useSafeLayoutWidth,
} from '@/design-system/theme/layoutWidths';
import { renderComponent } from '../content/renderComponent';
import type { ContentItem } from '../content/types';

/** `opaqueBackground`: the rows pass beneath a band instead of showing round the item. */
export type StickyFooterItem = ContentItem & { opaqueBackground?: boolean };

export const hasFooter = (item?: StickyFooterItem): item is StickyFooterItem =>
  item !== undefined && item.type !== 'none';

/** An item fixed to the bottom edge, over the list. */
export function StickyFooter(props: { item?: StickyFooterItem; onHeight: (height: number) => void }) {
  const { item, onHeight } = props;
  const { colors } = useKvadra().theme;
  const width = useSafeLayoutWidth();
  const paddingHorizontal = useHorizontalLayoutPadding();
  const paddingVertical = useGlobalPadding();
  const backgroundColor = item?.opaqueBackground ? colors['bg-neutral-primary'] : undefined;
  return (
    <SafeAreaView
      edges={['left', 'right', 'bottom']}
      style={{ position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' }}
    >
      <Presence
        from="below"
        style={{ width, paddingHorizontal, paddingVertical, backgroundColor, pointerEvents: 'box-none' }}
        onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      >
        {hasFooter(item) && renderComponent(item)}
      </Presence>
    </SafeAreaView>
  );
}
