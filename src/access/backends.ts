import type { BackendConfig } from '@/core/preferences/schema';
import { usePreference } from '@/core/preferences/usePreference';
import { parseUrl } from '@/platform/addresses';
import { settings } from '@/platform/settings';

export const productionBackend: BackendConfig = {
  id: 'prod',
  iosClientId: 'qrd-mitveltrum-ios',
  androidClientId: 'qrd-mitveltrum-android',
  name: 'Production',
  apiHost: settings.apiHost,
  loginType: 'veltrumIdPlusProd',
};

/** The built-in ones; a developer's test configuration adds others. */
export const backends: readonly BackendConfig[] = [productionBackend];

/** Any other type logs in at the production identity provider. */
export const testLogin = 'veltrumIdPlusTest';

/** Without a test provider of its own, a release logs in at the real one for tests, too. */
const isRealLogin = (loginType: string) =>
  loginType !== testLogin || settings.testIdentityDiscovery === settings.identityDiscovery;

const localHosts = ['localhost', '127.0.0.1', '[::1]'];

const operatorDomain = settings.webDomain.replace(/^www\./, '');
const isOperators = ({ host, hostname }: URL) =>
  host === parseUrl(settings.apiHost)?.host || `.${hostname}`.endsWith(`.${operatorDomain}`);

/**
 * Why a backend may not be used. Anybody can send a link with a test configuration, and the app sends the user's token to
 * the backend that it names. So that may not replace a built-in one, needs https unless it runs on this machine, and must
 * be on the operator's own hosts to get customers' real logins.
 */
export function getBackendFault({ id, apiHost, loginType }: BackendConfig): string | undefined {
  const address = parseUrl(apiHost);
  if (!address || address.username || address.password) return 'Its address can’t be read.';
  if (backends.some((builtIn) => builtIn.id === id)) return `“${id}” is the app’s own environment.`;
  const isLocal = address.protocol === 'http:' && localHosts.includes(address.hostname);
  if (address.protocol !== 'https:' && !isLocal) return 'Its address isn’t encrypted.';
  if (isRealLogin(loginType) && !isOperators(address))
    return 'With the production login, its address must be the operator’s own.';
  return undefined;
}

/** The backend that the next login goes to. */
export function useSelectedBackend(): BackendConfig {
  const [id] = usePreference('_selectedBackend');
  const [extraBackends] = usePreference('_extraBackends');
  return extraBackends.find((backend) => backend.id === id && !getBackendFault(backend)) ?? productionBackend;
}
