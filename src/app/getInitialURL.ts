import { captureException } from '@/access/captureException';
import { crashReporter } from '@/platform/crashReporter';
import { links } from '@/platform/links';

/** Where a link leads, without what it carries: no query, no test configuration, no numbers. */
export const maskLink = (link: string): string =>
  link
    .replace(/[?#].*$/s, '')
    .replace(/(testconfig)\/.*$/is, '$1/')
    .replace(/\d/g, 'x');

/** The link that started the app, if one did. */
export async function getInitialURL(): Promise<string | null> {
  const link = await links.getInitial();
  if (link) {
    const masked = maskLink(link);
    crashReporter.setExtra('initialUrl', masked);
    if (link.toLowerCase().includes('deeplinkurl')) captureException(new Error(`legacy-deeplink: ${masked}`));
  }
  return link;
}
