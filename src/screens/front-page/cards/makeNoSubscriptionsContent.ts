import { type RemoteKey, remoteText } from '@/core/remote-config/remoteConfig';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { SubscriptionCarouselItem } from '../types';

const pages: { key: string; label: TextKey; icon: UIIconName; address: RemoteKey }[] = [
  {
    key: 'internet',
    label: 'PersonalOverviewScreen:internet_quick_action',
    icon: 'RouterIcon',
    address: 'URLInternet',
  },
  { key: 'tv', label: 'PersonalOverviewScreen:TV_quick_action', icon: 'TvIcon', address: 'URLTV' },
  {
    key: 'business',
    label: 'PersonalOverviewScreen:Business_quick_action',
    icon: 'BusinessIcon',
    address: 'URLBedrift',
  },
];

/** The "explore plans" card of a customer with nothing to show. */
export const makeNoSubscriptionsContent = (
  onPressMobile: () => void,
  openLink: (address: string) => void,
  overline: string,
): SubscriptionCarouselItem => ({
  key: 'no_subs_slot',
  displayItem: {
    overline,
    displayText: getString('PersonalOverviewScreen:no_subs_display_text'),
    details: getString('PersonalOverviewScreen:no_subs_underline'),
    icon: 'CartIcon',
  },
  quickActions: [
    {
      key: 'buy_subscription',
      label: getString('PersonalOverviewScreen:mobile_quick_action'),
      icon: 'PhoneMobileIcon',
      onPress: () => onPressMobile(),
    },
    ...pages.map(({ key, label, icon, address }) => {
      const link = remoteText(address);
      return { key, label: getString(label), icon, onPress: () => openLink(link) };
    }),
  ],
});
