import {
  submitMyChangeOrder,
  useGetLoggedInCustomer,
  useGetMyAlternativeSubscriptionProducts,
  useGetMySubscriptionProduct,
} from '@/api-client';
import type {
  AlternativeProduct,
  FixedConsumerOrderResult,
} from '@/api-client/services/fixed-consumer/types';
import { getErrorDescription } from '@/core/errors';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { isSameId } from '@/core/isSameId';
import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeGroup } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { invalidatedByFixedChange } from '@/screens/internet-and-tv/model/invalidatedByFixedChange';
import { useChange } from '@/screens/shared/changing/useChange';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { describeCampaign } from '@/screens/shared/ordering/describeCampaign';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';
import { makePriceRow } from '@/screens/shared/ordering/makePriceRow';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData, refetchOnce } from '@/screens/shared/reading/queryState';
import { describePrice, makeSpeedChangeCard, makeTotalRow, makeUnknownPriceSection } from '../makeSpeedCards';
import { getMonthlyPrices, listProducts } from './alternativeProducts';

const findNewProduct = ({ priceChanges }: FixedConsumerOrderResult) =>
  priceChanges?.find(({ priceChangeItems }) =>
    priceChangeItems?.some(({ priceAction }) => priceAction?.name === 'NW'),
  );

/** A campaign's price is shown with the ordinary one, which follows it. */
function makePriceStack(offer: AlternativeProduct) {
  const { price, ordinaryPrice, campaignEnd } = getMonthlyPrices(offer);
  const isCampaign = price !== undefined && ordinaryPrice !== undefined;
  return makeGroup('price_stack', [
    makePriceRow('price', offer.name, describePrice(ordinaryPrice ?? price)),
    isCampaign &&
      makePriceRow('campaign', getString('generic_campaign'), pricePerMonth(price - ordinaryPrice)),
    makeTotalRow(
      'total',
      getString('generic_monthly_total_price'),
      describePrice(price),
      isCampaign ? describeCampaign({ price, ordinaryPrice, end: campaignEnd }) : undefined,
    ),
  ]);
}

/** The summary of a speed change on the newer platform, and the button that orders it. */
export function ChangeDQJInternetSpeedSummaryScreen({
  params: { subscriptionId, productOfferId },
}: Pick<ScreenProps<'ChangeDQJInternetSpeedSummaryScreen'>, 'params'>) {
  const id = Number(subscriptionId);
  const customer = useGetLoggedInCustomer();
  const current = useGetMySubscriptionProduct('BROADBAND', id);
  const alternatives = useGetMyAlternativeSubscriptionProducts('BROADBAND', id);
  const { isBusy, run } = useChange(`line ${subscriptionId}`, invalidatedByFixedChange);

  const offer =
    alternatives.data &&
    listProducts(alternatives.data).find((product) => isSameId(product.productOfferId, productOfferId));
  const monthlyPrice = offer && getMonthlyPrices(offer).price;
  const isPriceKnown = monthlyPrice !== undefined;
  const prices = checkAmounts(alternatives);
  // Since the choice, the line may have got this speed, or an order for one, such as from another tab of the browser.
  const isGone = offer !== undefined && (offer.subscribed || offer.isSelectable === false) && !isBusy;
  const acceptance = useTerms(offer);

  const confirm = () => {
    if (!current.data || !offer) return;
    const { accessType } = current.data;
    run({
      send: () =>
        submitMyChangeOrder({
          accessType,
          subscriptionIdentifier: { type: 'BROADBAND', value: id },
          subscriptionProduct: { productOfferId: offer.productOfferId, parameters: [] },
        }),
      describeSuccess: (result) => {
        const product = findNewProduct(result);
        return {
          title: getString('ChangeInternetSpeedSummaryScreen:change_speed_confirmed'),
          description: getString('ChangeDQJInternetSpeedSummaryScreen:change_speed_confirmed'),
          primaryButtonLabel: getString('generic_got_it'),
          orderAnalytics: {
            order_category: 'fixed_subscription',
            order_type: 'change',
            order_id: product && String(product.productOfferId),
            new_product_name: product?.productOfferName,
          },
        };
      },
      describeFailure: (error) => {
        const { errorCode } = failureOf(error);
        return {
          title: getString('generic_something_went_wrong'),
          description: getErrorDescription(error),
          disclaimer: errorCode ? getString('generic_error_code__format', { errorCode }) : undefined,
          primaryButtonLabel: getString('generic_close'),
        };
      },
    });
  };

  const refetch = () => Promise.allSettled([customer, current, alternatives].map(refetchOnce));
  const makeContent = (): ScreenSection[] => {
    if (isGone) return [{ data: makeMissingContent(alternatives) }];
    if (current.data && offer) {
      const { subscriptionProduct, address } = current.data;
      const card = makeSpeedChangeCard({
        customer: customer.data,
        isCustomerUnread: Boolean(failureWithoutData(customer)),
        address: address?.street,
        from: {
          name: subscriptionProduct?.name ?? '',
          monthlyPrice:
            subscriptionProduct?.monthlyDiscount?.discountedPrice?.price ??
            subscriptionProduct?.monthlyListPrice?.price,
        },
        to: { name: offer.name, monthlyPrice },
      });
      return [
        { key: 'change', data: [card] },
        { key: 'price', title: getString('generic_price'), data: [makePriceStack(offer)] },
        isPriceKnown
          ? { key: 'price_problem', data: [prices.problem] }
          : makeUnknownPriceSection(alternatives, refetch),
      ];
    }
    const makeNotFoundCard = () => makeReadErrorCard(undefined, refetch);
    return [
      {
        data: makeMissingContent([customer, current, alternatives], {
          spinnerSize: 'large',
          isExpected: true,
          none: makeNotFoundCard,
        }),
      },
    ];
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent(makeContent())}
      listFooter={makeOrderFooter({
        terms: getTerms(),
        ...acceptance,
        label: getString('ChangeInternetSpeedSummaryScreen:change_speed_confirm'),
        isBusy,
        isDisabled: !current.data || !isPriceKnown || !prices.areCurrent || isGone,
        onConfirm: confirm,
      })}
    />
  );
}
