import { useState } from 'react';
import { useTrackNuvelWifi } from '@/access/analytics/events';
import { captureException } from '@/core/captureException';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { VpnState } from '@/core/locator/VpnService';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { describeLoginFailure } from './describeLoginFailure';
import { useLoginToVpn } from './useLoginToVpn';
import { useSessionLength } from './useSessionLength';
import { useStartVpnNotice } from './useStartVpnNotice';
import { useUntrustedNetworks, without } from './useUntrustedNetworks';
import { toggleActions, useVpnState } from './vpnState';

export interface VpnError {
  title: string;
  description: string;
  mayHaveTooManyDevices?: boolean;
}

const isRunning = (state: VpnState) => state === VpnState.CONNECTED || state === VpnState.CONNECTING;

/** A VPN switch. It also updates the lists of networks: first those of the native side, then the stored ones. */
export function useToggleVpn(onFailure?: (failure: VpnError) => void) {
  const service = useVpnService();
  const state = useVpnState(service);
  const [product] = usePreference('nuvelWiFi');
  const [isAbroad] = usePreference('isAbroad');
  const [addUntrusted, removeUntrusted, untrustedNetworks, trustedNetworks] = useUntrustedNetworks();
  const logIn = useLoginToVpn(service, product);
  const startNotice = useStartVpnNotice();
  const track = useTrackNuvelWifi('nuvel_wifi_details', product);
  const sessionLength = useSessionLength(service);
  /** Where the switch stands while a change is under way; otherwise it follows the tunnel. */
  const [position, setPosition] = useState<boolean>();
  const [vpnError, setVpnError] = useState<VpnError>();
  const isOn = position ?? isRunning(state);

  const fail = (facts: Omit<VpnError, 'title'>) => {
    const failure = { title: getString('generic_error_message'), ...facts };
    setVpnError(failure);
    onFailure?.(failure);
  };
  const run = (steps: () => Promise<unknown>): Promise<void> => {
    setPosition(isOn);
    setVpnError(undefined);
    return steps()
      .catch((error) => {
        captureException(error);
        fail({ description: getString('generic_please_try_again_later') });
      })
      .then(() => setPosition(undefined));
  };

  const trustNetwork = async (network: string) => {
    const trusted = [network, ...without(trustedNetworks, network)];
    await service.updateNetworkList(without(untrustedNetworks, network), trusted);
    removeUntrusted(network);
  };
  const untrustNetwork = async (network: string) => {
    const untrusted = [...untrustedNetworks, network];
    await service.updateNetworkList(untrusted, without(trustedNetworks, network));
    addUntrusted(network);
  };

  const onToggled = (networkName: string | undefined) => {
    track(state);
    if (state === VpnState.DISCONNECTED) startNotice(networkName);
  };
  const toggleTunnel = (networkName: string | undefined): Promise<void> => {
    setPosition(!isOn);
    const toggle = () => service.toggle(state).then(() => onToggled(networkName));
    // Switching off must work for those who can't log in.
    if (toggleActions[state] !== 'start') return toggle();
    return logIn().then(toggle, (error) => {
      const { reason, mayHaveTooManyDevices } = describeLoginFailure(error);
      fail({ description: reason ?? getString('nuvel_vpn_login_issue_description'), mayHaveTooManyDevices });
    });
  };

  return {
    isOn,
    sessionLength,
    isAbroad,
    inProgress: position !== undefined,
    vpnError,
    dismissVpnError: () => setVpnError(undefined),
    untrustedNetworks,
    /** Takes the name of the current Wi-Fi, if the phone is on one. */
    toggleVpn: (networkName?: string) =>
      run(async () => {
        const isUntrusted = !!networkName && untrustedNetworks.includes(networkName);
        if (isOn && isUntrusted) {
          await service.stop();
          track(state);
          return trustNetwork(networkName);
        }
        if (!isOn && networkName && !isUntrusted) await untrustNetwork(networkName);
        return toggleTunnel(networkName);
      }),
    /** Ends automatic VPN on a network. A running tunnel restarts, unless the phone is on that network. */
    removeNetworkAndRestart: (network: string, currentNetwork?: string) =>
      run(async () => {
        const stopped = service.stop();
        // With the VPN off there may be nothing to stop.
        await (isOn ? stopped : stopped.catch(() => undefined));
        await trustNetwork(network);
        if (isOn && network !== currentNetwork) await service.start('optimal');
      }),
  };
}
