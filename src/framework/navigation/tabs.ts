import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { BadgeContent, TabBadge } from './tabBadges';
import type { RouteName, TabName } from './types';

export interface Tab {
  name: TabName;
  /** The screen at the bottom of the tab's stack. */
  firstRoute: RouteName;
  title: TextKey;
  icon: UIIconName;
  badge?: (badges: BadgeContent) => TabBadge;
  /** What a screen reader says of the tab. */
  label: (place: { part: number; whole: number }, badges: BadgeContent) => string;
}

const shopLabel = ({ content }: TabBadge): string => {
  if (!content) return '';
  return content > 1
    ? getString('tab_shop_cart_label_plural__format', { value: content })
    : getString('tab_shop_cart_label');
};

/** In the order of the tab bar. */
export const tabs: readonly Tab[] = [
  {
    name: 'MainStack',
    firstRoute: 'PersonalOverview',
    title: 'tab_personal',
    icon: 'HomeIcon',
    // The text lacks the tab's visible name, which users of voice control say.
    label: (place) =>
      `${getString('tab_personal')}. ${getString('tab_personal_accessibility_label__format', place)}`,
  },
  {
    name: 'SecurityStack',
    firstRoute: 'SecurityScreen',
    title: 'tab_security',
    icon: 'SecurityIcon',
    badge: ({ securityTabBadge }) => securityTabBadge,
    label: (place, { hasUnreadBreaches }) =>
      `${getString('tab_security_accessibility_label__format', place)} ${
        hasUnreadBreaches ? getString('tab_security_breaches_accessibility_label') : ''
      }`,
  },
  {
    name: 'InvoiceStack',
    firstRoute: 'InvoiceOverviewScreen',
    title: 'tab_invoices',
    icon: 'InvoiceIcon',
    badge: ({ invoiceTabBadge }) => invoiceTabBadge,
    label: (place, { invoiceTabBadge }) =>
      `${getString('tab_invoices_accessibility_label__format', place)} ${
        invoiceTabBadge.overdueCount ? getString('tab_invoices:accessibility_overdue') : ''
      }`,
  },
  {
    name: 'ShopStack',
    firstRoute: 'Shop',
    title: 'tab_shop',
    icon: 'CartIcon',
    badge: ({ shopTabBadge }) => shopTabBadge,
    // Begins with what shows: "2 Shop".
    label: (place, { shopTabBadge }) =>
      [
        shopTabBadge.content,
        getString('tab_shop_accessibility_label__format', place),
        shopLabel(shopTabBadge),
      ]
        .filter(Boolean)
        .join(' '),
  },
];
