import {
  deleteDevicesOnCustomerUsingDELETE,
  useGetDevicesOnCustomerUsingGET,
  useVpnv1getDevicesOnCustomerUsingGET,
  vpnv1deleteDevicesOnCustomerUsingDELETE,
} from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';

/** The devices on which the customer has the VPN. The consumer's and the business VPN have separate lists. */
export function useVpnDevices() {
  const [product] = usePreference('nuvelWiFi');
  const consumer = useVpnv1getDevicesOnCustomerUsingGET({ query: { enabled: product === 'nuvel' } });
  const business = useGetDevicesOnCustomerUsingGET({ query: { enabled: product === 'radirOduz' } });
  const isBusiness = product === 'radirOduz';
  return {
    devices: isBusiness ? business : consumer,
    /** Without a product there is no list to wait for. */
    isLoading: !!product && (isBusiness ? business : consumer).isPending,
    removeDevice: isBusiness ? deleteDevicesOnCustomerUsingDELETE : vpnv1deleteDevicesOnCustomerUsingDELETE,
  };
}
