import type { BackendConfig } from '@/core/preferences/schema';
import { usePreference } from '@/core/preferences/usePreference';
import { settings } from '@/platform/settings';
import { parseUrl } from './parseUrl';

export const productionBackend: BackendConfig = {
  id: 'prod',
  iosClientId: 'qrd-ruzaveltrum-ios',
  androidClientId: 'qrd-ruzaveltrum-android',
  name: 'Production',
  apiHost: settings.apiHost,
  loginType: 'veltrumIdPlusProd',
};

/** The built-in ones; a developer's test configuration adds others. */
export const backends: readonly BackendConfig[] = [productionBackend];

const localHosts = ['localhost', '127.0.0.1', '[::1]'];

/**
 * Test configurations come as links that anybody can send, and a backend is where the user's token goes: none may
 * stand in for a built-in one or be reached unencrypted, but for one on this machine.
 */
export function isAcceptableBackend({ id, apiHost }: BackendConfig): boolean {
  const host = parseUrl(apiHost);
  if (!host || host.username || host.password || backends.some((builtIn) => builtIn.id === id)) return false;
  return host.protocol === 'https:' || (host.protocol === 'http:' && localHosts.includes(host.hostname));
}

/** The backend that the next login goes to. */
export function useSelectedBackend(): BackendConfig {
  const [id] = usePreference('_selectedBackend');
  const [extraBackends] = usePreference('_extraBackends');
  return (
    extraBackends.find((backend) => backend.id === id && isAcceptableBackend(backend)) ?? productionBackend
  );
}
