import { maskLink } from '@/access/masks';
import { captureException } from '@/core/captureException';
import { crashReporter } from '@/platform/crashReporter';
import { links } from '@/platform/links';
import { isLoginAnswer } from './lateLogin';

/** The link that started the app, if one did and leads to a screen. */
export async function getInitialURL(): Promise<string | null> {
  const link = await links.getInitial();
  if (link) {
    const masked = maskLink(link);
    crashReporter.setExtra('initialUrl', masked);
    if (link.toLowerCase().includes('deeplinkurl')) captureException(new Error(`legacy-deeplink: ${masked}`));
  }
  return link && isLoginAnswer(link) ? null : link;
}
