import { use, useEffect, useState } from 'react';
import { type LayoutChangeEvent, Modal, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getString } from '@/core/texts/getString';
import { Presence } from '../elements/Presence';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import {
  type BubbleSize,
  getTooltipPlacement,
  keepInRoom,
  type TooltipAlignment,
  type TooltipPlacement,
  type TriggerPosition,
} from './getTooltipPlacement';
import { TooltipRichSkeleton } from './TooltipRichSkeleton';
import { TooltipSkeleton } from './TooltipSkeleton';

export { useMeasureTooltipTriggerPosition } from './useMeasureTooltipTriggerPosition';

/** What a component takes as its `tooltip`. The caller hides it, usually from `onDismiss`. */
export interface TooltipProps {
  type: 'plain' | 'rich';
  isVisible: boolean;
  /** Without one it stands on the right and has no arrow. */
  placement?: TooltipPlacement;
  alignment?: TooltipAlignment;
  title?: string;
  width?: number;
  onDismiss?: () => void;
  accessibilityLabel?: string;
  /** Dims the whole screen. Like all properties below, only for rich tooltips. */
  showBackdrop?: boolean;
  description?: string;
  /** Dismisses first, then acts. */
  button?: { label: string; onPress: () => void };
  stepIndicator?: { step: number; total: number };
  /** Measures the trigger again when it turns true. */
  remeasurePosition?: boolean;
}

const showAfter = 300;
const noInsets = { top: 0, left: 0, bottom: 0, right: 0 };
const noSize = { width: 0, height: 0 };

/** The bubble's position depends on its size, so it is first laid out invisibly each time. */
function useMeasuredBubble(isVisible: boolean) {
  // Counts how often the bubble was shown, so that sizes and timers of an earlier time are ignored.
  const [showing, setShowing] = useState({ isVisible, count: 0 });
  if (showing.isVisible !== isVisible) {
    setShowing({ isVisible, count: isVisible ? showing.count + 1 : showing.count });
  }
  const { count } = showing;
  const [measured, setMeasured] = useState<BubbleSize & { count: number }>();
  const [shown, setShown] = useState<number>();
  const size = measured?.count === count ? measured : undefined;
  const isMeasured = Boolean(size);
  useEffect(() => {
    if (!isVisible || !isMeasured) return;
    const timer = setTimeout(() => setShown(count), showAfter);
    return () => clearTimeout(timer);
  }, [isVisible, isMeasured, count]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    setMeasured((last) => {
      const isSame =
        last?.count === count && Math.abs(last.width - width) <= 1 && Math.abs(last.height - height) <= 1;
      return isSame ? last : { width, height, count };
    });
  };
  return { size, isShown: shown === count, count, onLayout };
}

export function Tooltip(props: TooltipProps & { triggerPosition: TriggerPosition }) {
  const { type, isVisible, placement, alignment, title, width, triggerPosition, onDismiss } = props;
  const { colors, spacing } = useKvadra().theme;
  const page = useWindowDimensions();
  const { size, isShown, count, onLayout } = useMeasuredBubble(isVisible);
  const insets = use(SafeAreaInsetsContext) ?? noInsets;
  const room = {
    top: insets.top,
    left: insets.left,
    bottom: page.height - insets.bottom,
    right: page.width - insets.right,
  };
  const { top, left } = keepInRoom(
    getTooltipPlacement(placement ?? '', alignment ?? 'center', triggerPosition, size ?? noSize, spacing.XS),
    size ?? noSize,
    room,
  );
  const dismiss = () => onDismiss?.();
  const looks = { placement, alignment, title, width };
  const { description, stepIndicator, button } = props;
  const bubble =
    type === 'plain' ? (
      <TooltipSkeleton {...looks} />
    ) : (
      <TooltipRichSkeleton
        {...{ ...looks, description, stepIndicator }}
        visible={isVisible && isShown}
        onDismiss={dismiss}
        button={
          button && {
            label: button.label,
            onPress: () => {
              dismiss();
              button.onPress();
            },
          }
        }
      />
    );
  const container = {
    onLayout,
    style: {
      ...({ position: 'absolute', left: 0, top: 0, zIndex: 1000 } as const),
      opacity: isShown ? 1 : 0,
      maxHeight: room.bottom - room.top,
      // `left` and `top` would change the bubble's room, so its size, and so its position again.
      transform: [{ translateX: left }, { translateY: top }],
    },
  };

  if (type === 'rich' && props.showBackdrop && onDismiss) {
    const backdrop = { backgroundColor: colors['bg-neutral-primary'], opacity: 0.5 };
    return (
      <Modal transparent statusBarTranslucent animationType="fade" visible={isVisible} aria-label={title}>
        <View style={[StyleSheet.absoluteFill, backdrop, { pointerEvents: 'none' }]} />
        {/* The key measures it again even if it is shown again before it has faded out. */}
        <View key={count} {...container}>
          {bubble}
        </View>
      </Modal>
    );
  }
  const { x = 0, y = 0, pageX = 0, pageY = 0 } = triggerPosition;
  return (
    // Lies over the window whatever box holds it.
    <Presence
      style={{ position: 'absolute', left: x - pageX, top: y - pageY, width: page.width, zIndex: 1000 }}
    >
      {isVisible && (
        <>
          {type === 'plain' && onDismiss && (
            <Pressable
              feedback="none"
              aria-label={getString('generic_close')}
              onPress={onDismiss}
              style={{ position: 'absolute', zIndex: 10, width: page.width, height: page.height }}
            />
          )}
          <View {...container} aria-label={props.accessibilityLabel} aria-live="polite">
            {bubble}
          </View>
        </>
      )}
    </Presence>
  );
}
