import { askSalesSupport } from '@/api-client';
import { useRead } from '@/api-client/scheme/useRead';
import { getCurrentDate } from '@/core/dates';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { randomBytes } from '@/platform/randomBytes';
import { settings } from '@/platform/settings';
import { mock_shop_offers_response } from '@/screens/developer/model/mock_shop_offers_response';

/** A random UUID (version 4). */
function makeEventId(): string {
  const hex = Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  const variant = '89ab'.charAt(Number.parseInt(hex.charAt(16), 16) % 4);
  return [
    hex.slice(0, 8),
    hex.slice(8, 12),
    `4${hex.slice(13, 16)}`,
    `${variant}${hex.slice(17, 20)}`,
    hex.slice(20),
  ].join('-');
}

/** What the operator's decision service has chosen for this customer. */
export function useOffers() {
  const preferences = usePreferencesService();
  return useRead({
    queryKey: [askSalesSupport.facts.path],
    queryFn: async () => {
      if (preferences.get('_devShowMockOffersContent')) return mock_shop_offers_response;
      const event = {
        eventId: makeEventId(),
        eventTime: getCurrentDate().toISOString(),
        domain: `${settings.webDomain}/mine-tilbud`,
        campaign: '',
      };
      return askSalesSupport({
        version: 1,
        inputs: [{ name: 'request_json_', value: JSON.stringify(event) }],
      });
    },
  });
}
