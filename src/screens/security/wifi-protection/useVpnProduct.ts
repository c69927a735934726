import { usePreference } from '@/core/preferences/usePreference';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { useHasNuvelOrRadirOduz } from '../model/products/useHasNuvelOrRadirOduz';
import { chooseVpnProduct } from '../model/products/useInitVpnProduct';

/** The VPN that the customer has. Right after the login this device hasn't chosen one yet. */
export function useVpnProduct() {
  const [chosen] = usePreference('nuvelWiFi');
  const held = useHasNuvelOrRadirOduz(undefined, remoteNumber('vpnProductId'));
  const product = chosen ?? (held.isLoading ? undefined : chooseVpnProduct(undefined, held));
  return { product, answers: held.answers };
}
