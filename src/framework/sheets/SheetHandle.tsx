import { getString } from '@/core/texts/getString';
import { Pressable } from '@/design-system/elements/Pressable';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';

/** The bar to pull the sheet by. It is also the close button, for those who can't pull. */
export function SheetHandle({ onPress }: { onPress: () => void }) {
  const { colors, radii, spacing } = useKvadra().theme;
  return (
    <Pressable
      feedback="fade"
      aria-label={getString('generic_close')}
      onPress={onPress}
      style={{ alignSelf: 'center', paddingVertical: spacing.S, paddingHorizontal: spacing.M }}
    >
      <View
        style={{
          width: 36,
          height: 4,
          borderRadius: radii.Max,
          backgroundColor: colors['fg-neutral-secondary_inverted'],
        }}
      />
    </Pressable>
  );
}
