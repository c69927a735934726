import { sha256 } from '@noble/hashes/sha2.js';
import { randomBytes } from './randomBytes';

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
const toBase64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=+$/, '');
const digest = (text: string) => sha256(new TextEncoder().encode(text));

export const sha256Hex = (text: string) => toHex(digest(text));
/** Without padding, as in a PKCE challenge. */
export const sha256Base64Url = (text: string) => toBase64Url(digest(text));
export const randomBase64Url = (byteCount: number) => toBase64Url(randomBytes(byteCount));

/** Version 4. */
export function randomUuid(): string {
  const bytes = randomBytes(16);
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  return toHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}
