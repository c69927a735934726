import { useStoredNotifications } from '@/access/push/useStoredNotifications';
import { useGetSubscribedSubscriptions, useStatus } from '@/api-client';
import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useIsVpnInstalled } from '@/core/locator/useIsVpnInstalled';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { useTimeBased } from '@/core/useTimeBased';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { BadgeContent } from '@/framework/navigation/tabBadges';
import { getInvoicesOverdue } from '@/screens/invoices/model/dueCounts';
import { useUnpaidTransactions } from '@/screens/invoices/model/useUnpaidTransactions';
import {
  getOrderedNuvelProduct,
  validNuvelChildProduct,
} from '@/screens/security/model/products/nuvelProducts';
import { useHasNuvelOrRadirOduz } from '@/screens/security/model/products/useHasNuvelOrRadirOduz';
import { useShoppingCartItemCount } from '@/screens/shop/model/useShoppingCartState';

/** What the tabs tell of their screens. Data that is missing gives no badge. */
export function useBadgeContent(): BadgeContent {
  const { colors } = useKvadra().theme;
  const cartCount = useShoppingCartItemCount();
  const overdueCount = useOverdueCount();
  const hasUnreadBreaches = useHasUnreadBreaches();
  const hasVpnNews = useHasVpnNews();
  const [, unreadMessageCount] = useStoredNotifications();
  const usual = colors['bg-interactive-primary'];
  const urgent = colors['bg-interactive-primary_critical'];
  return {
    shopTabBadge: { content: cartCount || undefined, backgroundColor: usual },
    securityTabBadge: {
      content: hasUnreadBreaches || hasVpnNews ? '' : undefined,
      backgroundColor: hasUnreadBreaches ? urgent : usual,
    },
    invoiceTabBadge: { content: overdueCount ? '' : undefined, overdueCount, backgroundColor: urgent },
    hasUnreadBreaches,
    unreadMessageCount,
  };
}

function useOverdueCount(): number {
  const hasInvoiceTab = useFeature('featureFlagMoveInvoicesToBottomTab');
  const { data } = useUnpaidTransactions(!hasInvoiceTab);
  return useTimeBased(() => getInvoicesOverdue(data));
}

const hasLeakMonitoring = (products: SecuritySubscription[]) =>
  !!validNuvelChildProduct(getOrderedNuvelProduct(products)?.subscribedOffers, 'LUKAMO');

function useHasUnreadBreaches(): boolean {
  const { data: isMonitored = false } = useGetSubscribedSubscriptions({
    query: { select: hasLeakMonitoring },
  });
  const { data: status } = useStatus({ query: { enabled: isMonitored } });
  return isMonitored && !!status?.hasUnreadBreaches;
}

/** A dot for those who have the VPN on this phone, until they have seen what is new about it. */
function useHasVpnNews(): boolean {
  const [isDismissed] = usePreference('dismissedNewNuvelVpnFeature');
  const { hasConsumerNuvel, hasRadirOduz } = useHasNuvelOrRadirOduz(undefined, remoteNumber('vpnProductId'));
  const isInstalled = useIsVpnInstalled(useVpnService());
  return (hasConsumerNuvel || hasRadirOduz) && !isDismissed && isInstalled;
}
