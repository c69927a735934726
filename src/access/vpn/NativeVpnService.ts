import { captureException } from '@/core/captureException';
import { type VpnProduct, type VpnService, VpnState } from '@/core/locator/VpnService';
import { valueHolder } from '@/core/ValueHolder';
import { nativeVpnModule as native } from '@/platform/nativeVpn';
import { settings } from '@/platform/settings';
import { createVpnConfig } from './createVpnConfig';
import { toggleActions } from './vpnState';

const haveSame = (some: string[], others: string[]) =>
  some.length === others.length && some.every((network) => others.includes(network));

export class NativeVpnService implements VpnService {
  readonly state$ = valueHolder<VpnState>(VpnState.INVALID);
  private eventSubscription?: { remove(): void };
  /** The native side is configured for the current product. */
  private hasInited = false;

  constructor(
    private readonly isStaging: boolean,
    private nuvelProduct: VpnProduct | undefined,
    private untrustedNetworks: string[],
    private trustedNetworks: string[],
  ) {
    this.followState();
    this.maybeInit();
  }

  private followState() {
    this.eventSubscription ??= native.onVpnStateChanged(({ state }) => this.state$.set(state as VpnState));
  }

  async deinit(isLogout?: boolean): Promise<boolean> {
    this.eventSubscription?.remove();
    this.eventSubscription = undefined;
    this.hasInited = false;
    this.nuvelProduct = undefined;
    // No more state updates arrive, so the state is reset instead of staying "connected".
    this.state$.set(VpnState.INVALID);
    return isLogout ? this.logout() : true;
  }

  maybeInit(): void {
    if (!this.nuvelProduct || this.hasInited) return;
    this.hasInited = true;
    this.followState();
    const dns = this.isStaging ? settings.vpn.stagingDns : settings.vpn.dns;
    const config = createVpnConfig(this.isStaging, dns, this.nuvelProduct);
    native.configureWithHostBaseURL(
      config.hostBaseURL,
      config.carrierId,
      config.extensionBundleId,
      config.groupId,
      config.profileName,
      config.debug,
      config.serverAddressDisplayName,
      config.dnsAddress,
      this.untrustedNetworks,
      this.trustedNetworks,
    );
  }

  /** Callers that change from one product to another log out first. */
  setNuvelProduct(product: VpnProduct | undefined): void {
    const previous = this.nuvelProduct;
    if (product === previous) return;
    if (!product) {
      this.deinit(true).catch(captureException);
      return;
    }
    this.nuvelProduct = product;
    this.hasInited = false;
    this.maybeInit();
  }

  updateNetworkList(untrusted: string[], trusted: string[]) {
    this.untrustedNetworks = untrusted;
    this.trustedNetworks = trusted;
    return native.updateNetworkList(untrusted, trusted);
  }

  syncNetworkLists(untrusted: string[], trusted: string[]): void {
    // After a press on the switch the native side has these lists already, but in another order.
    if (haveSame(untrusted, this.untrustedNetworks) && haveSame(trusted, this.trustedNetworks)) return;
    if (this.hasInited) this.updateNetworkList(untrusted, trusted).catch(captureException);
    else [this.untrustedNetworks, this.trustedNetworks] = [untrusted, trusted];
  }

  async logout(): Promise<boolean> {
    try {
      return await native.logout();
    } catch (error) {
      captureException(error);
      return false;
    }
  }

  async toggle(state: VpnState): Promise<void> {
    const action = toggleActions[state];
    if (action === 'start') await this.start('optimal');
    if (action === 'stop') await this.stop();
  }

  loginWithToken = (token: string | null) => native.loginWithToken(token);
  getSessionStartTime = () => native.getStartVpnTimestamp();
  getDeviceIdentifier = () => native.getDeviceIdentifier();
  getCarrierId = () => native.getCarrierId();
  isProfileInstalled = () => native.isProfileInstalled();
  installProfile = () => native.installProfile();
  isLoggedIn = () => native.isLoggedIn();
  stop = () => native.stop();
  start = (locationCode: string) => native.startWithLocationCode(locationCode);
}
