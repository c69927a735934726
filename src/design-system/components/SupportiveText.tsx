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

function SupportiveTextIcon({
  statusIcon = 'info',
  disabled,
}: Pick<SupportiveTextProps, 'statusIcon' | 'disabled'>) {
  const { colors } = useKvadra().theme;
  const { name, fill } = icons[statusIcon] ?? icons.info;
  return <UIIcon name={name} size="S" fill={colors[disabled ? 'fg-interactive-tertiary_disabled' : fill]} />;
}

export function SupportiveText(props: SupportiveTextProps) {
  const { text, size = 'M', statusIcon, disabled, hideIcon, alignment = 'none' } = props;
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row', marginLeft: insets[alignment] }}>
      {!hideIcon && (
        <BesideFirstLine line={sizes[size]} style={{ paddingHorizontal: spacing.XS }}>
          <SupportiveTextIcon statusIcon={statusIcon} disabled={disabled} />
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
