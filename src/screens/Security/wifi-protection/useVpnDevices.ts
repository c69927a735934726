import {
  deleteDevicesOnCustomerUsingDELETE,
  useGetDevicesOnCustomerUsingGET,
  useVpnv1getDevicesOnCustomerUsingGET,
  vpnv1deleteDevicesOnCustomerUsingDELETE,
} from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { useHasNuvelOrRadirOduz } from '../model/products/useHasNuvelOrRadirOduz';
import { chooseVpnProduct } from '../model/products/useInitVpnProduct';

/** The devices on which the customer has the VPN. The consumer's and the business VPN have separate lists. */
export function useVpnDevices() {
  const [chosen] = usePreference('nuvelWiFi');
  // Right after the login no product is chosen yet.
  const held = useHasNuvelOrRadirOduz(undefined, remoteNumber('vpnProductId'));
  const product = chosen ?? (held.isLoading ? undefined : chooseVpnProduct(undefined, held));
  const consumer = useVpnv1getDevicesOnCustomerUsingGET({ query: { enabled: product === 'nuvel' } });
  const business = useGetDevicesOnCustomerUsingGET({ query: { enabled: product === 'radirOduz' } });
  const isBusiness = product === 'radirOduz';
  const list = isBusiness ? business : consumer;
  return {
    devices: product ? list : { data: undefined, error: held.error, refetch: held.refetch },
    /** Without a product there is no list to wait for. */
    isLoading: product ? list.isPending : held.isLoading,
    removeDevice: isBusiness ? deleteDevicesOnCustomerUsingDELETE : vpnv1deleteDevicesOnCustomerUsingDELETE,
  };
}
