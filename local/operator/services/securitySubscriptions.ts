import { changeTime } from '@/api-client/changeTime';
import type {
  SecurityOrderRequest,
  SecurityOrderResult,
  SecurityProductOffer,
  SecuritySubscription,
} from '@/api-client/services/security-subscriptions/types';
import { later } from '../api/later';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import {
  campaignEnd,
  findSecurityOffer,
  fraudInsuranceId,
  type SecurityOffer,
  securityOffers,
} from '../catalogue/securityOffers';
import { makeSecurityProduct } from '../people/build/securityProduct';
import { both, local } from '../people/build/text';
import type { PersonData } from '../people/PersonData';

on('getSubscribedSubscriptions', ({ customer }) => customer.securityProducts);

/** Plans that bring protection along. */
const safePlans = [55400, 56122];
on('getConsumerSecurityStatus', ({ customer }) => {
  const isSafe = customer.lines.some(({ subscription }) =>
    safePlans.includes(subscription.subscriptionProductId),
  );
  return isSafe ? { securitySubscriptionType: 'GLENVO' } : {};
});

// Offers

const toOffer = (offer: SecurityOffer, orderable: boolean): SecurityProductOffer => {
  const { id, name, about, monthly, campaign } = offer;
  return {
    productOfferId: id,
    productName: name,
    productTexts: [
      { type: 'ONE_LINE_DESCRIPTION', value: about },
      { type: 'PRODUCT_OFFER_ICON', value: local('/images/products/security.png') },
    ],
    listPrices: [
      { priceType: 'MONTHLY_LIST_PRICE', price: monthly },
      ...(campaign ? [{ priceType: 'MONTHLY_DISCOUNTED_PRICE', price: campaign.monthly }] : []),
    ],
    discounts: campaign
      ? [
          {
            productName: campaign.name,
            discountedPrices: [{ priceType: 'MONTHLY_DISCOUNTED_PRICE' }],
            durationEndDate: campaignEnd(offer),
          },
        ]
      : [],
    sortOrder: securityOffers.indexOf(offer) + 1,
    orderable,
  };
};

const holds = ({ securityProducts }: PersonData, id: number) =>
  securityProducts.some(({ productOfferId }) => productOfferId === id);
/** Neither held nor part of a package that is held. */
const isOpen = (customer: PersonData) => (offer: SecurityOffer) =>
  !holds(customer, offer.id) &&
  !(
    offer.id === fraudInsuranceId &&
    customer.securityProducts.some(({ subscribedOffers }) => subscribedOffers?.length)
  );

on('getConsumerProducts', ({ customer }) => ({
  offersAsUser: [
    {
      sortOrder: 1,
      // Another package is a change of the one that is held.
      products: securityOffers
        .filter(isOpen(customer))
        .filter(({ replaces }) => !replaces.some((id) => holds(customer, id)))
        .map((offer) => toOffer(offer, true)),
    },
  ],
}));

function findProduct({ securityProducts }: PersonData, id: string): SecuritySubscription {
  const product = securityProducts.find(({ subscriptionId }) => String(subscriptionId) === id);
  if (!product) throw notFound('The security subscription');
  return product;
}

on('getProductOffers', ({ customer, params }) => {
  const { productOfferId } = findProduct(customer, params.subscriptionId);
  const isChange = ({ replaces }: SecurityOffer) => replaces.includes(productOfferId);
  return {
    offersAsUser: [
      {
        sortOrder: 1,
        products: securityOffers.filter(isOpen(customer)).map((offer) => toOffer(offer, isChange(offer))),
      },
    ],
  };
});

// Orders

const deliver = later('deliverSecurityProduct', (customer, id: string) => {
  findProduct(customer, id).subscriptionProduct.pendingOrder = false;
});
const remove = later('removeSecurityProduct', (customer, id: string) => {
  const product = findProduct(customer, id);
  customer.securityProducts = customer.securityProducts.filter((other) => other !== product);
});

/** Tells what an order does, and does it unless it is only checked. */
function order(
  customer: PersonData,
  { isValidation, productOrders }: SecurityOrderRequest,
): SecurityOrderResult {
  const ordered = productOrders.map(({ productOfferId }) => {
    const offer = findSecurityOffer(productOfferId);
    if (!offer) throw refuse(400, 400, 'There is no such security product');
    if (holds(customer, offer.id))
      throw refuse(409, 409, both('Du har dette produktet allerede', 'You have this product already'));
    return offer;
  });
  const isReplaced = ({ productOfferId }: SecuritySubscription) =>
    ordered.some(({ replaces }) => replaces.includes(productOfferId));
  const replaced = customer.securityProducts.filter(isReplaced);
  if (!isValidation) {
    customer.securityProducts = customer.securityProducts.filter((product) => !isReplaced(product));
    for (const { id, campaign } of ordered) {
      // New ones are numbers, while older ones are texts.
      const subscriptionId = id * 100_000 + (Date.now() % 100_000);
      const product = makeSecurityProduct(id, subscriptionId, true);
      if (campaign)
        product.subscriptionProduct.prices?.push({
          priceType: 'MONTHLY_DISCOUNTED_PRICE',
          price: campaign.monthly,
          productOfferId: id,
        });
      customer.securityProducts.push(product);
      deliver(changeTime, customer, String(subscriptionId));
    }
  }
  return {
    orders: ordered.map(({ id, name, monthly, campaign }) => ({
      productOfferId: String(id),
      publicName: name,
      priceChanges: [
        { priceType: 'MONTHLY_LIST_PRICE', price: campaign?.monthly ?? monthly, listPrice: monthly },
      ],
    })),
    removes: replaced.flatMap(({ productOfferId, subscriptionProduct, subscribedOffers = [] }) =>
      [{ productOfferId, publicName: subscriptionProduct.publicName }, ...subscribedOffers].map(
        ({ productOfferId: id, publicName }) => ({ productOfferId: String(id), publicName }),
      ),
    ),
  };
}

on('postConsumerProduct', ({ customer, body }) => order(customer, body));
on('postForProductId', ({ customer, params, body }) => {
  findProduct(customer, params.subscriptionId);
  return order(customer, body);
});

on('deleteConsumerProduct', ({ customer, params, query }) => {
  findProduct(customer, params.subscriptionId);
  // It stays in the list for some seconds.
  if (query.isValidation !== 'true') remove(3, customer, params.subscriptionId);
});
