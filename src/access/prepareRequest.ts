import axios, { type InternalAxiosRequestConfig } from 'axios';
import { AppPackageInfo } from '@/core/appPackage';
import type { AuthService } from '@/core/locator/AuthService';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import { getString, getTextLanguageForAPI } from '@/core/texts/getString';
import { firstPathComponent } from '@/framework/navigation/urls';
import { parseUrl } from '@/platform/addresses';
import { appInfo } from '@/platform/appInfo';
import { userAgentHeader } from '@/platform/userAgentHeader';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** When the call went out, as `performance.now()` tells it. */
    sentAt?: number;
  }
}

const userAgent = `DozeZizuvar/${AppPackageInfo.version} (${appInfo.deviceModel}; android/${appInfo.osVersion})`;

/** Whether a request for this address goes to the service API. Only then may it carry the token. */
function isServiceCall(url: string | undefined, baseURL: string): boolean {
  const base = parseUrl(baseURL);
  const target = parseUrl(axios.getUri({ baseURL, url }), baseURL);
  if (!base || !target || target.origin !== base.origin || target.username || target.password) return false;
  return `${target.pathname}/`.startsWith(`${base.pathname.replace(/\/$/, '')}/`);
}

/** Gives a call its host, language and, where it belongs, the customer's token. */
export const prepareRequest =
  (preferences: PreferencesService, auth: AuthService) =>
  async (config: InternalAxiosRequestConfig): Promise<InternalAxiosRequestConfig> => {
    const { url = '' } = config;
    if (
      preferences.get('_devMode') &&
      preferences.get('disabledApiEndpoints').includes(firstPathComponent(url))
    ) {
      const errorCode = preferences.get('disabledApiErrorCode');
      throw { response: { data: { errorCode, resourceId: preferences.get('disabledApiResourceId') } } };
    }
    const baseURL = preferences.get('auth')?.config.backendConfig.apiHost;
    if (!baseURL) throw new Error(getString('generic_error_message'));
    const token = isServiceCall(url, baseURL) ? await auth.getAccessToken() : undefined;
    const textLanguage = getTextLanguageForAPI();
    config.baseURL = baseURL;
    config.params = { textLanguage, ...config.params };
    config.headers.set({
      'Accept-Language': textLanguage,
      ...userAgentHeader(userAgent),
      ...(token && { Authorization: `Bearer ${token}` }),
    });
    config.sentAt = performance.now();
    return config;
  };
