import type { VpnProduct } from '@/core/locator/VpnService';
import { settings } from '@/platform/settings';

const packageId = 'no.veltrum.ruza';

const tenants = {
  nuvel: { api: settings.vpn.consumerApi, carrier: 'aft', profileName: 'NUVEL VPN' },
  radirOduz: { api: settings.vpn.businessApi, carrier: 'bus', profileName: 'RadirOduz VPN' },
};

/** The settings for the VPN provider's client on the device. */
export function createVpnConfig(isStaging: boolean, dnsAddress: string, product: VpnProduct) {
  const { api, carrier, profileName } = tenants[product];
  return {
    hostBaseURL: isStaging ? settings.vpn.stagingApi : api,
    carrierId: `${carrier}_${isStaging ? 'stage_' : ''}veltrum`,
    profileName,
    extensionBundleId: `${packageId}.networkextension`,
    groupId: `group.${packageId}`,
    debug: isStaging,
    serverAddressDisplayName: 'Veltrum',
    dnsAddress,
  };
}
