import type { AuthRecord } from '@/core/preferences/schema';
import { aal3, setNeedsNewACRValues } from './acrValues';
import { textClaim } from './jwt';

export const hasAAL3Privileges = (record?: AuthRecord): boolean =>
  textClaim(record?.accessToken, 'acr') === aal3;

const stepUp = { isEscalation: true, isScopeUpdate: false } as const;

/**
 * Whether the login has assurance level 3, and a function that asks the user for it. `openLogin` opens the login
 * screen, "Intro", with the given parameters; it may add a `nextScreen`.
 */
export function useAAL3(
  record: AuthRecord | undefined,
  openLogin: (params: typeof stepUp) => void,
): [hasAAL3: boolean, requestAAL3: () => void] {
  return [hasAAL3Privileges(record), () => setNeedsNewACRValues([aal3], () => openLogin(stepUp))];
}
