import { device, useDevice } from '@/platform/simulated-phone/device';
import type { VpnOperation } from '@/platform/types';
import { Panel, Switch } from './controls';

const operations: Record<VpnOperation, string> = {
  installProfile: 'Installing the profile fails',
  loginWithToken: 'Logging in fails',
  startWithLocationCode: 'Starting fails',
  stop: 'Stopping fails',
  logout: 'Logging out fails',
  updateNetworkList: 'Updating the networks fails',
  getStartVpnTimestamp: 'Reading the start time fails',
  getDeviceIdentifier: 'Reading the device id fails',
  getCarrierId: 'Reading the carrier id fails',
};

export function VpnPanel() {
  const { vpn } = useDevice();
  return (
    <Panel title="VPN">
      <Switch
        label="Profile installed"
        value={vpn.installed}
        onChange={(installed) => device.set({ vpn: { installed } })}
      />
      <Switch
        label="Logged in"
        value={vpn.loggedIn}
        onChange={(loggedIn) => device.set({ vpn: { loggedIn } })}
      />
      <details>
        <summary>Failures{vpn.failing.length > 0 && ` (${vpn.failing.length})`}</summary>
        {(Object.keys(operations) as VpnOperation[]).map((name) => (
          <Switch
            key={name}
            label={operations[name]}
            value={vpn.failing.includes(name)}
            onChange={(fails) => {
              const others = vpn.failing.filter((other) => other !== name);
              device.set({ vpn: { failing: fails ? [...others, name] : others } });
            }}
          />
        ))}
      </details>
    </Panel>
  );
}
