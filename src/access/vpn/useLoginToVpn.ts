import { isProductionBackend } from '@/access/isProductionBackend';
import { createToken, createTokenForBusiness } from '@/api-client';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { VpnProduct, VpnService } from '@/core/locator/VpnService';
import { getString } from '@/core/texts/getString';

// Not sent as mutations: their cache would keep the tokens, and would delay the requests while offline.
const tokenRequests = { nuvel: createToken, radirOduz: createTokenForBusiness };

async function logInToVpn(
  service: VpnService,
  product: VpnProduct | undefined,
  backend: string | undefined,
): Promise<true> {
  if (service.isLoggedIn()) return true;
  // Test backends have no tokens.
  let token: string | null = null;
  if (isProductionBackend(backend)) {
    token = (product && (await tokenRequests[product]())?.tokenId) || null;
    if (!token) throw new Error(getString('nuvel_vpn_login_issue_description'));
  }
  await service.loginWithToken(token);
  return true;
}

const loginsUnderWay = new WeakMap<VpnService, { product: VpnProduct | undefined; login: Promise<true> }>();

/**
 * Logs this device in at the VPN provider, unless it is logged in already. Other screens, and one that is opened again,
 * join a login that is under way.
 */
export function useLoginToVpn(service: VpnService, product: VpnProduct | undefined): () => Promise<true> {
  const preferences = usePreferencesService();
  return () => {
    const underWay = loginsUnderWay.get(service);
    if (underWay && underWay.product === product) return underWay.login;
    const login = logInToVpn(service, product, preferences.get('_selectedBackend')).finally(() =>
      loginsUnderWay.delete(service),
    );
    loginsUnderWay.set(service, { product, login });
    return login;
  };
}
