import { useInfo } from '@/api-client';
import { copyToClipboard } from '@/core/copyToClipboard';
import { removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { getSimActions } from '@/screens/subscriptions/model/sim-cards/getSimActions';
import { useSimCard } from '@/screens/subscriptions/model/sim-cards/useSimCard';
import { findDevice } from './findDevice';
import { makeDeviceOverviewContent } from './makeDeviceOverviewContent';

/** A device, the SIM card in it, and the agreements on it. */
export function DeviceOverviewScreen({
  params: { imei, msisdn },
  navigation,
}: ScreenProps<'DeviceOverviewScreen'>) {
  const { handsets, sim, subscription, isSubscriptionLoading, refreshHandlers, isPukRefused, puk } =
    useSimCard({
      msisdn,
      find: (devices) => findDevice(devices, imei, msisdn)?.simCard,
      skipsPetPuk: true,
    });
  const handset = findDevice(handsets.data, imei, msisdn)?.handset;
  const equipment = useInfo(
    { phonenumber: removePrefixesIfNeeded(msisdn ?? '') },
    { query: { enabled: !!msisdn } },
  );
  const snackService = useSnackService();

  const pet = subscription?.petTrackerInfo;
  useTitle(pet ? pet.petName || getString('device_name_pet_tracking') : handset?.model);

  const unblock = () =>
    navigation.navigate('BlockedSimCardOptions', { msisdn: msisdn ?? '', simMsisdn: sim?.msisdn });
  return (
    <Screen
      layout="default"
      refreshHandlers={[...refreshHandlers, () => subscription?.hasOstrik && equipment.refetch()]}
      content={makeDeviceOverviewContent({
        msisdn,
        handset,
        sim,
        subscription,
        handsets,
        isPukRefused,
        puk,
        equipment,
        // What can be done depends on the kind of subscription.
        actions: isSubscriptionLoading ? [] : getSimActions(sim, msisdn ?? '', navigation),
        onUnblock: unblock,
        onOpenEquipment: () => msisdn && navigation.navigate('OstrikDetailScreen', { msisdn }),
        onOpenAgreement: (agreementType) =>
          handset?.imei &&
          navigation.navigate('AgreementDetailsScreen', { imei: handset.imei, agreementType }),
        onOpenInsurance: (insuranceId) =>
          handset?.imei &&
          navigation.navigate('HandsetInsuranceDetailsScreen', { imei: handset.imei, insuranceId }),
        onCopy: (name, code) => {
          copyToClipboard(code);
          snackService.showSnack(getString('DeviceOverviewScreen:puk_code_copied__format', { puk: name }));
        },
      })}
    />
  );
}
