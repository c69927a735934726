import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { exportJWK, generateKeyPair, importJWK, type JWK } from 'jose';

/** Stays on this machine, so that logins survive a restart. */
const file = '.build/identity-key.json';
export const algorithm = 'ES256';

async function makeKey() {
  const { privateKey } = await generateKeyPair(algorithm, { extractable: true });
  mkdirSync(dirname(file), { recursive: true });
  try {
    writeFileSync(file, JSON.stringify(await exportJWK(privateKey)), { flag: 'wx', mode: 0o600 });
  } catch (error) {
    // Another process was quicker: both then use its key.
    if (!(error instanceof Error && 'code' in error && error.code === 'EEXIST')) throw error;
  }
}

async function loadKeys() {
  const read = (): JWK => JSON.parse(readFileSync(file, 'utf8'));
  const secret = await Promise.resolve()
    .then(read)
    .catch(() => makeKey().then(read));
  const { d: _, ...open } = secret;
  const [privateKey, publicKey] = await Promise.all([
    importJWK(secret, algorithm),
    importJWK(open, algorithm),
  ]);
  return { privateKey, publicKey, jwks: { keys: [{ ...open, alg: algorithm, use: 'sig' }] } };
}

let loaded: ReturnType<typeof loadKeys> | undefined;
export function signingKeys() {
  loaded ??= loadKeys();
  return loaded;
}
