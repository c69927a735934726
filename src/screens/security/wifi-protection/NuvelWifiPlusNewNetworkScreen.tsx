import { useUntrustedNetworks } from '@/access/vpn/useUntrustedNetworks';
import { captureException } from '@/core/captureException';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { VpnState } from '@/core/locator/VpnService';
import { useNetworkState } from '@/core/networkState';
import { getString } from '@/core/texts/getString';
import { FeedbackLayout } from '@/framework/layouts/FeedbackLayout';
import type { ScreenProps } from '@/framework/navigation/types';

/** Asks whether the VPN shall start by itself on a network. */
export function NuvelWifiPlusNewNetworkScreen({
  params: { wifiName },
  navigation,
}: ScreenProps<'NuvelWifiPlusNewNetworkScreen'>) {
  const service = useVpnService();
  const current = useNetworkState();
  const [addUntrusted] = useUntrustedNetworks();
  const networkName = wifiName ?? current.networkName;

  const close = () => {
    if (navigation.isFocused()) navigation.pop();
  };
  const add = async () => {
    if (networkName) addUntrusted(networkName);
    // A running tunnel uses the new list only after a restart.
    if (service.state$.get() === VpnState.CONNECTED) await service.stop();
    close();
  };
  return (
    <FeedbackLayout
      status="info"
      title={getString('nuvel_vpn_details_new_network_title__format', { networkName })}
      body={getString('nuvel_vpn_details_new_network_description')}
      primaryFooterButton={{
        label: getString('vpn_settings_add_network'),
        onPress: () => void add().catch(captureException),
      }}
      tertiaryFooterButton={{ label: getString('generic_cancel'), onPress: close }}
    />
  );
}
