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

/** The parsed address, or nothing when it isn't one. Never parse one by hand: the result could differ from what opens. */
export function parseUrl(address: string, base?: string): URL | undefined {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}

export const schemeOf = (url: string): string | undefined => parseUrl(url)?.protocol.slice(0, -1);

/** Addresses that run code or read the device's files never open. */
export function mayOpen(url: string): boolean {
  const scheme = schemeOf(url);
  return scheme !== undefined && !forbiddenSchemes.has(scheme);
}

export function assertWebAddress(url: string) {
  const scheme = schemeOf(url);
  if (scheme !== 'http' && scheme !== 'https') throw new Error('Only web addresses open in the browser');
}
