import { useNetworkState } from '@/core/networkState';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeLoadingSection } from './makeLoadingSection';
import { makeScreenContent } from './makeScreenContent';
import { Screen } from './Screen';

/** A page of which nothing is known yet. Offline it says why that lasts. */
export function PendingScreen() {
  const { isConnected } = useNetworkState();
  const { theme } = useKvadra();
  if (isConnected) return <LoadingScreen theme={theme} />;
  return <Screen layout="default" content={makeScreenContent([{ data: makeLoadingSection('loading') }])} />;
}
