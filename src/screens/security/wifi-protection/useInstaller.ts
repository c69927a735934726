import { describeLoginFailure } from '@/access/vpn/describeLoginFailure';
import { useLoginToVpn } from '@/access/vpn/useLoginToVpn';
import { captureException } from '@/core/captureException';
import { usePermissionsService, useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useLocationPermissionStatus } from '@/core/permissions/usePermissionStatus';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { useSendAndMoveOn } from '@/screens/shared/changing/useSendAndMoveOn';
import { useNuvelWifiSetupLocationAccessScreenDelegate } from './useNuvelWifiSetupLocationAccessScreenDelegate';
import { useVpnDevices } from './useVpnDevices';

export interface InstallFailure {
  description: string;
  disclaimer?: string;
  mayHaveTooManyDevices?: boolean;
  /** The profile is there, so the VPN can be started from its own page. */
  isInstalled: boolean;
}

/** "no place": the customer has the VPN on as many devices as possible. */
type Result = 'installed' | 'no place' | InstallFailure;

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
  const { list, answers } = useVpnDevices();

  const { isBusy, run } = useSendAndMoveOn<Result>('VPN setup', ['vpn', 'vpn-administration-business'], {
    moveOn: (result) => {
      if (result === 'installed') steps.onInstalled();
      else if (result === 'no place') steps.openDeviceManagement();
      else steps.onFailure(result);
    },
    isFailure: (result) => result !== 'installed',
    describe: (result) => {
      if (result === 'installed') return [getString('NuvelWifiPlusSetupSuccessScreen_section_title')];
      if (result === 'no place') return [getString('nuvel_vpn_login_issue_description')];
      return [getString('generic_error'), result.description, result.disclaimer];
    },
  });

  /** When the list of devices can't be read, the setup goes on. */
  const hasPlace = async () => {
    const { devices = [], maximumDevices } = list ?? {};
    if (maximumDevices === undefined || devices.length < maximumDevices) return true;
    const ownId = await service.getDeviceIdentifier().catch(captureException);
    return devices.some(({ deviceId }) => deviceId === ownId);
  };

  const setUp = async (): Promise<Result> => {
    if (!(await hasPlace())) return 'no place';
    setHasSetUp(true);
    const isInstalled = await service.installProfile().catch((error) => {
      captureException(error);
      return false;
    });
    if (!isInstalled)
      return { description: getString('vpn_install_profile_failure_description'), isInstalled };
    setHasSeenNews(true);
    try {
      await logIn();
      return 'installed';
    } catch (error) {
      const description = getString('nuvel_vpn_login_issue_description');
      const { reason, mayHaveTooManyDevices } = describeLoginFailure(error);
      return { description, disclaimer: reason, mayHaveTooManyDevices, isInstalled };
    }
  };
  const install = () => run({ send: setUp });

  const { showLocationAccess } = useNuvelWifiSetupLocationAccessScreenDelegate(
    steps.openLocationAccess,
    install,
  );
  return {
    isLoading: isBusy || answers.some(({ isPending }) => isPending),
    onContinue: () => (isLocationGranted ? install() : showLocationAccess()),
    refetch: () => Promise.all(answers.map(({ refetch }) => refetch())),
  };
}
