import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import type { VpnProduct } from '@/core/locator/VpnService';
import { usePreference } from '@/core/preferences/usePreference';

/** Gives this device another VPN product, or none. A login at the provider is valid for one product only. */
export function useChangeVpnProduct(): (next: VpnProduct | undefined) => Promise<void> {
  const service = useVpnService();
  const [, setProduct] = usePreference('nuvelWiFi');
  return async (next) => {
    await service.logout();
    setProduct(next);
    service.setNuvelProduct(next);
  };
}
