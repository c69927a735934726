import { useRef, useState } from 'react';
import { describeLoginFailure } from '@/access/vpn/describeLoginFailure';
import { useLoginToVpn } from '@/access/vpn/useLoginToVpn';
import { captureException } from '@/core/captureException';
import { usePermissionsService, useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useLocationPermissionStatus } from '@/core/permissions/usePermissionStatus';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useNuvelWifiSetupLocationAccessScreenDelegate } from './useNuvelWifiSetupLocationAccessScreenDelegate';
import { useVpnDevices } from './useVpnDevices';

export interface InstallFailure {
  description: string;
  disclaimer?: string;
  mayHaveTooManyDevices?: boolean;
  /** The profile is there, so the VPN can be started from its own page. */
  isInstalled: boolean;
}

interface Steps {
  openDeviceManagement: () => void;
  openLocationAccess: () => void;
  onInstalled: () => void;
  onFailure: (failure: InstallFailure) => void;
}

/** Sets the VPN up on this phone: access to the location, a place among the devices, the profile and the login. */
export function useInstaller(steps: Steps) {
  const service = useVpnService();
  const [product] = usePreference('nuvelWiFi');
  const isSynced = useFeature('featureFlagCustomerSettingsMigration');
  const [, setHasSeenNews] = usePreference('dismissedNewNuvelVpnFeature', isSynced);
  const [, setHasSetUp] = usePreference('VPNSetupThroughNewFlow');
  const isLocationGranted = useLocationPermissionStatus(usePermissionsService()) === 'granted';
  const logIn = useLoginToVpn(service, product);
  const { devices, isLoading } = useVpnDevices();

  const isRunning = useRef(false);
  const [isInstalling, setIsInstalling] = useState(false);
  /** The screen to open next. It waits while the user is on another tab. */
  const [next, setNext] = useState<{ go: () => void }>();
  useMoveOn(next !== undefined, () => {
    next?.go();
    setNext(undefined);
  });

  /** When the list of devices can't be read, the setup goes on. */
  const hasPlace = async () => {
    const { devices: listed = [], maximumDevices } = devices.data ?? {};
    if (maximumDevices === undefined || listed.length < maximumDevices) return true;
    const ownId = await service.getDeviceIdentifier().catch(captureException);
    return listed.some(({ deviceId }) => deviceId === ownId);
  };

  const run = async (): Promise<() => void> => {
    if (!(await hasPlace())) return steps.openDeviceManagement;
    setHasSetUp(true);
    const isInstalled = await service.installProfile().catch((error) => {
      captureException(error);
      return false;
    });
    if (!isInstalled) {
      const description = getString('vpn_install_profile_failure_description');
      return () => steps.onFailure({ description, isInstalled });
    }
    setHasSeenNews(true);
    try {
      await logIn();
      // This phone is one of the devices now.
      void devices.refetch();
      return steps.onInstalled;
    } catch (error) {
      const description = getString('nuvel_vpn_login_issue_description');
      const { reason, mayHaveTooManyDevices } = describeLoginFailure(error);
      return () => steps.onFailure({ description, disclaimer: reason, mayHaveTooManyDevices, isInstalled });
    }
  };
  const install = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsInstalling(true);
    const go = await run();
    isRunning.current = false;
    setIsInstalling(false);
    setNext({ go });
  };

  const { showLocationAccess } = useNuvelWifiSetupLocationAccessScreenDelegate(
    steps.openLocationAccess,
    () => void install(),
  );
  return {
    isLoading: isInstalling || isLoading,
    onContinue: () => (isLocationGranted ? void install() : showLocationAccess()),
    refetch: devices.refetch,
  };
}
