import type { VpnDevice } from '@/api-client/services/vpn/types';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection, StackSlot } from '@/framework/content/types';
import { showDialog } from '@/platform/dialog';
import { useLastingValue } from '@/screens/shared/changing/useLastingValue';
import { useSend } from '@/screens/shared/changing/useSend';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { useVpnDevices } from './useVpnDevices';

const usualMaximum = 4;

const makeVPNDeviceCard = (
  { deviceId, name, type }: VpnDevice,
  onRemove: () => void,
  removingId: string | undefined,
): StackSlot => ({
  blocks: [
    {
      type: 'productIcon',
      key: deviceId,
      props: { productIcon: 'FallbackPhonePlanIcon', title: name, tagline: type, isInteractive: false },
    },
    deviceId === removingId
      ? makeSpinner(`${deviceId}_cta`)
      : {
          type: 'callToAction',
          key: `${deviceId}_cta`,
          props: {
            icon: 'TrashcanIcon',
            label: getString('generic_remove'),
            // One at a time.
            disabled: removingId !== undefined,
            onPress: onRemove,
          },
        },
  ],
});

/** The devices with the VPN, of which the customer can have only so many. */
export function VpnDeviceManagementScreen() {
  const { list, answers, removeDevice, leaveOutRemoved } = useVpnDevices();
  const { devices = [], maximumDevices: total = usualMaximum } = list ?? {};
  const { isBusy, run } = useSend('VPN devices', ['vpn', 'vpn-administration-business']);
  const lastRemoved$ = useLastingValue<string>('last removed VPN device');
  const lastRemoved = useObservable(lastRemoved$);

  const remove = (deviceId: string) => {
    lastRemoved$.set(deviceId);
    run({ send: () => removeDevice(deviceId), onSuccess: () => leaveOutRemoved(deviceId) });
  };
  const confirm = ({ deviceId, name }: VpnDevice) => {
    if (isBusy) return;
    showDialog(getString('vpn_devices_confirmation_description'), name, [
      { text: getString('generic_cancel'), style: 'cancel' },
      { text: getString('generic_remove'), style: 'destructive', onPress: () => remove(deviceId) },
    ]);
  };

  const makeSection = (): ScreenSection => {
    const count = getString('vpn_devices_description__format', { count: devices.length, total });
    // A section without rows wouldn't show its title.
    if (!devices.length)
      return { data: makeMissingContent(answers, { none: () => makeText('no_devices', count) }) };
    const removingId = isBusy ? lastRemoved : undefined;
    const slots = devices.map((device) => makeVPNDeviceCard(device, () => confirm(device), removingId));
    return { title: count, data: [makeScreenStack(slots, 'vpnDeviceList')] };
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={answers.map(({ refetch }) => refetch)}
      content={makeScreenContent([makeSection()])}
    />
  );
}
