import { requireOptionalNativeModule } from 'expo';
import { NativeError, type NativeVpnModule } from './types';

const unavailable = async () => {
  throw new NativeError('unavailable', 'This build has no VPN');
};

const missingModule: NativeVpnModule = {
  onVpnStateChanged: () => ({ remove() {} }),
  configureWithHostBaseURL() {},
  updateNetworkList: unavailable,
  loginWithToken: unavailable,
  getStartVpnTimestamp: async () => null,
  // There is no login to end.
  logout: async () => true,
  getDeviceIdentifier: unavailable,
  getCarrierId: unavailable,
  isProfileInstalled: () => false,
  installProfile: unavailable,
  isLoggedIn: () => false,
  stop: unavailable,
  startWithLocationCode: unavailable,
};

export const nativeVpnModule: NativeVpnModule =
  requireOptionalNativeModule<NativeVpnModule>('NativeVPNModule') ?? missingModule;
