import { useGetFixedDevices } from '@/api-client';
import type { FixedDevice } from '@/api-client/services/fixed-subscription/types';
import { getString } from '@/core/texts/getString';
import { attempt } from '@/screens/shared/reading/attempt';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData, refetchOnce } from '@/screens/shared/reading/queryState';
import type { FixedDeviceCarouselEntry, FixedDevicesResult } from '../types';
import { makeDevicesCarouselItem } from './makeDevicesCarouselItem';
import { makeHandsetLoadingCarouselItem } from './makeHandsetCarouselItem';
import { useMakeDQJDevicesCarouselContent } from './useMakeDQJDevicesCarouselContent';

function toEntry(device: FixedDevice): FixedDeviceCarouselEntry[] {
  const { id, subscriptionId, deviceName, rentalEquipment, imageUrl } = device;
  if (!id) return [];
  const tagline =
    rentalEquipment === undefined
      ? undefined
      : getString(rentalEquipment ? 'ftv_rent_equipment' : 'ftv_own_equipment');
  const content = makeDevicesCarouselItem({ key: id, name: deviceName, tagline, imageUri: imageUrl });
  return [{ subscriptionKey: subscriptionId, content }];
}

/** The cards of the equipment of internet and TV subscriptions. */
export function useMakeFixedDevicesCarouselContent(
  subscriptionInView: string | undefined,
): FixedDevicesResult & { refetch(): Promise<unknown> } {
  const devices = useGetFixedDevices();
  const { data: entries, error: malformed } = attempt(() => devices.data?.devices.flatMap(toEntry));
  const error = failureWithoutData(devices) ?? malformed;
  const dqj = useMakeDQJDevicesCarouselContent(subscriptionInView);
  const refetch = () => refetchOnce(devices);
  const getEntries = (): FixedDeviceCarouselEntry[] => {
    if (entries) return entries;
    return [
      {
        content: error
          ? makeReadErrorCard(error, refetch, {
              title: getString('frontpage_devices_error_title'),
              key: 'fixed_devices_error',
            })
          : makeHandsetLoadingCarouselItem(),
      },
    ];
  };
  return {
    content: [...getEntries(), ...(dqj.content ?? [])],
    isLoading: dqj.isLoading || devices.isLoading,
    error,
    refetch,
  };
}
