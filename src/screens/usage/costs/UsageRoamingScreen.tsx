import type { ScreenProps } from '@/framework/navigation/types';
import { UsageArea } from './UsageArea';

export function UsageRoamingScreen({ params: { msisdn }, navigation }: ScreenProps<'UsageRoamingScreen'>) {
  return <UsageArea msisdn={msisdn} areaZone="ROAMING" navigation={navigation} />;
}
