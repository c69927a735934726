import type { useToggleVpn } from '@/access/vpn/useToggleVpn';
import { getString } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

/**
 * Tells why the VPN couldn't be switched. If another device may have to be removed first, it leads to the list of
 * devices.
 */
export function makeVpnErrorCard(
  { vpnError, dismissVpnError }: Pick<ReturnType<typeof useToggleVpn>, 'vpnError' | 'dismissVpnError'>,
  openVpnDevices: () => void,
): StackItem | undefined {
  if (!vpnError) return undefined;
  const showDevices = () => {
    dismissVpnError();
    openVpnDevices();
  };
  return makeFeedbackCard(vpnError.title, vpnError.description, 'critical', {
    key: 'vpn_error',
    primaryAction: vpnError.mayHaveTooManyDevices
      ? { label: getString('vpn_manage_devices_screen_title'), action: showDevices }
      : undefined,
  });
}
