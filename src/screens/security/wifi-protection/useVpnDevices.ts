import { useQueryClient } from '@tanstack/react-query';
import {
  deleteDevicesOnCustomerUsingDELETE,
  getGetDevicesOnCustomerUsingGETQueryKey,
  getVpnv1getDevicesOnCustomerUsingGETQueryKey,
  useGetDevicesOnCustomerUsingGET,
  useVpnv1getDevicesOnCustomerUsingGET,
  vpnv1deleteDevicesOnCustomerUsingDELETE,
} from '@/api-client';
import type { VpnDevices } from '@/api-client/services/vpn/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useVpnProduct } from './useVpnProduct';

const without =
  (removedId: string) =>
  (list: VpnDevices): VpnDevices => {
    const others = list.devices?.filter(({ deviceId }) => deviceId !== removedId);
    return others?.length === list.devices?.length ? list : { ...list, devices: others };
  };

/** The devices on which the customer has the VPN. The consumer's and the business VPN have separate lists. */
export function useVpnDevices() {
  const queryClient = useQueryClient();
  const service = useVpnService();
  const { product, answers } = useVpnProduct();
  const consumer = useVpnv1getDevicesOnCustomerUsingGET({ query: { enabled: product === 'nuvel' } });
  const business = useGetDevicesOnCustomerUsingGET({ query: { enabled: product === 'radirOduz' } });
  const isBusiness = product === 'radirOduz';
  const list = isBusiness ? business : consumer;
  const queryKey = isBusiness
    ? getGetDevicesOnCustomerUsingGETQueryKey()
    : getVpnv1getDevicesOnCustomerUsingGETQueryKey();
  return {
    list: product && list.data,
    /** Without the VPN there is no list to wait for. */
    answers: product ? [list] : answers,
    removeDevice: isBusiness ? deleteDevicesOnCustomerUsingDELETE : vpnv1deleteDevicesOnCustomerUsingDELETE,
    /** Takes a device off the list once its removal is accepted. If it is this phone, its VPN ends too. */
    leaveOutRemoved: async (deviceId: string) => {
      updateOptimistically(queryClient, queryKey, without(deviceId));
      if (deviceId === (await service.getDeviceIdentifier())) await service.logout();
    },
  };
}
