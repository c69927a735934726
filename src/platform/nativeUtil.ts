import { requireOptionalNativeModule } from 'expo';
import { getLocales } from 'expo-localization';
import * as WebBrowser from 'expo-web-browser';
import { assertWebAddress } from './addresses';
import { NativeError, type NativeUtilModule } from './types';

type EsimModule = Pick<NativeUtilModule, 'getSupportsEsim' | 'installEsim'>;
const esimModule = requireOptionalNativeModule<EsimModule>('NativeUtilModule');

const rethrowBrowserError = (error: Error & { code?: string }) => {
  throw error.code === 'ERR_NO_MATCHING_ACTIVITY' ? new NativeError('-2', error.message) : error;
};

export const nativeUtilModule: NativeUtilModule = {
  getLanguage: async () => getLocales()[0]?.languageTag ?? 'nb-NO',
  async loginWithUrl(url, scheme) {
    assertWebAddress(url);
    const result = await WebBrowser.openAuthSessionAsync(url, `${scheme}://`).catch(rethrowBrowserError);
    if (result.type !== 'success') throw new NativeError('1');
    return result.url;
  },
  async openUrlSharingSystemBrowserContext(url) {
    assertWebAddress(url);
    await WebBrowser.openBrowserAsync(url).catch(rethrowBrowserError);
  },
  getSupportsEsim: async () => (esimModule ? esimModule.getSupportsEsim() : false),
  async installEsim(activationCode) {
    if (!esimModule) throw new NativeError('unavailable', 'This build cannot install an eSIM');
    return esimModule.installEsim(activationCode);
  },
};
