import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Snack } from '@/core/snacks/SnackService';
import { Presence } from '../elements/Presence';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { ContentSeparator } from './ContentSeparator';
import { Snackbar } from './Snackbar';

export interface SnackbarOverlayProps {
  /** Oldest first. */
  snacks?: readonly Snack[];
  tabBarHeight: number;
}

const none: readonly Snack[] = [];
/** How long a removed snack takes to fade out, in ms. */
const leaveTime = 250;

/** The given snacks, and in their old places those that are on their way out. */
function useWithLeaving(snacks: readonly Snack[]) {
  const [shown, setShown] = useState({ snacks, all: snacks });
  if (shown.snacks !== snacks) {
    const byId = new Map(snacks.map((snack) => [snack.id, snack]));
    const before = shown.all.map((snack) => byId.get(snack.id) ?? snack);
    const added = snacks.filter(({ id }) => !before.some((snack) => snack.id === id));
    setShown({ snacks, all: [...before, ...added] });
  }
  const hasLeaving = shown.all.length > snacks.length;
  useEffect(() => {
    if (!hasLeaving) return;
    const gone = setTimeout(() => setShown({ snacks, all: snacks }), leaveTime);
    return () => clearTimeout(gone);
  }, [hasLeaving, snacks]);
  return shown.all;
}

/** Short messages above the tab bar, the newest lowest. */
export function SnackbarOverlay({ snacks = none, tabBarHeight }: SnackbarOverlayProps) {
  const { spacing } = useKvadra().theme;
  const insets = useSafeAreaInsets();
  return (
    <View
      aria-live="polite"
      // Otherwise Android flattens the view away, and announces nothing.
      collapsable={false}
      style={{
        position: 'absolute',
        left: 0,
        bottom: tabBarHeight + spacing.S,
        width: '100%',
        paddingLeft: insets.left + spacing.S,
        paddingRight: insets.right + spacing.S,
        pointerEvents: 'box-none',
      }}
    >
      {useWithLeaving(snacks).map((snack) => (
        <Presence key={snack.id} from="below" style={{ pointerEvents: 'box-none' }}>
          {snacks.includes(snack) && (
            <>
              <ContentSeparator size="S" />
              <Snackbar {...snack} />
            </>
          )}
        </Presence>
      ))}
    </View>
  );
}
