import { type Caller, type Level, readAccessToken } from '../identity/tokens';
import type { Needs } from './on';
import { refuse } from './refuse';

/** Tells the app to raise the login to level 3. */
export const escalationCode = 4012203;
/** Tells the app to renew its token. */
const expiredCode = 40105;

export function checkLevel(level: Level) {
  if (level < 3) throw refuse(401, escalationCode, 'The login must be raised to assurance level 3');
}

/** What a gateway checks before a service sees the request. */
export async function checkAccess(authorization: string | undefined, { level }: Needs): Promise<Caller> {
  if (!authorization) throw refuse(401, 40101, 'The access token is missing');
  const caller = await readAccessToken(authorization);
  if (!caller) throw refuse(401, expiredCode, 'The access token is invalid or has expired');
  if (level === 3) checkLevel(caller.level);
  return caller;
}
