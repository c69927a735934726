import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMakeRadirOduzSection } from './useMakeRadirOduzSection';

/** Takes the place of the details page of an add-on when that is the business network security. */
export function RadiroduzDetailsScreen({
  params: { productId, msisdn },
  navigation,
}: ScreenProps<'ServiceDetailScreen'>) {
  const { content, refetch } = useMakeRadirOduzSection(String(productId), msisdn, {
    openSetup: () => navigation.navigate('NuvelWifiPlusSetupScreen'),
    openOverview: () => navigation.navigate('NuvelWifiPlusOverviewScreen'),
    openDevices: () => navigation.navigate('VpnDeviceManagementScreen'),
    openLirvo: () => navigation.navigate('LirvoScreen', { msisdn }),
    openFilterInfo: () => navigation.navigate('RadirOduzHeroInfoBottomSheetScreen'),
  });
  return (
    <Screen
      layout="default"
      refreshHandlers={refetch && [refetch]}
      content={makeScreenContent([{ data: content }])}
    />
  );
}
