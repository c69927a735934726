import { requireOptionalNativeModule } from 'expo';
import { getLocales } from 'expo-localization';
import * as WebBrowser from 'expo-web-browser';
import { assertWebAddress } from './addresses';
import { NativeError, type NativeUtilModule } from './types';

type EsimModule = Pick<NativeUtilModule, 'getSupportsEsim' | 'installEsim'>;
const esimModule = requireOptionalNativeModule<EsimModule>('NativeUtilModule');

/** The browser package fails only when the phone has no browser for the address. */
const noBrowser = (error: unknown) => {
  throw new NativeError('-2', error instanceof Error ? error.message : undefined);
};

export const nativeUtilModule: NativeUtilModule = {
  getLanguage: async () => getLocales()[0]?.languageTag ?? 'nb-NO',
  async loginWithUrl(url, scheme) {
    assertWebAddress(url);
    const result = await WebBrowser.openAuthSessionAsync(url, `${scheme}://`).catch(noBrowser);
    if (result.type !== 'success') throw new NativeError('1');
    return result.url;
  },
  async openUrlSharingSystemBrowserContext(url) {
    assertWebAddress(url);
    await WebBrowser.openBrowserAsync(url).catch(noBrowser);
  },
  getSupportsEsim: async () => (esimModule ? esimModule.getSupportsEsim() : false),
  async installEsim(activationCode) {
    if (!esimModule) throw new NativeError('unavailable', 'This build cannot install an eSIM');
    return esimModule.installEsim(activationCode);
  },
};
