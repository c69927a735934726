import { assertWebAddress } from './addresses';
import { openLogin } from './openLogin';
import { openTab } from './openTab';
import { device } from './simulated-phone/device';
import { NativeError, type NativeUtilModule } from './types';

export const nativeUtilModule: NativeUtilModule = {
  getLanguage: async () => device.get().language,
  async loginWithUrl(url, scheme) {
    assertWebAddress(url);
    return openLogin(url, scheme);
  },
  async openUrlSharingSystemBrowserContext(url) {
    assertWebAddress(url);
    openTab(url);
  },
  getSupportsEsim: async () => device.get().esim.supported,
  async installEsim(activationCode) {
    const { supported, outcome } = device.get().esim;
    if (!supported || outcome === 'failed') throw new NativeError('esim', 'The eSIM could not be installed');
    if (outcome !== 'installed') return 0;
    // A phone that fetches a profile lets the operator know.
    await fetch('/operator/esims', { method: 'POST', body: activationCode }).catch(console.warn);
    return 2;
  },
};
