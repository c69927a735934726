import { getString } from '@/core/texts/getString';
import { Text } from '@/design-system/components/Text';
import { View } from '@/design-system/elements/View';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { spacing } from '@/design-system/theme/tokens';

const centred = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: spacing.default.M,
  padding: spacing.default.L,
} as const;

/** Shown when the app can't start, so it uses neither services nor navigation. */
export function StartFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <KvadraProvider>
      <View style={centred}>
        <Text alignment="center">{getString('generic_error_message')}</Text>
        <Text type="Link" onPress={onRetry} accessibilityRole="button">
          {getString('generic_try_again')}
        </Text>
      </View>
    </KvadraProvider>
  );
}
