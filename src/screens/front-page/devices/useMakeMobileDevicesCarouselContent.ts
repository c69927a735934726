import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { getDuvoLink, useDuvoLink } from '@/screens/device-programmes/model/useDuvoLink';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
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
  onRetry: () => unknown,
): DevicesCarouselResult {
  const actions = useHandsetActions(navigation);
  const getCards = () => {
    if (isLoading) return [makeHandsetLoadingCarouselItem()];
    if (error)
      return [makeReadErrorCard(error, onRetry, { title: getString('frontpage_devices_error_title') })];
    return devices.map((device) => makeHandsetCarouselItem(device, actions));
  };
  return { content: getCards(), isLoading, error };
}

function useHandsetActions(navigation: FrontPageNavigation): HandsetActions {
  const makeDuvoPress = useDuvoLink();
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
      if (imei) makeDuvoPress(getDuvoLink(imei), name || undefined, isCorporate)();
    },
  };
}
