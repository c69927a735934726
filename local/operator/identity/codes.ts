import { createHash, randomUUID } from 'node:crypto';
import type { Grant } from './tokens';

const lifetime = 60_000;

interface PendingLogin extends Grant {
  challenge: string;
  redirectUri: string;
}
const pending = new Map<string, PendingLogin>();

/** A login code. It can be exchanged for tokens once, within a minute, and only with the login's verifier. */
export function makeCode(login: PendingLogin): string {
  const code = randomUUID();
  pending.set(code, login);
  setTimeout(() => pending.delete(code), lifetime).unref();
  return code;
}

export function takeCode(form: URLSearchParams): Grant | undefined {
  const code = form.get('code') ?? '';
  const login = pending.get(code);
  pending.delete(code);
  const challenge = createHash('sha256')
    .update(form.get('code_verifier') ?? '')
    .digest('base64url');
  const isValid =
    login?.challenge === challenge &&
    login.clientId === form.get('client_id') &&
    login.redirectUri === form.get('redirect_uri');
  return isValid ? login : undefined;
}
