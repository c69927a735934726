import { linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { exportJWK, generateKeyPair, importJWK, type JWK } from 'jose';

/** Stays on this machine, so that logins survive a restart. */
const file = '.build/identity-key.json';
export const algorithm = 'ES256';

async function makeKey() {
  const { privateKey } = await generateKeyPair(algorithm, { extractable: true });
  mkdirSync(dirname(file), { recursive: true });
  // The file gets its name only when it is complete, so that no other process reads half a key.
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, JSON.stringify(await exportJWK(privateKey)), { mode: 0o600 });
  try {
    linkSync(draft, file);
  } catch (error) {
    // Another process was quicker: both then use its key.
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  } finally {
    rmSync(draft);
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
