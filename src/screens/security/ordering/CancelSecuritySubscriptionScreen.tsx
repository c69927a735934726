import { deleteConsumerProduct, useGetSubscribedSubscriptions } from '@/api-client';
import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { isSameId } from '@/core/isSameId';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { makeButton, makeCard, makeGroup, makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { useCloseBelow } from '@/screens/shared/changing/useCloseBelow';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { getMonthlyPriceForProduct } from '../model/products/getMonthlyPriceForProduct';
import { getTextForNuvelProduct } from '../model/products/getTextForNuvelProduct';
import { getNuvelProductIconById, getPublicName, isNuvelPackage } from '../model/products/nuvelProducts';
import { useHasNuvelOrRadirOduz } from '../model/products/useHasNuvelOrRadirOduz';
import { leaveOutCancelled } from './updateSecurityProductsOptimistically';
import { useChangeVpnProduct } from './useChangeVpnProduct';

function makeSubscriptionSections(subscription: SecuritySubscription): ScreenSection[] {
  const name = getPublicName(subscription);
  const texts = getTextForNuvelProduct(subscription);
  const price = getMonthlyPriceForProduct({ listPrices: subscription.subscriptionProduct.prices });
  return [
    {
      data: [
        makeCard('product_card', [
          {
            type: 'productIcon',
            key: 'product',
            props: {
              productIcon: getNuvelProductIconById(subscription.productOfferId),
              title: name,
              tagline: texts.promoDescription ?? getString('nuvel_pluss_info_section_title'),
              isInteractive: false,
            },
          },
          price !== undefined && {
            type: 'details',
            key: 'price',
            props: { details: pricePerMonth(price), alignment: 'productIcon' },
          },
        ]),
      ],
    },
    {
      title: getString('nuvel_cancel_section_title__format', { name }),
      key: 'advantages_section',
      data: texts.list.map((service) => ({
        type: 'listDescriptionInfoDetailsRight',
        key: service.description,
        props: { ...service, details: '', icon: 'BulletIcon' },
      })),
    },
  ];
}

/**
 * Stops using the VPN of a cancelled package at once, unless the customer has another package or has ordered one to
 * replace it.
 */
function useForgetPackage() {
  const preferences = usePreferencesService();
  const [, setRecentOrders] = usePreference('recentlyOrderedInventoryIds');
  const { hasRadirOduz } = useHasNuvelOrRadirOduz('radirOduz');
  const changeVpnProduct = useChangeVpnProduct();
  return async (cancelled: SecuritySubscription, held: SecuritySubscription[] = []) => {
    setRecentOrders(({ [cancelled.productOfferId]: _, ...others }) => others);
    if (held.some((other) => other !== cancelled && isNuvelPackage(other.productOfferId))) return;
    const next = hasRadirOduz ? 'radirOduz' : undefined;
    if (preferences.get('nuvelWiFi') !== next) await changeVpnProduct(next);
  };
}

/** What the customer loses with a security subscription, and its cancellation. */
export function CancelSecuritySubscriptionScreen({
  params: { subscriptionId },
  navigation,
}: ScreenProps<'CancelSecuritySubscriptionScreen'>) {
  const subscriptions = useGetSubscribedSubscriptions();
  const found = subscriptions.data?.find((candidate) => isSameId(candidate.subscriptionId, subscriptionId));
  const forgetPackage = useForgetPackage();
  const closePackage = useCloseBelow('SecuritySubscriptionOverviewScreen');
  const { isBusy, run } = useChange('security products', ['security-subscriptions', 'agreements']);

  const cancel = (subscription: SecuritySubscription) => {
    const { productOfferId, subscriptionProduct } = subscription;
    const name = getPublicName(subscription);
    run({
      send: () => deleteConsumerProduct(subscriptionId, { isValidation: false }),
      followUp: async (queryClient) => {
        leaveOutCancelled(queryClient, subscription);
        if (!isNuvelPackage(productOfferId)) return;
        closePackage();
        await forgetPackage(subscription, subscriptions.data);
      },
      describeSuccess: () => ({
        title: getString('nuvel_cancel_success_title__format', { name }),
        description: getString('nuvel_cancel_success_description__format', { name }),
        primaryButtonLabel: getString('generic_close'),
        orderAnalytics: {
          order_category: 'agreement',
          order_type: 'cancel',
          order_id: String(productOfferId),
          previous_product_name: subscriptionProduct.publicName,
        },
      }),
    });
  };

  const makeSections = (): ScreenSection[] => {
    if (found) return makeSubscriptionSections(found);
    return [{ data: makeMissingContent(subscriptions, { isBusy }) }];
  };
  const makeFooter = (subscription: SecuritySubscription): ContentItem => {
    const name = getPublicName(subscription);
    return makeGroup(
      'cancel_footer',
      isBusy
        ? [makeSpinner('cancelling')]
        : [
            makeButton('cancel', {
              label: getString('nuvel_cancel_shortcut__format', { name }),
              onPress: () => cancel(subscription),
            }),
            makeButton('keep', {
              type: 'tertiary',
              label: getString('generic_keep_agreement', { agreementName: name }),
              onPress: () => {
                if (navigation.canGoBack()) navigation.goBack();
              },
            }),
          ],
    );
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent(makeSections())}
      stickyFooter={found && makeFooter(found)}
    />
  );
}
