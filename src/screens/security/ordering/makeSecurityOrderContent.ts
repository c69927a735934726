import type {
  SecurityDiscount,
  SecurityOrderLine,
  SecurityOrderResult,
  SecurityProductOffer,
  SecurityRemovedProduct,
} from '@/api-client/services/security-subscriptions/types';
import { ordinaryPricePerMonth, pricePerMonth } from '@/core/format/pricePerMonth';
import { isSameId } from '@/core/isSameId';
import { getString } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { makePriceSummaryCard } from '@/screens/order-flow/model/makePriceSummaryCard';
import { describeCampaign } from '@/screens/shared/ordering/describeCampaign';
import { getTextForNuvelProduct } from '../model/products/getTextForNuvelProduct';
import { getNuvelProductIconById, isNuvelPackage } from '../model/products/nuvelProducts';
import { getCampaign } from './useGetTargetProductFromOffers';

const isProduct =
  (id: number) =>
  ({ productOfferId }: SecurityRemovedProduct) =>
    isSameId(productOfferId, id);

/** Offer id of a package that some products include. */
const accompanyingPackage = 78562;

export interface OrderedProduct {
  line: SecurityOrderLine;
  /** What the customer will pay a month, and the ordinary price. */
  price: number;
  listPrice: number;
  /** Paid once, to begin with. */
  startPrice?: number;
}

/**
 * The ordered product; undefined when its price is unknown, since nobody should order without seeing it. A reduced
 * price also needs the offer, which says how long the reduction lasts.
 */
export function findOrderedProduct(
  { orders = [] }: SecurityOrderResult,
  productOfferId: number,
  offer: SecurityProductOffer | undefined,
): OrderedProduct | undefined {
  const line = orders.find(isProduct(productOfferId));
  const findChange = (type: string) => line?.priceChanges?.find(({ priceType }) => priceType === type);
  const change = findChange('MONTHLY_LIST_PRICE');
  if (!line || change?.price === undefined) return undefined;
  const offeredPrice = offer?.listPrices?.find(({ priceType }) => priceType === 'MONTHLY_LIST_PRICE')?.price;
  const { price, listPrice = offeredPrice ?? price } = change;
  const startPrice = findChange('STARTUP_LIST_PRICE')?.price;
  return offer || price === listPrice ? { line, price, listPrice, startPrice } : undefined;
}

const makeProductCard = (
  { productOfferId, publicName = '' }: SecurityRemovedProduct,
  key: string,
  productIcon: ProductIconName,
  price?: { details: string; support?: string },
) =>
  makeProductIconCard(publicName, {
    key,
    productIcon,
    tagline: getTextForNuvelProduct({ productOfferId: Number(productOfferId) }).promoDescription,
    ...price,
  });

function makeChosenProduct(
  { line, price, listPrice }: OrderedProduct,
  hasCampaign: boolean,
  { orders = [] }: SecurityOrderResult,
): OptionalItem[] {
  const id = Number(line.productOfferId);
  const accompanying = orders.find(isProduct(accompanyingPackage));
  return [
    makeProductCard(line, `target_product_card_${id}`, getNuvelProductIconById(id), {
      details: pricePerMonth(price),
      support: hasCampaign ? ordinaryPricePerMonth(listPrice) : undefined,
    }),
    accompanying &&
      makeProductIconCard(getString('nuvel_order_title'), {
        key: 'accompanying_package_card',
        productIcon: 'NUVELBasisIcon',
        tagline: accompanying.publicName,
      }),
  ];
}

function makeSummary(ordered: OrderedProduct, campaign: SecurityDiscount | undefined) {
  const { line, price, listPrice, startPrice = 0 } = ordered;
  const name = line.publicName ?? '';
  return makePriceSummaryCard({
    monthlyFees: [
      {
        key: 'priceSummary',
        newSubscriptionName: name,
        newSubscriptionPrice: listPrice,
        productsThatWillLoseCampaign: [],
        discountName: campaign?.productName,
        discountPrice: price - listPrice,
      },
    ],
    totalMonthlyCost: price,
    support: describeCampaign({ price, ordinaryPrice: listPrice, end: campaign?.durationEndDate }),
    oneTimeFees: [],
    otherFees: startPrice ? [{ key: 'start', name, price: startPrice }] : [],
    totalOneTimeCost: startPrice,
  });
}

/** With a removed package, its parts get the icon of their product type. */
function makeRemovedProducts({ removes = [] }: SecurityOrderResult): ContentItem[] {
  const removedPackage = removes.find(({ productOfferId }) => isNuvelPackage(productOfferId));
  return removes.map((product) => {
    const id = Number(product.productOfferId);
    const icon = removedPackage
      ? getNuvelProductIconById(Number(removedPackage.productOfferId), id)
      : getNuvelProductIconById(id);
    return makeProductCard(product, `removed_${id}`, icon);
  });
}

/** What the order gives, costs and takes away. */
export function makeSecurityOrderContent(
  result: SecurityOrderResult,
  ordered: OrderedProduct,
  offer: SecurityProductOffer | undefined,
): ScreenSection[] {
  // The offer may name a campaign that this customer doesn't get.
  const campaign = ordered.price < ordered.listPrice ? getCampaign(offer) : undefined;
  return [
    {
      title: getString('OrderSecuritySubscriptionScreen:chosen_product'),
      data: makeChosenProduct(ordered, !!campaign, result),
    },
    { data: [makeSummary(ordered, campaign)] },
    { title: getString('nuvel_product_order_removal_title'), data: makeRemovedProducts(result) },
  ];
}
