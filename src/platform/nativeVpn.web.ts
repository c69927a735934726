import { now } from './clock';
import { emitter } from './emitter';
import { device, simulatedDeviceId } from './simulated-phone/device';
import { NativeError, type NativeVpnModule, type VpnOperation } from './types';

const states = { invalid: 0, connecting: 1, connected: 2, disconnecting: 3, disconnected: 4 };
/** How long the tunnel takes to come up or go down. */
const changeDuration = 500;

const changes = emitter<{ state: number }>();
let carrierId = '';
/** Set while the tunnel comes up or goes down. */
let transition: number | undefined;
let reported: number | undefined;

function currentState() {
  const { installed, startedAt } = device.get().vpn;
  if (!installed) return states.invalid;
  return transition ?? (startedAt ? states.connected : states.disconnected);
}

function report() {
  const state = currentState();
  if (state === reported) return;
  reported = state;
  changes.emit({ state });
}

async function attempt(operation: VpnOperation) {
  if (device.get().vpn.failing.includes(operation)) {
    throw new NativeError('vpn', `VPN operation ${operation} failed`);
  }
}

async function changeTunnel(state: number, startedAt: number) {
  transition = state;
  report();
  await new Promise((resolve) => setTimeout(resolve, changeDuration));
  // A later start or stop has taken over.
  if (transition !== state) return;
  transition = undefined;
  device.set({ vpn: { startedAt } });
  report();
}

export const nativeVpnModule: NativeVpnModule = {
  onVpnStateChanged(listener) {
    const unsubscribe = changes.subscribe(listener);
    // The tunnel also changes from outside: the profile is removed, the connection drops.
    const unfollow = device.subscribe(report);
    // A tunnel outlives the app, so a new listener hears its present state.
    Promise.resolve().then(() => {
      reported = currentState();
      listener({ state: reported });
    });
    return {
      remove() {
        unsubscribe();
        unfollow();
      },
    };
  },
  configureWithHostBaseURL(_host, carrier) {
    carrierId = carrier;
  },
  updateNetworkList: () => attempt('updateNetworkList'),
  async loginWithToken() {
    await attempt('loginWithToken');
    device.set({ vpn: { loggedIn: true } });
  },
  async getStartVpnTimestamp() {
    await attempt('getStartVpnTimestamp');
    return device.get().vpn.startedAt || null;
  },
  async logout() {
    await attempt('logout');
    transition = undefined;
    device.set({ vpn: { loggedIn: false, startedAt: 0 } });
    return true;
  },
  async getDeviceIdentifier() {
    await attempt('getDeviceIdentifier');
    return simulatedDeviceId;
  },
  async getCarrierId() {
    await attempt('getCarrierId');
    return carrierId;
  },
  isProfileInstalled: () => device.get().vpn.installed,
  async installProfile() {
    await attempt('installProfile');
    device.set({ vpn: { installed: true } });
    return true;
  },
  isLoggedIn: () => device.get().vpn.loggedIn,
  async stop() {
    await attempt('stop');
    if (device.get().vpn.startedAt || transition === states.connecting)
      await changeTunnel(states.disconnecting, 0);
  },
  async startWithLocationCode() {
    await attempt('startWithLocationCode');
    const { installed, loggedIn, startedAt } = device.get().vpn;
    if (!installed) throw new NativeError('profile', 'The VPN profile is not installed');
    if (!loggedIn) throw new NativeError('login', 'Not logged in at the VPN provider');
    if (!startedAt || transition === states.disconnecting) await changeTunnel(states.connecting, now());
  },
};
