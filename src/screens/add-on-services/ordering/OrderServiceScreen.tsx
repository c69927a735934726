import { order, useGetAllProducts, useGetMobileSubscription, useGetUserIds } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useTitle } from '@/framework/navigation/useTitle';
import { usePayInPaymentApp } from '@/screens/payments/model/usePayInPaymentApp';
import { useChange } from '@/screens/shared/changing/useChange';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';
import { makeEmployerNote } from '@/screens/shared/ordering/makeOrderRows';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { joinReads, refetchOnce } from '@/screens/shared/reading/queryState';
import { invalidatedByAddOnChange } from '@/screens/subscriptions/model/invalidatedByAddOnChange';
import { findAddOn } from '../model/findAddOn';
import { markCancelledOptimistically } from '../model/markCancelledOptimistically';
import { markOrderedOptimistically } from '../model/markOrderedOptimistically';
import { useFollowOrder } from '../model/useFollowOrder';
import { describeServiceOrder, type ServiceOrder } from './describeServiceOrder';
import { makeServiceOrderContent } from './makeServiceOrderContent';

const toText = (price?: { value: number }) => price && String(price.value);

/** The summary of an add-on with its price, and the button that orders or pays it. */
export function OrderServiceScreen({ params, navigation }: ScreenProps<'OrderServiceScreen'>) {
  const { msisdn, productId } = params;
  const endUserId = getPrefixForMsisdn(msisdn);
  const subscription = useGetMobileSubscription(endUserId);
  const users = useGetUserIds(endUserId);
  const products = useGetAllProducts(endUserId);
  const read = joinReads([products, subscription], (answer, mobileSubscription) => ({
    wanted: describeServiceOrder(answer, params, mobileSubscription),
    owned: findAddOn(answer, params)?.owned,
  }));
  const wanted = read.data?.wanted;
  // It may take the service some minutes to list what this order replaces.
  useFollowOrder(wanted?.isRemovalUnready === true, () => refetchOnce(products));
  const prices = checkAmounts(products);
  const productName = params.productName ?? wanted?.product.productName;

  const { isBusy, run } = useChange(`services of ${msisdn}`, invalidatedByAddOnChange);
  const { isBusy: isPaying, pay } = usePayInPaymentApp({
    kind: wanted?.payment === 'monthly' ? 'agreement' : 'add-on',
    msisdn,
    productId,
    productName,
    amount: wanted?.price ?? 0,
    isCorporate: wanted?.isCorporate === true,
  });
  const acceptance = useTerms(wanted && [wanted.product.prices, wanted.removed, wanted.terms]);

  useTitle(wanted?.family.name ?? productName);

  const placeOrder = ({ removed, prices }: ServiceOrder) =>
    run({
      send: () =>
        order({
          msisdn,
          type: 'CHANGE_ADDON_PRODUCTS',
          productsToAdd: [{ productId }],
          productsToRemove: removed.map(({ inventoryProductId }) => ({ inventoryProductId })),
        }),
      followUp: (queryClient) => {
        markOrderedOptimistically(queryClient, msisdn, productId, { owned: read.data?.owned });
        for (const { inventoryProductId } of removed)
          markCancelledOptimistically(queryClient, msisdn, inventoryProductId);
      },
      describeSuccess: () => ({
        description: getString('generic_order_success'),
        orderAnalytics: {
          order_category: 'mobile_addon',
          order_type: 'new',
          new_product_name: productName,
          order_id: String(productId),
          monthly_price: toText(prices.monthlyEffectivePrice),
          one_time_price: toText(prices.oneTimeEffectivePrice),
        },
      }),
    });

  const isSending = isBusy || isPaying;
  // After a page reload, only the details screen can show the state of an order that was sent before.
  const isOrdered = !!read.data?.owned && !wanted && !isSending;
  useMoveOn(isOrdered, () => navigation.replace('ServiceDetailScreen', { msisdn, productId, productName }));
  return (
    <Screen
      layout="default"
      refreshHandlers={[read.refetch, users.refetch]}
      content={makeScreenContent(
        wanted
          ? [
              ...makeServiceOrderContent(wanted, {
                msisdn,
                users: users.data,
                areUsersLoading: users.isPending,
              }),
              { key: 'price_problem', data: [prices.problem] },
            ]
          : [{ data: makeMissingContent([products, subscription], { isBusy: isSending || isOrdered }) }],
      )}
      listFooter={
        wanted &&
        makeOrderFooter({
          terms: wanted.terms,
          ...acceptance,
          note: wanted.isEmployerCharged ? makeEmployerNote() : undefined,
          isPaidInPaymentApp: wanted.payment !== 'subscription',
          label: getString('generic_confirm_purchase'),
          isBusy: isSending || wanted.isRemovalUnready,
          isDisabled: !prices.areCurrent,
          onConfirm: () => (wanted.payment === 'subscription' ? placeOrder(wanted) : pay()),
        })
      }
    />
  );
}
