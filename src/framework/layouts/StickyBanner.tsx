import { useWindowDimensions, type ViewStyle } from 'react-native';
import { WarningBanner, type WarningBannerProps } from '@/design-system/components/WarningBanner';
import { Presence } from '@/design-system/elements/Presence';
import { useKvadra } from '@/design-system/theme/KvadraProvider';

interface StickyBannerProps {
  banner?: WarningBannerProps;
  top?: number;
  backgroundColor?: ViewStyle['backgroundColor'];
  onHeight?: (height: number) => void;
}

/** Lies over the top of a list, as wide as the window. */
export function StickyBanner({ banner, top = 0, backgroundColor, onHeight }: StickyBannerProps) {
  const { width } = useWindowDimensions();
  const { colors } = useKvadra().theme;
  // In dark mode the banner's own colour lets the list shine through.
  const ground = backgroundColor ?? colors['bg-neutral-primary'];
  return (
    <Presence
      from="above"
      style={{ position: 'absolute', zIndex: 2, top, left: 0, width, backgroundColor: ground }}
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
    >
      {banner && <WarningBanner {...banner} />}
    </Presence>
  );
}
