import { trackDuvo } from '@/access/analytics/events';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import type { DevicesCarouselResult, FrontPageNavigation, MobileDeviceFrontpageValues } from '../types';
import {
  type HandsetActions,
  makeHandsetCarouselItem,
  makeHandsetLoadingCarouselItem,
} from './makeHandsetCarouselItem';

/** The cards of the mobile devices. */
export function useMakeMobileDevicesCarouselContent(
  { isLoading, error, devices = [] }: MobileDeviceFrontpageValues,
  navigation: FrontPageNavigation,
): DevicesCarouselResult {
  const actions = useHandsetActions(navigation);
  const getCards = () => {
    if (isLoading) return [makeHandsetLoadingCarouselItem()];
    if (error)
      return [makeReadErrorCard(error, undefined, { title: getString('frontpage_devices_error_title') })];
    return devices.map((device) => makeHandsetCarouselItem(device, actions));
  };
  return { content: getCards(), isLoading, error };
}

function useHandsetActions(navigation: FrontPageNavigation): HandsetActions {
  const analyticsService = useAnalyticsService();
  const openLink = useTrustedLinkOpener();
  const activation = useFeature('featureFlagenableEsimApis')
    ? 'ESimActivationOverviewScreen'
    : 'QRCodeActivationScreen';
  return {
    onPressHandsetCard: (imei, msisdn) => navigation.navigate('DeviceOverviewScreen', { imei, msisdn }),
    onPressActivateQRCode(iccId, msisdn) {
      if (iccId && msisdn) navigation.navigate(activation, { iccId, msisdn });
    },
    onPressUnblockSimCard(msisdn) {
      if (msisdn) navigation.navigate('BlockedSimCardOptions', { simMsisdn: msisdn, msisdn });
    },
    onPressOpenDuvoLink(imei, name, isCorporate) {
      if (!imei) return;
      if (name) trackDuvo(analyticsService, name, isCorporate);
      openLink(remoteText('URLduvoThisDevice').replace('{imei}', encodeURIComponent(imei)));
    },
  };
}
