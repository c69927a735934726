import { usePreferencesService, useSnackService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';

export const without = (networks: string[], network: string) => networks.filter((name) => name !== network);

/** The networks with automatic VPN, and those taken off that list. Changing them here doesn't update the native side. */
export function useUntrustedNetworks() {
  const isSynced = useFeature('featureFlagCustomerSettingsMigration');
  const [untrusted, setUntrusted] = usePreference('untrustedNetworkList', isSynced);
  const [trusted, setTrusted] = usePreference('trustedNetworksList', isSynced);
  const preferences = usePreferencesService();
  const snacks = useSnackService();
  // Reads the stored lists: those of the last render may lack a change that has just been made.
  const isIn = (list: 'untrustedNetworkList' | 'trustedNetworksList', network: string) =>
    preferences.get(list).includes(network);

  const addUntrusted = (network: string) => {
    if (isIn('untrustedNetworkList', network)) return;
    setUntrusted((networks) => [network, ...networks]);
    snacks.showSnack(getString('generic_vpn_network_added__format', { network }));
    if (isIn('trustedNetworksList', network)) setTrusted((networks) => without(networks, network));
  };
  const removeUntrusted = (network: string) => {
    if (!isIn('untrustedNetworkList', network)) return;
    setUntrusted((networks) => without(networks, network));
    snacks.showSnack(getString('generic_vpn_network_removed__format', { network }));
    if (!isIn('trustedNetworksList', network)) setTrusted((networks) => [network, ...networks]);
  };
  return [addUntrusted, removeUntrusted, untrusted, trusted] as const;
}
