import { getString } from '@/core/texts/getString';
import { Text } from '@/design-system/components/Text';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';

export function IntroScreen() {
  const { colors, spacing } = useKvadra().theme;
  const backgroundColor = colors['bg-neutral-primary'];
  return (
    <View style={{ flex: 1, justifyContent: 'center', gap: spacing.M, padding: spacing.L, backgroundColor }}>
      <Text type="Title" size="L" alignment="center">
        {getString('intro_header')}
      </Text>
      <Text alignment="center">{getString('intro_info')}</Text>
    </View>
  );
}
