import type { ScreenProps } from '@/framework/navigation/types';
import { UsageArea } from './UsageArea';

export function UsageHomeDataScreen({ params: { msisdn }, navigation }: ScreenProps<'UsageHomeDataScreen'>) {
  return <UsageArea msisdn={msisdn} areaZone="NATIONAL" navigation={navigation} />;
}
