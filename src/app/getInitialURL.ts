import { maskLink } from '@/access/masks';
import { getFirstTap } from '@/access/push/useNotificationNavigation';
import { captureException } from '@/core/captureException';
import { deepLinkPrefix } from '@/framework/navigation/urls';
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

/**
 * Where a tap on a message leads that started the app. Followed only once the front page is there, it would wait for
 * all that this one reads.
 */
export async function getTappedURL(): Promise<string | null> {
  const tap = await getFirstTap();
  if (!tap?.link.startsWith(deepLinkPrefix)) return null;
  tap.isFollowed = true;
  return tap.link;
}
