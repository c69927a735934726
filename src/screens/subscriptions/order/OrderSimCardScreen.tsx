import {
  useGetAllProducts,
  useGetLoggedInCustomer,
  useGetMobileSubscription,
  useGetUserIds,
} from '@/api-client';
import { formatDisplayFullAddress } from '@/core/format/names';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { useGetSimReplacementPrice } from '../replace/useGetSimReplacementPrice';
import { describeSimOrder, makeSimOrder } from './describeSimOrder';
import { makeSimOrderContent } from './makeSimOrderContent';
import { useValidatedOrder } from './useValidatedOrder';

export function OrderSimCardScreen({ params }: Pick<ScreenProps<'OrderSimCardScreen'>, 'params'>) {
  const { msisdn, productId, newSimSupport, newSimType } = params;
  const endUserId = getPrefixForMsisdn(msisdn);
  const products = useGetAllProducts(endUserId);
  const subscription = useGetMobileSubscription(endUserId);
  const users = useGetUserIds(endUserId);
  const customer = useGetLoggedInCustomer();
  // The subscription tells who pays, so the price is unknown without it.
  const order = subscription.data && describeSimOrder(products.data, productId, subscription.data);
  const fee = useGetSimReplacementPrice({ msisdn, newSimSupport, arePricesHidden: order?.arePricesHidden });
  const { isBusy, run } = useChange(`extra SIM cards of ${msisdn}`, invalidatedBySubscriptionChange);

  // Undefined while the reads are under way.
  const [problem] = order ? [] : makeMissingContent([products, subscription], { loading: [] });
  const acceptance = useTerms(order && !fee.isLoading ? [order, fee.price] : undefined);
  const prices = checkAmounts(products);
  const isDisabled = !order || !prices.areCurrent || !fee.isSettled;

  const placeOrder = useValidatedOrder(() => {
    // Prices and terms may have changed during the login.
    if (!isDisabled && (order.terms === undefined || acceptance.areTermsAccepted)) confirm();
  });
  const confirm = () =>
    run({
      send: () => placeOrder(makeSimOrder(params)),
      describeSuccess: () => ({
        description: getString('generic_order_success'),
        orderAnalytics: {
          order_category: 'mobile_sim',
          order_type: 'new',
          order_id: String(productId),
          new_product_name: newSimType,
        },
      }),
    });

  return (
    <Screen
      layout="default"
      refreshHandlers={[users.refetch, subscription.refetch, products.refetch, fee.refetch, customer.refetch]}
      content={makeSimOrderContent({
        msisdn,
        newSimSupport,
        user: users.data,
        isUserLoading: users.isPending,
        order,
        feeRow: fee.makeSimReplPriceBlock(),
        address:
          subscription.data?.userIsUser && customer.data ? getDeliveryAddress(customer.data) : undefined,
        problem,
        priceProblem: order && (prices.problem ?? fee.problem),
      })}
      listFooter={
        problem
          ? undefined
          : makeOrderFooter({
              terms: order?.terms,
              ...acceptance,
              isBusy: isBusy || !order,
              isDisabled,
              onConfirm: confirm,
            })
      }
    />
  );
}

const getDeliveryAddress = (customer: Parameters<typeof formatDisplayFullAddress>[0]) =>
  formatDisplayFullAddress(customer, 'POSTAL') || formatDisplayFullAddress(customer);
