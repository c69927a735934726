import type { ViewStyle } from 'react-native';
import { type Elements, View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import type { TooltipAlignment, TooltipPlacement } from './getTooltipPlacement';
import { Text } from './Text';

export interface ArrowProps {
  type: 'up' | 'down' | 'left' | 'right';
  alignment?: TooltipAlignment;
}

const places = { start: 'flex-start', center: 'center', end: 'flex-end' } as const;
const turned: ViewStyle = { transform: [{ rotate: '180deg' }] };

/** A triangle: a box without content, of whose borders only one has a colour. */
export function Arrow({ type, alignment = 'center' }: ArrowProps) {
  const { colors, spacing } = useKvadra().theme;
  const color = colors['bg-accent-primary_standout'];
  const isVertical = type === 'up' || type === 'down';
  const shape: ViewStyle = isVertical
    ? {
        borderLeftWidth: 6.5,
        borderRightWidth: 6.5,
        borderBottomWidth: 6,
        borderBottomColor: color,
        // Overlaps the bubble by one unit: otherwise a thin line shows between them.
        marginHorizontal: spacing.S,
        marginVertical: -1,
      }
    : {
        borderTopWidth: 6.5,
        borderBottomWidth: 6.5,
        borderRightWidth: 8,
        borderRightColor: color,
        marginVertical: spacing.S,
      };
  return (
    <View
      style={[
        { width: 0, height: 0, borderStyle: 'solid', borderColor: 'transparent' },
        shape,
        { alignSelf: places[alignment] ?? 'center' },
        (type === 'down' || type === 'right') && turned,
      ]}
    />
  );
}

interface BubbleWithArrowProps {
  placement?: TooltipPlacement;
  alignment?: TooltipAlignment;
  children: Elements;
}

/** A bubble with its arrow on the side of the trigger. */
export const BubbleWithArrow = ({ placement, alignment, children }: BubbleWithArrowProps) => (
  <View style={{ flexShrink: 1 }}>
    {placement === 'bottom' && <Arrow type="up" alignment={alignment} />}
    <View style={{ flexDirection: 'row', flexShrink: 1 }}>
      {placement === 'right' && <Arrow type="left" alignment={alignment} />}
      {children}
      {placement === 'left' && <Arrow type="right" alignment={alignment} />}
    </View>
    {placement === 'top' && <Arrow type="down" alignment={alignment} />}
  </View>
);

export interface TooltipSkeletonProps extends Omit<BubbleWithArrowProps, 'children'> {
  title?: string;
  width?: number;
}

/** The plain bubble: one short text. */
export function TooltipSkeleton({ title, width, ...side }: TooltipSkeletonProps) {
  const { colors, spacing, radii } = useKvadra().theme;
  const backgroundColor = colors['bg-accent-primary_standout'];
  return (
    <BubbleWithArrow {...side}>
      <View style={{ width, padding: spacing.S, borderRadius: radii.XS, backgroundColor }}>
        <Text size="XS" color="text-neutral-primary_inverted">
          {title}
        </Text>
      </View>
    </BubbleWithArrow>
  );
}
