import { trackDuvo } from '@/access/analytics/events';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { useLinkOpener } from '@/framework/navigation/linkOpener';

/** Makes the press that starts the exchange of a device on the operator's web site. */
export function useDuvoLink() {
  const analyticsService = useAnalyticsService();
  const openLink = useLinkOpener();
  return (link: string, phoneName: string, isCorporate?: boolean) => () => {
    trackDuvo(analyticsService, phoneName, isCorporate);
    openLink(link);
  };
}
