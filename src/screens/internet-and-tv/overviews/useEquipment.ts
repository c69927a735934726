import { useGetFixedDevices } from '@/api-client';
import type { Equipment } from './makeEquipmentSection';

/** The devices that belong to one subscription. */
export function useEquipment(subscriptionId: string): Equipment {
  const { data, error, refetch } = useGetFixedDevices();
  return {
    devices: data?.devices?.filter((device) => device.subscriptionId === subscriptionId),
    error,
    refetch,
  };
}
