import { order, useGetAllProducts } from '@/api-client';
import type { MobileProduct } from '@/api-client/services/mobile-product/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeGroup, makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { useChange } from '@/screens/shared/changing/useChange';
import { useCloseBelow } from '@/screens/shared/changing/useCloseBelow';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { invalidatedByAddOnChange } from '@/screens/subscriptions/model/invalidatedByAddOnChange';
import { findAddOn, findCancellable } from '../model/findAddOn';
import { markCancelledOptimistically } from '../model/markCancelledOptimistically';
import { findShownPrice, getFormattedServicePrice } from '../model/servicePrices';

function getPriceText({ prices, businessPricesAreHidden = true }: MobileProduct): string | undefined {
  const price = findShownPrice(prices);
  return price && getFormattedServicePrice({ price, businessPricesAreHidden });
}

/** Asks for confirmation before an add-on is cancelled. */
export function CancelServiceScreen({ params }: Pick<ScreenProps<'CancelServiceScreen'>, 'params'>) {
  const { msisdn, productId, inventoryId } = params;
  const products = useGetAllProducts(getPrefixForMsisdn(msisdn));
  const { isBusy, run } = useChange(`services of ${msisdn}`, invalidatedByAddOnChange);
  const closeDetails = useCloseBelow('ServiceDetailScreen');
  const { owned } = (products.data && findAddOn(products.data, params)) ?? {};
  const inventoryProductId = owned && findCancellable(owned, inventoryId)?.inventoryProductId;

  const productName = params.productName ?? owned?.productName;
  useTitle(productName);

  const cancel = () => {
    if (!inventoryProductId) return;
    run({
      send: () =>
        order({
          msisdn,
          type: 'CHANGE_ADDON_PRODUCTS',
          productsToRemove: [{ inventoryProductId: Number(inventoryProductId) }],
        }),
      followUp: (queryClient) => {
        markCancelledOptimistically(queryClient, msisdn, inventoryProductId);
        closeDetails();
      },
      describeSuccess: () => ({
        description: getString('generic_order_success'),
        orderAnalytics: {
          order_category: 'mobile_addon',
          order_type: 'cancel',
          previous_product_name: productName,
          order_id: String(productId),
        },
      }),
    });
  };

  const button: ContentItem = isBusy
    ? makeSpinner('loading')
    : {
        type: 'canvasButtonFixed',
        key: 'accept_button',
        props: {
          type: 'primary',
          label: getString('services_cancel_service'),
          disabled: !inventoryProductId,
          onPress: cancel,
        },
      };
  return (
    <Screen
      layout="default"
      refreshHandlers={[products.refetch]}
      content={makeScreenContent([
        owned
          ? {
              title: getString('services_confirmation_screen_removed_products_title'),
              data: [
                makeProductIconCard(owned.productName, {
                  key: String(productId),
                  productIcon: 'FallbackVeltrumSpecificIcon',
                  tagline: getPriceText(owned),
                }),
              ],
            }
          : { data: makeMissingContent(products, { isBusy }) },
      ])}
      stickyFooter={makeGroup('cancel_service_confirm', [button])}
    />
  );
}
