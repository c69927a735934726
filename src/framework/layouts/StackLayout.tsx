import { NavigationRouteContext } from '@react-navigation/native';
import { memo, type ReactElement, useContext } from 'react';
import { type LayoutRectangle, useWindowDimensions, type ViewStyle } from 'react-native';
import { CardTitle } from '@/design-system/components/CardTitle';
import { DismissableButtonRow } from '@/design-system/components/DismissableButtonRow';
import { AnimatedView } from '@/design-system/elements/AnimatedView';
import { Pressable } from '@/design-system/elements/Pressable';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useHorizontalLayoutPadding, useSafeLayoutWidth } from '@/design-system/theme/layoutWidths';
import { shadowStyle } from '@/design-system/theme/shadows';
import type { ColorToken } from '@/design-system/theme/tokens';
import type { ContentItem, DrawItem, StackProps, StackSlot, StackState } from '../content/types';
import { pageName } from '../navigation/pageName';
import { BlockSeparator } from './BlockSeparator';
import { getSlotWrapper } from './getSlotWrapper';

export interface StackLayoutProps extends StackProps {
  drawItem: DrawItem;
  isStackInCarousel?: boolean;
  /** Told of the frame of the block with the key `targetBlockKey`. */
  onBlockLayout?: (frame: LayoutRectangle, blockKey?: string) => void;
  targetBlockKey?: string;
}

const looks: Record<StackState, { background: ColorToken; border: ColorToken }> = {
  neutral: { background: 'bg-neutral-secondary', border: 'border-neutral-primary' },
  critical: { background: 'bg-critical-primary', border: 'border-critical-primary' },
  info: { background: 'bg-info-primary', border: 'border-info-primary' },
  success: { background: 'bg-success-primary', border: 'border-success-primary' },
  warning: { background: 'bg-warning-primary', border: 'border-warning-primary' },
  attention: { background: 'bg-attention-primary', border: 'border-attention-primary' },
};

/** An accordion's title is the label of its button, and what follows is what it shows: neither names the slot. */
const withoutAccordion = ({ blocks }: StackSlot<ContentItem>) => {
  const accordion = blocks.findIndex(({ type }) => type === 'accordion');
  return accordion < 0 ? blocks : blocks.slice(0, accordion);
};

/** The first text under that name in these slots. */
function findText(slots: StackSlot<ContentItem>[], name: 'title' | 'detailsText'): string | undefined {
  for (const { props } of slots.flatMap(withoutAccordion)) {
    const text = props && Reflect.get(props, name);
    if (typeof text === 'string' && text) return text;
  }
  return undefined;
}
const titleOf = (slots: StackSlot<ContentItem>[]) => findText(slots, 'title');

