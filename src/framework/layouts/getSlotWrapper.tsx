import type { ReactElement } from 'react';
import type { Role, ViewStyle } from 'react-native';
import { DismissableButtonRow } from '@/design-system/components/DismissableButtonRow';
import { announcedAs } from '@/design-system/elements/announcedAs';
import { Pressable } from '@/design-system/elements/Pressable';
import { View } from '@/design-system/elements/View';
import type { KvadraTheme } from '@/design-system/theme/KvadraProvider';
import type { ContentItem, StackProps, StackSlot } from '../content/types';
import { BlockSeparator } from './BlockSeparator';

function arrangementOf({ layoutOptions }: StackSlot<ContentItem>): ViewStyle | undefined {
  if (!layoutOptions) return undefined;
  const { direction = 'column', alignmentHorizontal, alignmentVertical, gap, flexWrap } = layoutOptions;
  const [main, cross] =
    direction === 'row' ? [alignmentHorizontal, alignmentVertical] : [alignmentVertical, alignmentHorizontal];
  return {
    flexDirection: direction,
    justifyContent: main as ViewStyle['justifyContent'],
    alignItems: cross as ViewStyle['alignItems'],
    gap,
    flexWrap,
  };
}

function paddingsOf(slot: StackSlot<ContentItem>, canvas: boolean, { spacing }: KvadraTheme): ViewStyle {
  const usual = canvas ? spacing.S : slot.fillWholeSlotHeight ? 0 : spacing.M;
  return {
    paddingHorizontal: canvas || slot.fillWholeSlotWidth ? 0 : spacing.M,
    paddingTop: usual,
    paddingBottom: slot.slotSeparatorSize ? spacing[slot.slotSeparatorSize] : usual,
  };
}

const boxed = (blocks: ReactElement[], style?: ViewStyle) =>
  blocks.map((block) =>
    block.type === BlockSeparator ? (
      block
    ) : (
      <View key={block.key} style={style}>
        {block}
      </View>
    ),
  );

/**
 * Many blocks grow to fill what is around them. In a browser those of a column would share the slot's height evenly,
 * whatever they hold, so each gets a box of its own. In a row only cards that fill it get one, for equal shares.
 */
function placeBlocks(blocks: ReactElement[], slot: StackSlot<ContentItem>) {
  if (slot.layoutOptions?.direction !== 'row') return boxed(blocks);
  const items = slot.blocks.filter(({ type }) => type !== 'none');
  const areFillingCards = items.every((item) => item.type === 'stack' && item.props.fillContainer);
  return areFillingCards ? boxed(blocks, { flex: 1 }) : blocks;
}

const isInteractive = ({ props }: ReactElement) =>
  (props as { isInteractive?: boolean } | undefined)?.isInteractive === true;

interface SlotWrapperInput {
  theme: KvadraTheme;
  stack: StackProps;
  slot: StackSlot<ContentItem>;
  /** The slot's blocks as elements. */
  blocks: ReactElement[];
}

/** Wraps the drawn blocks of a slot with its layout, its press and its accessibility. */
export function getSlotWrapper({ theme, stack, slot, blocks }: SlotWrapperInput): ReactElement {
  const { canvas = false, fullWidthCanvas, isLoading } = stack;
  const isCardPressable = stack.onPress && !canvas && !fullWidthCanvas;
  const { onPress, onDismissSlot, accessibilityLabel, accessibilityState } = slot;
  const arrangement = arrangementOf(slot);
  const paddings = paddingsOf(slot, canvas, theme);
  const role = (slot.accessibilityRole === 'header' ? 'heading' : slot.accessibilityRole) as Role | undefined;
  const accessibilityProps = {
    ...(role === 'heading' && { 'aria-level': 2 }),
    'aria-label': accessibilityLabel,
    'aria-disabled': accessibilityState?.disabled,
    'aria-selected': accessibilityState?.selected,
    'aria-checked': accessibilityState?.checked,
    'aria-busy': accessibilityState?.busy,
    'aria-expanded': accessibilityState?.expanded,
  };
  const placed = placeBlocks(blocks, slot);
  const isDismissable = onDismissSlot && !isLoading;
  const content = isDismissable ? (
    <DismissableButtonRow onPressDismiss={onDismissSlot}>
      <View style={arrangement}>{placed}</View>
    </DismissableButtonRow>
  ) : (
    placed
  );
  const style = [!isDismissable && arrangement, paddings];

  if (onPress) {
    const isNamedWithin = role === 'none';
    return (
      <Pressable
        {...accessibilityProps}
        accessibilityHint={slot.accessibilityHint}
        accessible={!isNamedWithin}
        tabIndex={isNamedWithin ? -1 : undefined}
        role={role ?? 'button'}
        feedback="fade"
        onPress={onPress}
        style={style}
      >
        {content}
      </Pressable>
    );
  }
  // Never a disabled button: that would swallow the presses of what it holds.
  const announced =
    isCardPressable && blocks.some(isInteractive)
      ? announcedAs(role ?? 'button')
      : accessibilityLabel !== undefined && { accessible: true, role };
  return (
    <View {...accessibilityProps} {...announced} style={style}>
      {content}
    </View>
  );
}
