import { useGetAssets } from '@/api-client';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { useIsVpnInstalled } from '@/core/locator/useIsVpnInstalled';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import type { SayNone } from '@/core/texts/noneTexts';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeLoadingProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { secondsNow } from '@/platform/clock';
import { makeShortcutList } from '@/screens/shared/cards/makeShortcutList';
import {
  makeEmptyPageCard,
  makeMissingContent,
  makeRefreshErrorCard,
} from '@/screens/shared/reading/makeMissingContent';
import { useKeepFresh } from '@/screens/shared/reading/useKeepFresh';
import { getPublicName, isNuvelPackage } from '../model/products/nuvelProducts';
import { makeNoAlertsCard } from '../model/status/makeNoAlertsCard';
import { useActionDelegateSecurity } from '../useActionDelegateSecurity';
import { makePackageAlerts } from './makePackageAlerts';
import { useMakeNuvelChildProductsContent } from './useMakeNuvelChildProductsContent';
import { useNuvelPackage } from './useNuvelPackage';
import { useVpnConnectedNotice } from './useVpnConnectedNotice';

/** The customer's security package: what needs their attention, and how each part of it stands. */
export function SecuritySubscriptionOverviewScreen({
  navigation,
}: ScreenProps<'SecuritySubscriptionOverviewScreen'>) {
  const actions = useActionDelegateSecurity(navigation);
  const openLink = useLinkOpener();
  const nuvelPackage = useNuvelPackage();
  const { subscriptions, nuvel, children, monitoring, consent, creditAlerts } = nuvelPackage;
  const emails = useGetAssets({ query: { enabled: !!children.lukamo, staleTime: 0 } });
  useKeepFresh(() => children.lukamo && emails.refetch());
  const { cards: productCards } = useMakeNuvelChildProductsContent(nuvelPackage, actions, {
    hidesStatusBesideSwitch: true,
  });
  const isVpnInstalled = useIsVpnInstalled(useVpnService());
  const vpnNotice = useVpnConnectedNotice();
  const [recentOrders, setRecentOrders] = usePreference('recentlyOrderedInventoryIds');

  const name = nuvel?.subscriptionProduct.publicName;
  useTitle(name);

  const refresh = () => Promise.all([nuvelPackage.refetch(), children.lukamo && emails.refetch()]);
  const answers = [
    subscriptions,
    children.lukamo && monitoring,
    children.lukamo && emails,
    children.dossmar && consent,
    creditAlerts,
  ].filter((answer) => !!answer);

  const makeAlerts = (): OptionalItem[] => {
    const id = nuvel?.productOfferId;
    const cards = id
      ? makePackageAlerts({
          ...vpnNotice,
          packageOfferId: id,
          children,
          isNew: (recentOrders[id]?.expiryTime ?? 0) > secondsNow(),
          monitoring: monitoring.data,
          emails: emails.data,
          consent: consent.data,
          credit: creditAlerts?.data,
          isVpnInstalled,
          actions,
          onWelcomed: () =>
            setRecentOrders((orders) => ({ ...orders, [id]: { expiryTime: 0, orderStatus: 'SUCCESS' } })),
        })
      : [];
    if (cards.length) return [...cards, makeRefreshErrorCard(answers, { isGoodNews: true })];
    return makeMissingContent(answers, {
      isGoodNews: true,
      loading: [makeLoadingProductIconCard('loading_alerts')],
      none: nuvel ? makeNoAlertsCard : makeNoPackageCard,
    });
  };

  /** The package is either not delivered yet or was never ordered. */
  const makeNoPackageCard = (say: SayNone) => {
    const ordered = subscriptions.data?.find(({ productOfferId }) => isNuvelPackage(productOfferId));
    return ordered
      ? makeFeedbackCard(
          getString('generic_order_progress'),
          getString('order_success__format', { name: getPublicName(ordered) }),
          'info',
        )
      : makeEmptyPageCard(say);
  };

  const shortcuts = [
    ...(nuvel
      ? [
          {
            title: getString('generic_read_more_about_name', { name: getPublicName(nuvel) }),
            external: true,
            onPress: () => openLink(remoteText('URLReadMoreAboutNUVEL')),
          },
        ]
      : []),
    ...(subscriptions.data ?? []).flatMap(({ subscriptionId, ...subscription }) =>
      subscriptionId
        ? {
            title: getString('nuvel_cancel_shortcut__format', { name: getPublicName(subscription) }),
            onPress: () => navigation.navigate('CancelSecuritySubscriptionScreen', { subscriptionId }),
          }
        : [],
    ),
  ];

  return (
    <Screen
      layout="default"
      refreshHandlers={[refresh]}
      content={makeScreenContent([
        {
          title: getString('nuvel_overview_notifications_section_title'),
          key: 'notifications_section',
          isLoading: false,
          data: [
            makeText(
              'notifications_section_description',
              getString('nuvel_overview_notifications_section_body'),
            ),
            ...makeAlerts(),
          ],
        },
        { title: getString('generic_status'), key: 'products_section', data: productCards },
        {
          title: getString('lukamo_shortcut_title'),
          key: 'shortcuts',
          data: [shortcuts.length > 0 && makeShortcutList(shortcuts)],
        },
      ])}
    />
  );
}
