import { randomUUID } from 'node:crypto';
import { type JWTPayload, jwtVerify, SignJWT } from 'jose';
import { findPerson, type Person } from '../people';
import { algorithm, signingKeys } from './keys';

/** Short, so that one can watch the app renew them. */
const accessSeconds = 120;
const refreshSeconds = 90 * 24 * 3600;

export type Level = 2 | 3;
export const acrOf = (level: Level) => `urn:veltrum.identity.aal.${level}`;

/** What a login gives an app. `session` is the person's session at the provider, which several logins may share. */
export interface Grant {
  person: Person;
  level: Level;
  clientId: string;
  scope: string;
  session: string;
}

type Audience = 'service-api' | 'renewal' | 'session';

export async function sign(issuer: string, audience: string, claims: JWTPayload, seconds: number) {
  return new SignJWT(claims)
    .setProtectedHeader({ alg: algorithm })
    .setIssuer(issuer)
    .setAudience(audience)
    .setIssuedAt()
    .setExpirationTime(`${seconds}s`)
    .sign((await signingKeys()).privateKey);
}

/** A token's claims, or nothing when it is foreign, has expired or was made for something else. */
export async function verify(token: string, audience: Audience): Promise<JWTPayload | undefined> {
  const { publicKey } = await signingKeys();
  return jwtVerify(token, publicKey, { audience }).then(
    ({ payload }) => payload,
    () => undefined,
  );
}

/** The session that an ID token belongs to, also after the token has expired. */
export async function sessionOfIdToken(token: string): Promise<string | undefined> {
  const { publicKey } = await signingKeys();
  return jwtVerify(token, publicKey, { currentDate: new Date(0) }).then(
    ({ payload }) => String(payload.sid),
    () => undefined,
  );
}

/** Sessions that have ended: their tokens can't be renewed. */
const ended = new Set<string>();
export const endSession = (session: string) => void ended.add(session);
export const isEnded = (session: unknown) => ended.has(String(session));

/** The latest renewal of each login. After a restart, the first one that arrives counts as the latest. */
const renewals = new Map<string, number>();

export async function issueTokens(issuer: string, grant: Grant, login: string = randomUUID(), number = 0) {
  const { person, level, clientId, scope, session } = grant;
  const { id: sub, belmoid } = person;
  const acr = acrOf(level);
  const [accessToken, idToken, refreshToken] = await Promise.all([
    sign(issuer, 'service-api', { sub, belmoid, acr, sid: session, jti: randomUUID() }, accessSeconds),
    sign(issuer, clientId, { sub, acr, sid: session, name: person.name }, accessSeconds),
    sign(issuer, 'renewal', { sub, level, clientId, scope, sid: session, login, number }, refreshSeconds),
  ]);
  return {
    access_token: accessToken,
    expires_in: accessSeconds,
    id_token: idToken,
    refresh_token: refreshToken,
    scope,
    token_type: 'Bearer',
  };
}

/**
 * New tokens for a refresh token. The previous one works until the latest is used, for an app that didn't receive
 * the latest.
 */
export async function renewTokens(issuer: string, refreshToken: string, clientId: string) {
  const claims = await verify(refreshToken, 'renewal');
  const person = findPerson(String(claims?.sub));
  if (!claims || !person || claims.clientId !== clientId || isEnded(claims.sid)) return undefined;
  const login = String(claims.login);
  const given = Number(claims.number);
  const latest = renewals.get(login) ?? given;
  if (given !== latest && given !== latest - 1) return undefined;
  const number = given + 1;
  renewals.set(login, number);
  const grant = { person, clientId, scope: String(claims.scope), session: String(claims.sid) };
  return issueTokens(issuer, { ...grant, level: claims.level === 3 ? 3 : 2 }, login, number);
}

/** Who calls the service API, and the assurance level of their login. */
export interface Caller {
  person: Person;
  level: Level;
}

export async function readAccessToken(authorization: string | undefined): Promise<Caller | undefined> {
  const [, token] = /^Bearer (\S+)$/.exec(authorization ?? '') ?? [];
  const claims = token ? await verify(token, 'service-api') : undefined;
  const person = claims ? findPerson(String(claims.sub)) : undefined;
  return person && { person, level: claims?.acr === acrOf(3) ? 3 : 2 };
}
