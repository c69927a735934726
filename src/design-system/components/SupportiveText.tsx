import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { BesideFirstLine } from './BesideFirstLine';
import { insets, statusIcons } from './statusIcons';
import { LoadingText, Text, type TextLook } from './Text';

const { info, success, warning, critical: error } = statusIcons;
const icons = { info, success, warning, error };

const sizes = {
  S: { size: '2XS', weight: 'Light' },
  M: { size: 'XS', weight: 'Light' },
  L: { size: 'S', weight: 'Light' },
} satisfies Record<string, TextLook>;

export interface SupportiveTextProps {
  text: string;
  size?: keyof typeof sizes;
  statusIcon?: keyof typeof icons;
  disabled?: boolean;
  hideIcon?: boolean;
  /** The illustrated row above, whose text it lines up with. */
  alignment?: keyof typeof insets;
}

export function SupportiveText(props: SupportiveTextProps) {
  const { text, size = 'M', statusIcon = 'info', disabled, hideIcon, alignment = 'none' } = props;
  const { colors, spacing } = useKvadra().theme;
  const icon = icons[statusIcon] ?? icons.info;
  return (
    <View style={{ flexDirection: 'row', marginLeft: insets[alignment] }}>
      {!hideIcon && (
        <BesideFirstLine line={sizes[size]} style={{ paddingHorizontal: spacing.XS }}>
          <UIIcon
            name={icon.name}
            size="S"
            fill={colors[disabled ? 'fg-interactive-tertiary_disabled' : icon.fill]}
          />
        </BesideFirstLine>
      )}
      <View style={{ flex: 1 }}>
        <Text
          {...sizes[size]}
          color={disabled ? 'text-interactive-tertiary_disabled' : 'text-neutral-tertiary'}
        >
          {text}
        </Text>
      </View>
    </View>
  );
}

export const LoadingSupportiveText = ({ size = 'M', alignment = 'none' }: Partial<SupportiveTextProps>) => (
  <View style={{ flexDirection: 'row', marginLeft: insets[alignment] }}>
    <LoadingText {...sizes[size]} />
  </View>
);
