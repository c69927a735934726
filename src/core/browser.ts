import { nativeUtilModule } from '@/platform/nativeUtil';
import { NativeError } from '@/platform/types';
import type { SnackService } from './snacks/SnackService';
import { getString } from './texts/getString';

const hasCode = (error: unknown, code: string) => error instanceof NativeError && error.code === code;
/** The user closed the browser before the end. */
export const isBrowserClosed = (error: unknown) => hasCode(error, '1');
/** The phone has no browser. */
export const isBrowserMissing = (error: unknown) => hasCode(error, '-2');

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
    if (isBrowserClosed(error)) return false;
    if (isBrowserMissing(error)) snackService?.showSnack(getString('login_no_browser'));
    throw error;
  }
}
