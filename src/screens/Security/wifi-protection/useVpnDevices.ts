import {
  deleteDevicesOnCustomerUsingDELETE,
  useGetDevicesOnCustomerUsingGET,
  useVpnv1getDevicesOnCustomerUsingGET,
  vpnv1deleteDevicesOnCustomerUsingDELETE,
} from '@/api-client';
import { useVpnProduct } from './useVpnProduct';

/** The devices on which the customer has the VPN. The consumer's and the business VPN have separate lists. */
export function useVpnDevices() {
  const { product, isLoading, error, refetch } = useVpnProduct();
  const consumer = useVpnv1getDevicesOnCustomerUsingGET({ query: { enabled: product === 'nuvel' } });
  const business = useGetDevicesOnCustomerUsingGET({ query: { enabled: product === 'radirOduz' } });
  const isBusiness = product === 'radirOduz';
  const list = isBusiness ? business : consumer;
  return {
    devices: product ? list : { data: undefined, error, refetch },
    /** Without a product there is no list to wait for. */
    isLoading: product ? list.isPending : isLoading,
    removeDevice: isBusiness ? deleteDevicesOnCustomerUsingDELETE : vpnv1deleteDevicesOnCustomerUsingDELETE,
  };
}
