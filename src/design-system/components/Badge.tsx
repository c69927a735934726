import type { ViewStyle } from 'react-native';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { SkeletonLoading } from './SkeletonLoading';
import { Text, type TextLook } from './Text';

export interface BadgeProps {
  label: string;
  size?: keyof typeof sizes;
  compact?: boolean;
  /** Unless set, the badge overlaps what stands above it. */
  disableTopMargin?: boolean;
}

const sizes = {
  L: { text: 'M', vertical: 5, compact: 3 },
  M: { text: 'S', vertical: 6, compact: 4 },
  S: { text: 'XS', vertical: 6, compact: 4 },
  XS: { text: '2XS', vertical: 6, compact: 4 },
} satisfies Record<string, { text: TextLook['size']; vertical: number; compact: number }>;

function useFrame({ size = 'M', compact }: Pick<BadgeProps, 'size' | 'compact'>): ViewStyle {
  const { spacing } = useKvadra().theme;
  return {
    paddingVertical: sizes[size][compact ? 'compact' : 'vertical'],
    paddingHorizontal: compact ? 8 : 12,
    marginTop: -(spacing.M + 2),
    alignSelf: 'flex-start',
  };
}

export function Badge({ label, size = 'M', compact, disableTopMargin }: BadgeProps) {
  const backgroundColor = useKvadra().theme.colors['bg-accent-secondary_twin'];
  const frame = useFrame({ size, compact });
  return (
    <View style={[frame, { backgroundColor }, disableTopMargin && { marginTop: 0 }]}>
      <Text size={sizes[size].text} weight="Bold" color="text-neutral-primary_twin">
        {label}
      </Text>
    </View>
  );
}

export const LoadingBadge = (props: Pick<BadgeProps, 'size' | 'compact'>) => (
  <SkeletonLoading type="rectangle" style={useFrame(props)} />
);
