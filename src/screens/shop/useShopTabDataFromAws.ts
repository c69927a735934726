import { millisecondsInSecond } from 'date-fns/constants';
import { useState } from 'react';
import { useGetMobileSubscriptions, useGetSubscribedSubscriptions } from '@/api-client';
import { dropNull } from '@/api-client/request/dropNull';
import { useRead } from '@/api-client/scheme/useRead';
import { AppPackageManifest } from '@/core/appPackage';
import { captureException } from '@/core/captureException';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import type { ScreenSection } from '@/framework/content/types';
import { encodeQuery } from '@/framework/navigation/urls';
import { fetchInTime } from '@/platform/fetchInTime';
import { getOrderedNuvelProduct } from '@/screens/security/model/products/nuvelProducts';
import { isAwaited } from '@/screens/shared/reading/queryState';

interface Hero {
  type: 'HERO';
  image?: string;
  link?: string;
}
export type ShopElement = Hero | (ScreenSection & { link?: string }) | null;

const [designSystemVersion] = Object.values(AppPackageManifest.dependencies).map((version) =>
  version.replace(/^[\^~]/, ''),
);

/** Overrides from the developer menu, such as another kind of customer or another date. */
function useOverrides(): Record<string, string> {
  const [isDeveloper] = usePreference('_devMode');
  const [isDebugging] = usePreference('_devShopDebugMode');
  const [client] = usePreference('_devShopClient');
  const [subType] = usePreference('_devShopSubType');
  const [date] = usePreference('_devShopDate');
  if (!isDeveloper || !isDebugging) return {};
  return {
    ...(client && { client }),
    ...(subType && { subType }),
    ...(date && { date: date.toISOString() }),
  };
}

/** Each of the query's four attempts ends after this time, so that the customer gets an error and can try again. */
const timeout = 15 * millisecondsInSecond;

async function readContent(response: Response): Promise<ShopElement[]> {
  if (!response.ok) throw new Error(`The shop answers ${response.status}`);
  const content: unknown = dropNull((await response.json()) ?? []);
  if (!Array.isArray(content)) {
    const error = new Error('The shop answers with something else than a list');
    captureException(error);
    throw error;
  }
  return content;
}

/** The shop's sections as the operator arranges them for this kind of customer. Fetched without an access token. */
export function useShopTabDataFromAws() {
  const [endpoint] = useState(() => remoteText('ShopTabEndpoint'));
  const subscriptions = useGetMobileSubscriptions();
  const securityProducts = useGetSubscribedSubscriptions();
  const isCorporate = subscriptions.data?.some((subscription) => subscription.isCorporate);
  const query = encodeQuery({
    client: 'android',
    subType: isCorporate ? 'bedrift' : 'consumer',
    date: '',
    textLanguage: getTextLanguageForAPI(),
    hasNuvel: getOrderedNuvelProduct(securityProducts.data) ? 'yes' : 'no',
    supportedColors: 'noColors',
    designSystemVersion: designSystemVersion ?? '',
    ...useOverrides(),
  });
  return useRead({
    queryKey: ['shop-data-aws-new', query],
    queryFn: () => fetchInTime(endpoint + query, timeout, readContent),
    enabled: !isAwaited(subscriptions) && !isAwaited(securityProducts),
  });
}
