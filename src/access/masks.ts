const mask = '***';
const secretFields = ['access_token', 'refresh_token', 'code', 'code_verifier'];

/** A form body as reports may show it. */
export function maskForm(body: string): string {
  const form = new URLSearchParams(body);
  for (const name of secretFields) if (form.has(name)) form.set(name, mask);
  return form.toString();
}

const tokenMembers = /((?:access|refresh|id)_token["']?\s*[:=]\s*)("(?:[^"\\]|\\.)*"?|[^\s,&}]*)/gi;
const signedTokens = /\beyJ[\w-]+(?:\.[\w-]*)+/g;

/** An answer to the token request `sent` as reports may show it; it may be incomplete or repeat what was sent. */
export function maskAnswer(answer: string, sent: string): string {
  const form = new URLSearchParams(sent);
  const secrets = secretFields.flatMap((name) => form.get(name) || []);
  return secrets
    .reduce((text, secret) => text.replaceAll(secret, mask), answer)
    .replace(tokenMembers, `$1"${mask}"`)
    .replace(signedTokens, mask);
}

const harmless = new Set([
  'accept',
  'accept-language',
  'cache-control',
  'content-length',
  'content-type',
  'date',
  'retry-after',
  'user-agent',
  'x-correlation-id',
  'x-request-id',
]);

/** Headers that reports and error records may show. Any other may hold a secret, such as a PIN. */
export const harmlessHeaders = (headers: object): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers)
      .filter(([name, value]) => harmless.has(name.toLowerCase()) && value != null)
      .map(([name, value]) => [name, String(value)]),
  );

/** Where a link leads, without what it carries: no query, no test configuration, no numbers. */
export const maskLink = (link: string): string =>
  link
    .replace(/[?#].*$/s, '')
    .replace(/(testconfig)\/.*$/is, '$1/')
    .replace(/\d/g, 'x');

/** Device tokens and the like are longer than any id. */
const longSecrets = /[\w:-]{40,}/g;

/** A text about a failure as people may see and share it: addresses keep their ids and lose their tokens. */
export const maskTokens = (text: string): string =>
  text.replace(tokenMembers, `$1"${mask}"`).replace(signedTokens, mask).replace(longSecrets, mask);
