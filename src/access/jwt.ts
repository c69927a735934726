import { parseJson } from '@/core/decoders';
import type { AuthRecord } from '@/core/preferences/schema';

function decodePayload(token: string): string | undefined {
  try {
    const bytes = atob((token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/'));
    return new TextDecoder().decode(Uint8Array.from(bytes, (sign) => sign.charCodeAt(0)));
  } catch {
    // Not base64, so not a valid token.
    return undefined;
  }
}

/** A claim of a token when it is a text. The signature isn't checked here: the services do that. */
export function textClaim(token: string | undefined, name: string): string | undefined {
  const claims = parseJson(decodePayload(token ?? ''));
  const value = typeof claims === 'object' && claims !== null ? Reflect.get(claims, name) : undefined;
  return typeof value === 'string' ? value : undefined;
}

/** Which customer a login belongs to. */
export const customerOf = (auth?: AuthRecord) => textClaim(auth?.idToken, 'sub');
