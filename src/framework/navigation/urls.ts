import { appScheme, parseUrl } from '@/platform/addresses';

export { appScheme as deepLinkPrefix };

/** The first part of an address's path: "invoices" of "/invoices/v2/open". */
export const firstPathComponent = (url: string): string =>
  parseUrl(url, 'https://service')?.pathname.split('/')[1] ?? '';

/** The host that a web address leads to, without "www."; of a mail to one person the address, without its texts. */
export function domainName(url: string): string | undefined {
  const { protocol, host = '', pathname = '' } = parseUrl(url) ?? {};
  if (protocol === 'mailto:') return /^[\w.+-]+@[\w.-]+$/.test(pathname) ? `mailto:${pathname}` : undefined;
  return protocol === 'http:' || protocol === 'https:' ? host.replace(/^www\./, '') : undefined;
}

/** Whether an address lies on one of the domains or below it. */
export function getPermissionToOpenUrl(url: string, domains: readonly string[]): boolean {
  const domain = domainName(url);
  return !!domain && domains.some((entry) => !!entry && (domain === entry || domain.endsWith(`.${entry}`)));
}

export const getPermissionToOpenApp = (url: string, apps: readonly string[]): boolean =>
  apps.some((entry) => !!entry && url.startsWith(entry));

/** A query with its "?". Keys stand in descending order, as the servers expect them. */
export function encodeQuery(params: Record<string, string | number | boolean> = {}): string {
  const pairs = Object.entries(params)
    .sort(([a], [b]) => b.localeCompare(a))
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
}

function decode(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    // A broken escape stays as it came.
    return value;
  }
}

/**
 * The query of an address. An address that stands unescaped in the last value belongs to that value; its own
 * parameters are read too, but never replace those of the outer address.
 */
export function getQueryParams(url: string): Record<string, string> {
  const start = url.indexOf('?');
  if (start < 0) return {};
  const query = url.slice(start + 1);
  const innerStart = query.indexOf('?');
  const inner = innerStart < 0 ? '' : query.slice(innerStart);
  const own = innerStart < 0 ? query : query.slice(0, innerStart) + encodeURIComponent(inner);
  const pairs = own.split('&').map((part) => {
    const [key = ''] = part.split('=', 1);
    return [key, decode(part.slice(key.length + 1))] as const;
  });
  return { ...getQueryParams(inner), ...Object.fromEntries(pairs.filter(([key]) => key)) };
}
