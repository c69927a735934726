import { useEffect } from 'react';
import { PendingScreen } from '@/framework/content/PendingScreen';
import type { ScreenProps } from '@/framework/navigation/types';
import { GlenvoOverviewScreen } from '../glenvo/GlenvoOverviewScreen';
import { useHasGlenvo } from '../model/products/glenvo';
import { SecurityServicesScreen } from './SecurityServicesScreen';

/** The first screen of the security tab, which depends on whether the customer has Glenvo. */
export function SecurityScreen({ navigation }: Pick<ScreenProps<'SecurityScreen'>, 'navigation'>) {
  const { hasGlenvo, isPending } = useHasGlenvo();
  const screenVariant = isPending ? undefined : hasGlenvo ? 'glenvo' : 'security';
  useEffect(() => {
    if (screenVariant) navigation.setParams({ screenVariant });
  }, [navigation, screenVariant]);
  if (isPending) return <PendingScreen />;
  return hasGlenvo ? (
    <GlenvoOverviewScreen navigation={navigation} />
  ) : (
    <SecurityServicesScreen params={{}} navigation={navigation} />
  );
}
