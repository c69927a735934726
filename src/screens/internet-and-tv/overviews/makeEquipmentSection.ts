import type { FixedDevice } from '@/api-client/services/fixed-subscription/types';
import { getString } from '@/core/texts/getString';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeHardwareIconCard } from '@/framework/layouts/cards/makeHardwareIconCard';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';

export interface Equipment {
  devices?: readonly FixedDevice[];
  error?: unknown;
  refetch: () => unknown;
}

const describeOwnership = (isRental: boolean | undefined) =>
  isRental === undefined ? undefined : getString(isRental ? 'ftv_rent_equipment' : 'ftv_own_equipment');

const makeDeviceCard = (
  { deviceName = '', imageUrl = '', rentalEquipment }: FixedDevice,
  place: number,
): ContentItem =>
  makeHardwareIconCard({
    key: `${deviceName}_${place}`,
    title: deviceName,
    hardwareUri: imageUrl,
    tagline: describeOwnership(rentalEquipment),
  });

function makeDeviceCards({ devices, error, refetch }: Equipment): ContentItem[] {
  if (devices) return devices.map(makeDeviceCard);
  if (error) return [makeReadErrorCard(error, refetch, { key: 'devices_error' })];
  const card = makeHardwareIconCard({ key: 'loading', title: getString('generic_loading'), hardwareUri: '' });
  return [{ ...card, props: { ...card.props, isLoading: true } }];
}

/** The devices at the customer's home, with the way to order more. */
export function makeEquipmentSection(equipment: Equipment, orderEquipment?: () => void): ScreenSection {
  return {
    key: 'equipment',
    title: getString('generic_my_equipment'),
    data: [
      ...makeDeviceCards(equipment),
      orderEquipment && {
        type: 'canvasButtonDynamic',
        key: 'order_equipment_button',
        props: {
          type: 'secondary',
          alignment: 'left',
          label: getString('ftv_order_equipment'),
          onPress: orderEquipment,
        },
      },
    ],
  };
}
