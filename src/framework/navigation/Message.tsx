import { Text } from '@/design-system/components/Text';
import { type Elements, View } from '@/design-system/elements/View';
import { UIIcon, type UIIconName } from '@/design-system/icons';
import { useKvadra } from '@/design-system/theme/KvadraProvider';

interface MessageProps {
  icon: UIIconName;
  title: string;
  body?: string;
  children?: Elements;
}

/** What a route shows in place of its screen. */
export function Message({ icon, title, body, children }: MessageProps) {
  const { colors, spacing, radii } = useKvadra().theme;
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: spacing.M,
        padding: spacing['2XL'],
        backgroundColor: colors['bg-neutral-primary'],
      }}
    >
      <View
        aria-hidden
        style={{
          padding: spacing.L,
          borderRadius: radii.Max,
          backgroundColor: colors['bg-neutral-secondary'],
        }}
      >
        <UIIcon name={icon} size="L" fill={colors['fg-interactive-primary']} />
      </View>
      {title ? (
        <Text type="Title" size="XS" weight="Bold" alignment="center">
          {title}
        </Text>
      ) : null}
      {body ? (
        <Text alignment="center" color="text-neutral-secondary">
          {body}
        </Text>
      ) : null}
      {children}
    </View>
  );
}
