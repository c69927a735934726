import type { useToggleVpn } from '@/access/vpn/useToggleVpn';
import { getString } from '@/core/texts/getString';
import type { ItemOf } from '@/framework/content/types';

/** Turns the VPN on for the current Wi-Fi network. It can be turned off anywhere, also without Wi-Fi. */
export const makeVpnSwitch = (
  { toggleVpn, isOn, inProgress }: Pick<ReturnType<typeof useToggleVpn>, 'toggleVpn' | 'isOn' | 'inProgress'>,
  { networkName, isNotOnWifi }: { networkName?: string; isNotOnWifi: boolean },
  description = getString(isOn ? 'generic_on' : 'generic_off'),
): ItemOf<'switchItem'> => ({
  type: 'switchItem',
  key: 'nuvel_vpn_toggle_item',
  props: {
    description,
    selected: isOn,
    disabled: inProgress || (!isOn && (!networkName || isNotOnWifi)),
    onPress: () => void toggleVpn(networkName),
  },
});
