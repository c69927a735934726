import { secondsInDay } from 'date-fns/constants';
import { useEffect, useEffectEvent } from 'react';
import { useAgreementPurchaseTracking } from '@/access/analytics/events';
import { postConsumerProduct, postForProductId } from '@/api-client';
import { useRead } from '@/api-client/scheme/useRead';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { secondsNow } from '@/platform/clock';
import { useChange } from '@/screens/shared/changing/useChange';
import { useCloseBelow } from '@/screens/shared/changing/useCloseBelow';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { validationOptions } from '@/screens/shared/ordering/validationOptions';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { isNuvelPackage } from '../model/products/nuvelProducts';
import {
  findOrderedProduct,
  makeSecurityOrderContent,
  type OrderedProduct,
} from './makeSecurityOrderContent';
import { listOrdered } from './updateSecurityProductsOptimistically';
import { useChangeVpnProduct } from './useChangeVpnProduct';
import { useGetTargetProductFromOffers } from './useGetTargetProductFromOffers';

/** Asks what an order would do, or places it: both are the same request. */
function sendOrder(
  { productOfferId, subscriptionId }: ScreenProps<'OrderSecuritySubscriptionScreen'>['params'],
  { isValidation }: { isValidation: boolean },
) {
  const order = {
    isValidation,
    productOrders: [{ actionType: 'NEW' as const, parameters: [] as [], productOfferId }],
  };
  return subscriptionId
    ? postForProductId(subscriptionId, { ...order, customerConsents: [] })
    : postConsumerProduct(order);
}

/** Remembers an ordered package until it is delivered, and selects its VPN on this phone. */
function useFollowPackageOrder() {
  const preferences = usePreferencesService();
  const [, setRecentOrders] = usePreference('recentlyOrderedInventoryIds');
  const changeVpnProduct = useChangeVpnProduct();
  const trackPurchase = useAgreementPurchaseTracking();
  return async ({ line: { productOfferId, publicName }, price }: OrderedProduct) => {
    setRecentOrders((orders) => ({
      ...orders,
      [productOfferId]: { orderStatus: 'SUCCESS', expiryTime: secondsNow() + secondsInDay },
    }));
    if (preferences.get('nuvelWiFi') !== 'nuvel') await changeVpnProduct('nuvel');
    if (publicName && price)
      trackPurchase('', { productName: publicName, price, categories: ['SAFETY'], count: 1 });
  };
}

/** Shows what the order of a security product means, and places it. */
export function OrderSecuritySubscriptionScreen({
  params: { productOfferId, subscriptionId },
}: Pick<ScreenProps<'OrderSecuritySubscriptionScreen'>, 'params'>) {
  const { offers, targetProduct, error } = useGetTargetProductFromOffers(productOfferId, subscriptionId);
  const { isBusy, run } = useChange('security products', ['security-subscriptions', 'agreements']);
  const validation = useRead({
    queryKey: ['security-order', productOfferId, subscriptionId],
    queryFn: () => sendOrder({ productOfferId, subscriptionId }, { isValidation: true }),
    enabled: !offers.isPending,
    ...validationOptions,
  });
  // When the offers change, the order may cost or replace something else, so it is validated again. Not during the
  // order, which itself changes the offers.
  const validate = useEffectEvent(() => void validation.refetch());
  // As text, since the same dates are new objects in each answer.
  const offered = JSON.stringify(offers.data);
  useEffect(() => {
    if (offered && !isBusy) validate();
  }, [offered, isBusy]);
  const followPackageOrder = useFollowPackageOrder();
  // The page before this one would still offer what has just been bought.
  const closeOffer = useCloseBelow('OrderInfoSecuritySubscriptionScreen');

  // The offer tells how long its campaign lasts, and so from when the customer pays more.
  const ordered =
    validation.isSuccess && !offers.isPending && !error
      ? findOrderedProduct(validation.data, productOfferId, targetProduct)
      : undefined;
  const content =
    validation.data && ordered && makeSecurityOrderContent(validation.data, ordered, targetProduct);
  // Depends on what is shown, not on the answers: each may give another minute for the end of the same campaign.
  const acceptance = useTerms(content);
  const prices = checkAmounts(offers);
  const confirm = (product: OrderedProduct) => {
    const { line, price } = product;
    const isPackage = isNuvelPackage(productOfferId);
    const name = line.publicName ?? getString('nuvel_order_title');
    run({
      send: () => sendOrder({ productOfferId, subscriptionId }, { isValidation: false }),
      followUp: async (queryClient) => {
        closeOffer();
        if (isPackage) await followPackageOrder(product);
        // Only the validation is sure to tell what the order replaces.
        listOrdered(queryClient, { productOfferId, publicName: name }, validation.data ?? {});
      },
      describeSuccess: () => ({
        title: name,
        description: getString('order_success__format', { name }),
        nextScreen: isPackage ? 'SecuritySubscriptionOverviewScreen' : 'popToTop',
        replaceCurrentScreen: true,
        orderAnalytics: {
          order_category: 'agreement',
          order_type: 'new',
          new_product_name: line.publicName,
          order_id: line.productOfferId,
          monthly_price: String(isPackage ? price : 0),
        },
      }),
      describeFailure: () => ({ title: name }),
    });
  };

  // Both, since only the validation says why an offer is gone.
  const refetch = () => Promise.all([offers.refetch(), validation.refetch()]);
  const makeSections = (): ScreenSection[] => {
    if (content) return [...content, { key: 'price_problem', data: [prices.problem] }];
    if (validation.isFetching || offers.isPending || isBusy)
      return [{ data: makeLoadingSection('validation_section') }];
    return [{ data: [makeReadErrorCard(error ?? validation.error, refetch)] }];
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent(makeSections())}
      listFooter={makeOrderFooter({
        terms: getTerms({ id: productOfferId }),
        ...acceptance,
        label: getString('generic_confirm_purchase'),
        isBusy,
        isDisabled: !ordered || validation.isFetching || !prices.areCurrent,
        onConfirm: () => ordered && confirm(ordered),
      })}
    />
  );
}
