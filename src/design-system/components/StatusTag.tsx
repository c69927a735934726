import { type Elements, View } from '../elements/View';
import { UIIcon, type UIIconName } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import type { ColorToken, Spacing } from '../theme/tokens';
import { SkeletonLoading } from './SkeletonLoading';
import { LoadingText, Text, type TextLook } from './Text';

export interface StatusTagProps {
  label: string;
  status: keyof typeof statuses;
  size?: keyof typeof sizes;
  showIcon?: boolean;
}

const statuses = {
  success: { icon: 'SuccessCircleFilledIcon', background: 'bg-success-primary' },
  warning: { icon: 'WarningCircleFilledIcon', background: 'bg-warning-primary' },
  critical: { icon: 'CriticalFilledIcon', background: 'bg-critical-primary' },
  info: { icon: 'InfoCircleFilledIcon', background: 'bg-info-primary' },
  attention: { icon: 'AttentionCircleFilledIcon', background: 'bg-attention-primary' },
} satisfies Record<string, { icon: UIIconName; background: ColorToken }>;

const sizes = {
  S: { vertical: 'XS', horizontal: 'S', text: '2XS' },
  M: { vertical: 'S', horizontal: 'M', text: 'XS' },
} satisfies Record<string, { vertical: Spacing; horizontal: Spacing; text: TextLook['size'] }>;
const sizeOf = (size: StatusTagProps['size']) => (size === 'S' ? sizes.S : sizes.M);

interface FrameProps extends Pick<StatusTagProps, 'size' | 'showIcon'> {
  background: ColorToken;
  icon: Elements;
  children: Elements;
}

function Frame({ size, showIcon, background, icon, children }: FrameProps) {
  const { colors, spacing } = useKvadra().theme;
  const { vertical, horizontal } = sizeOf(size);
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'flex-start',
        flexShrink: 1,
        borderRadius: spacing.M,
        paddingVertical: spacing[vertical],
        paddingHorizontal: spacing[horizontal],
        backgroundColor: colors[background],
      }}
    >
      <View style={{ paddingRight: showIcon ? spacing.XS : 0 }}>{icon}</View>
      <View style={{ flexShrink: 1 }}>{children}</View>
    </View>
  );
}

export function StatusTag({ label, status, size, showIcon }: StatusTagProps) {
  // Services may name a status of their own.
  const { icon, background } = statuses[status] ?? statuses.info;
  return (
    <Frame
      size={size}
      showIcon={showIcon}
      background={background}
      icon={showIcon && <UIIcon name={icon} size="S" />}
    >
      <Text size={sizeOf(size).text}>{label}</Text>
    </Frame>
  );
}

export const LoadingStatusTag = ({ size, showIcon }: Pick<StatusTagProps, 'size' | 'showIcon'>) => (
  <Frame
    size={size}
    showIcon={showIcon}
    background="bg-info-primary"
    icon={<SkeletonLoading type="circle" width={16} height={16} />}
  >
    <LoadingText size={sizeOf(size).text} widthSize="XS" />
  </Frame>
);
