import { trackDuvo } from '@/access/analytics/events';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useLinkOpener } from '@/framework/navigation/linkOpener';

/** The page on the operator's web site that exchanges this device. */
export const getDuvoLink = (imei: string) =>
  remoteText('URLduvoThisDevice').replace('{imei}', encodeURIComponent(imei));

/** Returns a function that makes the press handler for an exchange. A phone without a name isn't tracked. */
export function useDuvoLink() {
  const analyticsService = useAnalyticsService();
  const openLink = useLinkOpener();
  return (link: string, phoneName: string | undefined, isCorporate?: boolean) => () => {
    if (phoneName !== undefined) trackDuvo(analyticsService, phoneName, isCorporate);
    openLink(link);
  };
}
