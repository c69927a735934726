import { getString } from '@/core/texts/getString';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { links } from '@/platform/links';

/** Opens a payment in the payment app. When that can't be done, the customer is told why and the result is false. */
export function useOpenPaymentApp() {
  const navigation = useAppNavigation();
  const openLink = useLinkOpener();
  return async (address: string | undefined): Promise<boolean> => {
    if (address && (await links.canOpen(address))) {
      openLink(address, { openExternally: true, isPrivate: true });
      return true;
    }
    navigation.navigate('FeedbackScreen', {
      title: getString('generic_error'),
      description: getString(address ? 'services_vipps_app_not_found' : 'generic_error_message'),
      status: 'warning',
      nextScreen: 'pop',
    });
    return false;
  };
}
