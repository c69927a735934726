import { nativeUtilModule } from '@/platform/nativeUtil';
import { NativeError } from '@/platform/types';
import type { SnackService } from './snacks/SnackService';
import { getString } from './texts/getString';

/** Opens the login browser; gives the address under `scheme` that it ended on. */
export function loginWithUrl(url: string, scheme: string): Promise<string> {
  return nativeUtilModule.loginWithUrl(url, scheme);
}

/** Opens a page with the session of the system's browser. False when the user closed it before the end. */
export async function openUrlSharingSystemBrowserContext(
  url: string,
  snackService?: Pick<SnackService, 'showSnack'>,
): Promise<boolean> {
  try {
    // Android finds no browser for an address that begins with a blank.
    await nativeUtilModule.openUrlSharingSystemBrowserContext(url.trim());
    return true;
  } catch (error) {
    const code = error instanceof NativeError ? error.code : undefined;
    if (code === '1') return false;
    if (code === '-2') snackService?.showSnack(getString('login_no_browser'));
    throw error;
  }
}
