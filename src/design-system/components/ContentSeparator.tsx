import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import type { Spacing } from '../theme/tokens';

/** The one gap component: a square, so that it parts rows and columns alike. */
export function ContentSeparator({ size = 'M' }: { size?: Spacing }) {
  const side = useKvadra().theme.spacing[size];
  return <View style={{ width: side, height: side }} />;
}
