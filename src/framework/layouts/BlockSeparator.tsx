import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { Spacing } from '@/design-system/theme/tokens';

/** The gap between two blocks of a slot. */
export function BlockSeparator({ separatorSize = 'S' }: { separatorSize?: Spacing }) {
  return <View style={{ height: useKvadra().theme.spacing[separatorSize] }} />;
}
