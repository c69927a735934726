import { useHasNotificationPermission } from '@/access/push/notificationPermission';
import {
  useGetAgreements,
  useGetAssets,
  useGetFacadeBundles,
  useGetHandsets,
  useGetLookupStatus,
  useGetMobileSubscriptions,
  useGetSubscribedSubscriptions,
  useGetUserInfo,
} from '@/api-client';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { VpnState } from '@/core/locator/VpnService';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteList, remoteText } from '@/core/remote-config/remoteConfig';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { useIsDarkMode } from '@/design-system/theme/useIsDarkMode';
import { hasLyndaroSubscription } from '@/screens/front-page/model/hasLyndaroSubscription';
import { readBundles } from '@/screens/front-page/model/readBundles';
import { useGetFixedSubscriptionsV2WithFix } from '@/screens/internet-and-tv/model/useGetFixedSubscriptionsV2WithFix';
import { useGetUniqueDQJSubs } from '@/screens/internet-and-tv/model/useGetUniqueDQJSubs';
import { useHasGlenvo } from '@/screens/security/model/products/glenvo';
import {
  getOrderedNuvelProduct,
  validNuvelChildProduct,
} from '@/screens/security/model/products/nuvelProducts';
import { useCustomerPreferredPrimarySubscriptions } from '@/screens/subscriptions/model/useCustomerPreferredPrimarySubscriptions';
import type { SubscriptionAnalyticsInfo } from './makeUserProperties';

function useHasLyndaro() {
  const { data, error, isPending } = useGetFacadeBundles({ query: { queryFn: readBundles } });
  return { hasLyndaro: hasLyndaroSubscription({ bundles: data?.subscribedBundles, error }), isPending };
}

function useHasRadirOduz() {
  const { data, isPending } = useGetMobileSubscriptions();
  const ids = [...remoteList('RadirOduzProductIds'), remoteText('RadirOduzBasisProductId')];
  const products = (data ?? []).flatMap(({ childProducts = [] }) => childProducts);
  return { hasRadirOduz: products.some(({ productId }) => productId && ids.includes(productId)), isPending };
}

/** Undefined until every read has ended. What couldn't be read counts as missing. */
export function useSubscriptionAnalyticsInfo(): SubscriptionAnalyticsInfo | undefined {
  const [correlationId] = usePreference('analyticsCorrelationId');
  const vpnState = useObservable(useVpnService().state$);
  const hasNotifications = useHasNotificationPermission();
  const isDark = useIsDarkMode();
  const mobile = useGetMobileSubscriptions();
  const fixed = useGetFixedSubscriptionsV2WithFix();
  const { primarySubscription, primaryAddress } = useCustomerPreferredPrimarySubscriptions();
  const handsets = useGetHandsets();
  const agreements = useGetAgreements();
  const security = useGetSubscribedSubscriptions();
  const contacts = useGetLookupStatus();
  const storage = useGetUserInfo();
  const lyndaro = useHasLyndaro();
  const radirOduz = useHasRadirOduz();
  const glenvo = useHasGlenvo();
  const uniqueInternet = useGetUniqueDQJSubs();
  const hasMonitoring = !!validNuvelChildProduct(
    getOrderedNuvelProduct(security.data)?.subscribedOffers,
    'LUKAMO',
  );
  const assets = useGetAssets({ query: { enabled: hasMonitoring } });

  const reads = [
    mobile,
    fixed,
    handsets,
    agreements,
    security,
    contacts,
    storage,
    lyndaro,
    radirOduz,
    glenvo,
  ];
  const isWaiting =
    reads.some(({ isPending }) => isPending) ||
    uniqueInternet.isLoading ||
    (hasMonitoring && assets.isPending);
  if (isWaiting) return undefined;
  return {
    correlationId,
    mobile: mobile.data ?? [],
    fixed: fixed.data?.subscriptions ?? [],
    primaryMobile: primarySubscription.value,
    primaryFixed: primaryAddress.value,
    handsets: handsets.data ?? [],
    agreements: agreements.data,
    securityProducts: security.data ?? [],
    monitoredEmails: assets.data?.filter(({ type }) => type === 'Email').length ?? 0,
    isVpnConnected: vpnState === VpnState.CONNECTED,
    isEnglish: getTextLanguageForAPI() === 'EN',
    isDark,
    has: {
      kaltor: !!contacts.data?.hasAccount,
      ysmer: !!storage.data?.userHasUnlimitedQuota || (storage.data?.quotaGb ?? 0) > 0,
      notifications_on: !!hasNotifications,
      lyndaro: lyndaro.hasLyndaro,
      uniqueBroadband: uniqueInternet.data.some(
        ({ subscriptionIdentifier }) => subscriptionIdentifier.type === 'BROADBAND',
      ),
      glenvo: glenvo.hasGlenvo,
      radiroduz: radirOduz.hasRadirOduz,
    },
  };
}
