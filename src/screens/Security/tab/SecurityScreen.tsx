import { useEffect } from 'react';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { ScreenProps } from '@/framework/navigation/types';
import { GlenvoOverviewScreen } from '../glenvo/GlenvoOverviewScreen';
import { useHasGlenvo } from '../model/products/glenvo';
import { SecurityServicesScreen } from './SecurityServicesScreen';

/** The first screen of the security tab, which depends on whether the customer has Glenvo. */
export function SecurityScreen(props: ScreenProps<'SecurityScreen'>) {
  const { navigation } = props;
  const { theme } = useKvadra();
  const { hasGlenvo, isPending } = useHasGlenvo();
  const screenVariant = isPending ? undefined : hasGlenvo ? 'glenvo' : 'security';
  useEffect(() => {
    if (screenVariant) navigation.setParams({ screenVariant });
  }, [navigation, screenVariant]);
  if (isPending) return <LoadingScreen theme={theme} />;
  return hasGlenvo ? <GlenvoOverviewScreen navigation={navigation} /> : <SecurityServicesScreen {...props} />;
}
