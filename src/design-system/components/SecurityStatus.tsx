import type { ViewStyle } from 'react-native';
import { Pressable } from '../elements/Pressable';
import { View, type ViewProps } from '../elements/View';
import { UIIcon, type UIIconName, type UIIconSize } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { shadowStyle } from '../theme/shadows';
import { useFontScale } from '../theme/system';
import type { ColorToken, Radius, Spacing } from '../theme/tokens';
import { SkeletonLoading } from './SkeletonLoading';
import { type Alignment, Text, type TextLook } from './Text';

interface StatusLook {
  background: ColorToken;
  border: ColorToken;
  icon: UIIconName;
  fill: ColorToken;
}
const statuses = {
  success: {
    background: 'bg-success-primary_solid',
    border: 'border-success-primary',
    icon: 'SecurityOnIcon',
    fill: 'fg-success-primary',
  },
  attention: {
    background: 'bg-attention-primary_solid',
    border: 'border-attention-primary',
    icon: 'AttentionCircleFilledIcon',
    fill: 'fg-attention-primary',
  },
  warning: {
    background: 'bg-warning-primary_solid',
    border: 'border-warning-primary',
    icon: 'SecurityAlertIcon',
    fill: 'fg-warning-primary',
  },
  critical: {
    background: 'bg-critical-primary_solid',
    border: 'border-critical-primary',
    icon: 'SecurityOffIcon',
    fill: 'fg-critical-primary',
  },
} satisfies Record<string, StatusLook>;

const loadingLook = { background: 'bg-info-primary', border: 'border-info-primary' } as const;

interface Shape {
  direction: 'row' | 'column';
  radius: Radius;
  padding: [horizontal: Spacing, vertical: Spacing];
  gap: Spacing;
  icon: UIIconSize;
  text: TextLook & { alignment: Alignment };
  /** At the usual text size. */
  maxTextWidth?: number;
  bar: { width: number; height: number };
}
const shapes = {
  floating: {
    direction: 'row',
    radius: 'Max',
    padding: ['M', 'M'],
    gap: 'S',
    icon: 'L',
    text: { size: 'S', alignment: 'left' },
    bar: { width: 120, height: 22 },
  },
  overlay: {
    direction: 'column',
    radius: 'L',
    padding: ['XL', '2XL'],
    gap: 'L',
    icon: '2XL',
    text: { size: 'M', alignment: 'center' },
    maxTextWidth: 200,
    bar: { width: 140, height: 26 },
  },
} satisfies Record<string, Shape>;

type Variant = keyof typeof shapes;

export interface SecurityStatusProps extends Omit<ViewProps, 'children' | 'ref'> {
  label?: string;
  status: keyof typeof statuses;
  /** A pill, or a larger card. */
  variant?: Variant;
  onClick?: () => void;
}

function useFrame(variant: Variant, look: Pick<StatusLook, 'background' | 'border'>): ViewStyle {
  const { colors, radii, shadow, spacing } = useKvadra().theme;
  const { direction, gap, padding, radius }: Shape = shapes[variant];
  return {
    alignSelf: 'center',
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    flexDirection: direction,
    gap: spacing[gap],
    paddingHorizontal: spacing[padding[0]],
    paddingVertical: spacing[padding[1]],
    borderWidth: 1,
    borderColor: colors[look.border],
    borderRadius: radii[radius],
    backgroundColor: colors[look.background],
    ...shadowStyle(shadow.notPressed.M),
  };
}

function SecurityStatusIcon({ status, variant }: { status: keyof typeof statuses; variant: Variant }) {
  const { colors } = useKvadra().theme;
  const { icon, fill } = statuses[status];
  return <UIIcon name={icon} size={shapes[variant].icon} fill={colors[fill]} />;
}

/** Tells in a sentence how well the user is protected. */
export function SecurityStatus(props: SecurityStatusProps) {
  const { label, status, variant = 'floating', onClick, accessibilityLabel, style, ...rest } = props;
  const frame = useFrame(variant, statuses[status]);
  const { text, maxTextWidth }: Shape = shapes[variant];
  const fontScale = useFontScale();
  return (
    <Pressable
      accessible
      aria-label={accessibilityLabel || label}
      feedback="fade"
      onPress={onClick && (() => onClick())}
      {...rest}
      style={[frame, style]}
    >
      <View>
        <SecurityStatusIcon status={status} variant={variant} />
      </View>
      <View style={{ flexShrink: 1, maxWidth: maxTextWidth && maxTextWidth * fontScale }}>
        <Text {...text}>{label}</Text>
      </View>
    </Pressable>
  );
}

export function LoadingSecurityStatus({ variant = 'floating' }: Pick<SecurityStatusProps, 'variant'>) {
  return (
    <View style={useFrame(variant, loadingLook)}>
      <SkeletonLoading type="circle" width={32} height={32} />
      <SkeletonLoading type="rectangle" {...shapes[variant].bar} />
    </View>
  );
}
