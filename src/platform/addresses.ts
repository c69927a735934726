/** The app's own URL scheme. */
export const appScheme = 'dozezizuvar://';

const forbiddenSchemes = new Set([
  'javascript',
  'data',
  'file',
  'blob',
  'vbscript',
  'about',
  'content',
  'intent',
]);

/** The address's scheme in lower case; browsers drop blanks and line ends before they read it. */
export function schemeOf(url: string): string | undefined {
  const plain = url.replace(/\s/g, '');
  return /^([a-z][a-z0-9+.-]*):/i.exec(plain)?.[1]?.toLowerCase();
}

/** Addresses that run code or read the device's files never open. */
export function mayOpen(url: string): boolean {
  const scheme = schemeOf(url);
  return scheme !== undefined && !forbiddenSchemes.has(scheme);
}

export function assertWebAddress(url: string) {
  const scheme = schemeOf(url);
  if (scheme !== 'http' && scheme !== 'https') throw new Error('Only web addresses open in the browser');
}
