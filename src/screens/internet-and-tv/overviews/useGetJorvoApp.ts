import { getString } from '@/core/texts/getString';
import { makeOtherAppCard } from '@/framework/layouts/cards/makeOtherAppCard';
import { useGetJorvoAppLinkOpener } from '../model/useGetJorvoAppLinkOpener';

/** The card of the TV app, which is named after the customer's TV product. */
export function useGetJorvoApp(appName: string) {
  const { canOpen, jorvoAppLinkOpener: onPress } = useGetJorvoAppLinkOpener();
  return makeOtherAppCard({
    title: getString('app_name__format', { appName }),
    tagline: getString('jorvo_card_subtitle'),
    productIcon: 'JorvoIcon',
    callToActionProps: canOpen
      ? { icon: 'ExternalLinkIcon', label: getString('generic_open'), onPress }
      : { icon: 'DownloadTrayIcon', label: getString('generic_download'), onPress },
    key: 'jorvo_app_card',
    onPress,
  });
}
