import { type ValueHolder, valueHolder } from '@/core/ValueHolder';

/** The tunnel's state, as the native side numbers it. */
export const VpnState = {
  INVALID: 0,
  CONNECTING: 1,
  CONNECTED: 2,
  DISCONNECTING: 3,
  DISCONNECTED: 4,
  REASSERTING: 5,
} as const;
export type VpnState = (typeof VpnState)[keyof typeof VpnState];

/** `nuvel` is the consumer security package, `radirOduz` the business network security. */
export type VpnProduct = 'nuvel' | 'radirOduz';

export interface VpnService {
  readonly state$: ValueHolder<VpnState>;
  /** Stops following the tunnel; a logout also logs out at the VPN provider. */
  deinit(isLogout?: boolean): Promise<boolean>;
  maybeInit(): void;
  setNuvelProduct(product: VpnProduct | undefined): void;
  updateNetworkList(untrusted: string[], trusted: string[]): Promise<unknown>;
  /** Takes over lists that changed without the VPN switch. */
  syncNetworkLists(untrusted: string[], trusted: string[]): void;
  loginWithToken(token: string | null): Promise<unknown>;
  /** Milliseconds since 1970. */
  getSessionStartTime(): Promise<number | null | undefined>;
  logout(): Promise<boolean>;
  getDeviceIdentifier(): Promise<string | null>;
  getCarrierId(): Promise<string | null>;
  isProfileInstalled(): boolean;
  installProfile(): Promise<boolean>;
  isLoggedIn(): boolean;
  stop(): Promise<unknown>;
  start(locationCode: string): Promise<unknown>;
  /** Starts or stops the tunnel, given the state that the caller shows. */
  toggle(state: VpnState): Promise<void>;
}

const nothing = async () => null;

export class NullVpnService implements VpnService {
  readonly state$ = valueHolder<VpnState>(VpnState.INVALID);
  deinit = async () => true;
  maybeInit() {}
  setNuvelProduct() {}
  async updateNetworkList() {}
  syncNetworkLists() {}
  loginWithToken = nothing;
  getSessionStartTime = nothing;
  logout = async () => true;
  getDeviceIdentifier = nothing;
  getCarrierId = nothing;
  isProfileInstalled = () => false;
  installProfile = async () => false;
  isLoggedIn = () => false;
  stop = async () => true;
  start = nothing;
  async toggle() {}
}