export const StackLayout = memo(function StackLayout(props: StackLayoutProps) {
  const { slots, state = 'neutral', canvas, transparent, fillContainer, onPress } = props;
  const { theme } = useKvadra();
  const { colors, radii, shadow } = theme;
  const sectionTitle = useContext(CardTitle);
  const route = useContext(NavigationRouteContext);
  const { width } = useWindowDimensions();
  const margin = (width - useSafeLayoutWidth()) / 2;
  // A band fills the window. What it holds keeps to the page's column, less the padding that each slot has anyway.
  const isBand = props.fullWidthCanvas && !canvas;
  const columnPadding = useHorizontalLayoutPadding() - theme.spacing.M;
  const isPlain = transparent || (canvas && state === 'neutral');
  const look = looks[state] ?? looks.neutral;
  const backgroundColor = isPlain ? undefined : colors[look.background];

  const firstShown = slots.findIndex(({ blocks }) => blocks.some(({ type }) => type !== 'none'));
  // Keys count empty slots too: otherwise a slot that fills would remount those below it, and a field would
  // lose its focus.
  const slotsAndLines = slots.flatMap((slot, index) => {
    const blocks = drawBlocks(slot, index === firstShown, props);
    if (!blocks.length) return [];
    const key = `slot${index}`;
    const wrapped = getSlotWrapper({ theme, stack: props, slot, blocks });
    return [
      <CardTitle
        key={key}
        value={slot.subject ?? titleOf([slot, ...slots]) ?? sectionTitle ?? findText([slot], 'detailsText')}
      >
        {isBand && !slot.fillWholeSlotWidth ? (
          <View style={{ paddingHorizontal: columnPadding }}>{wrapped}</View>
        ) : (
          wrapped
        )}
      </CardTitle>,
      <StackSeparator key={`${key}_line`} hideSeparatorLine={canvas || slot.hideSeparatorLine} />,
    ];
  });
  // No line below the last one.
  const content = slotsAndLines.slice(0, -1);

  const choices = slots.flatMap(({ blocks }) => blocks).filter(({ type }) => type === 'radioButtonItem');
  const group = choices.length > 1 && {
    role: 'radiogroup' as const,
    'aria-label': titleOf(slots) ?? sectionTitle ?? (route && pageName(route)),
  };

  if (canvas || isBand) {
    const band = isBand && {
      width,
      paddingHorizontal: margin,
      marginHorizontal: props.isStackInCarousel ? 0 : -margin,
    };
    return (
      <AnimatedView {...group} glides style={[{ backgroundColor }, band]}>
        {content}
      </AnimatedView>
    );
  }

  const grow: ViewStyle = { flexGrow: fillContainer ? 1 : 0 };
  const card: ViewStyle = {
    borderCurve: 'continuous',
    borderRadius: radii.M,
    borderWidth: 0.5,
    borderColor: isPlain ? 'transparent' : colors[look.border],
    backgroundColor,
  };
  const size = (!transparent && props.shadow) || 'none';
  // If the slot can't be pressed itself, its role describes the press on the whole card.
  const isLink = slots.some((slot) => !slot.onPress && slot.accessibilityRole === 'link');
  const isNamedWithin = slots.some((slot) => slot.accessibilityRole === 'none');
  return (
    <AnimatedView {...group} glides style={grow}>
      <Pressable
        accessible={false}
        role={isNamedWithin ? 'none' : isLink ? 'link' : 'button'}
        tabIndex={isNamedWithin && onPress ? -1 : undefined}
        feedback="fade"
        onPress={onPress}
        style={({ pressed }) => [card, grow, shadowStyle(shadow[pressed ? 'pressed' : 'notPressed'][size])]}
      >
        {content}
      </Pressable>
    </AnimatedView>
  );
});

function drawBlocks(
  slot: StackSlot<ContentItem>,
  isFirstSlot: boolean,
  props: StackLayoutProps,
): ReactElement[] {
  const { drawItem, state = 'neutral', isLoading = false, onDismiss, onBlockLayout, targetBlockKey } = props;
  const present = slot.blocks.filter(({ type }) => type !== 'none');
  const blocksAndGaps = present.flatMap((block, index) => {
    let element: ReactElement | null = drawItem(
      block,
      block.isLoading ?? isLoading,
      props.disableLoadingAnimation,
    );
    if (!element) return [];
    if (onBlockLayout && targetBlockKey !== undefined && block.key === targetBlockKey) {
      element = (
        <MeasurableBlock key={block.key} blockKey={block.key} shouldMeasure onLayout={onBlockLayout}>
          {element}
        </MeasurableBlock>
      );
    }
    if (onDismiss && !isLoading && isFirstSlot && index === 0) {
      element = (
        <DismissableButtonRow
          key={block.key}
          onPressDismiss={onDismiss}
          positionAboslute={isPicture(block)}
          neutralState={state === 'neutral'}
        >
          {element}
        </DismissableButtonRow>
      );
    }
    return [element, <BlockSeparator key={`${block.key}_gap`} separatorSize={block.separatorSize} />];
  });
  // No gap below the last one.
  return blocksAndGaps.slice(0, -1);
}

const isPicture = ({ type }: ContentItem) => type === 'heroImage';

function StackSeparator({ hideSeparatorLine }: { hideSeparatorLine?: boolean }) {
  const borderColor = useKvadra().theme.colors['border-neutral-primary'];
  return (
    <View style={hideSeparatorLine ? { height: 0 } : { height: 1, borderTopWidth: 0.25, borderColor }} />
  );
}

interface MeasurableBlockProps {
  blockKey?: string;
  shouldMeasure: boolean;
  onLayout: (frame: LayoutRectangle, blockKey?: string) => void;
  children: ReactElement;
}

function MeasurableBlock({ blockKey, shouldMeasure, onLayout, children }: MeasurableBlockProps) {
  if (!shouldMeasure) return children;
  return <View onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout, blockKey)}>{children}</View>;
}
