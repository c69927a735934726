import type { FixedChangeOrder, FixedOrderLine } from '@/api-client/services/fixed-order/types';
import type { MainProduct, SubscriptionOffers } from '@/api-client/services/productfeasibility/types';
import { later } from '../api/later';
import { on } from '../api/on';
import {
  type Access,
  findSpeed,
  monthlyDiscount,
  newRouter,
  type Speed,
  speedsOf,
} from '../catalogue/broadband';
import { planPrices } from '../catalogue/plans';
import { makeFixedOrder } from '../people/build/fixed';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';
import { findLine } from './findLine';
import { currentSpeed, findFixedLine } from './fixedSubscriptions';

const offerIdOf = (access: Access) => `offer-${access}`;

function toMainProduct(speed: Speed, access: Access, subscribed: boolean): MainProduct {
  const discount = subscribed ? undefined : monthlyDiscount(speed);
  return {
    productId: String(speed.id),
    technologyType: access,
    texts: { name: { shortText: speed.name, text: speed.name } },
    bandwidth: { upload: { value: speed.up, unit: 'mbps' } },
    constraints: { subscribed },
    equipmentRequired: Boolean(speed.needsRouter) && !subscribed,
    prices: { MONTHLY: { amount: speed.monthlyPrice } },
    ...(discount && {
      discounts: { MONTHLY: { ...discount, texts: { name: { shortText: speed.campaign?.name } } } },
    }),
  };
}

on('getAllOffersForSubscription', ({ customer, params }): SubscriptionOffers => {
  const { speed, subscription } = findFixedLine(customer, params.subscriptionId);
  if (!speed || !subscription.legalOperations?.includes('change')) return { existingTechOffers: [] };
  const { access, id } = speed;
  return {
    existingTechOffers: [
      {
        offerId: offerIdOf(access),
        meta: { orderProperties: { valueChain: 'FTV' } },
        mainProducts: {
          BB: speedsOf(access).map((offered) => toMainProduct(offered, access, offered.id === id)),
        },
      },
    ],
  };
});

const isPending = ({ fixedOrders }: PersonData, id: string) =>
  fixedOrders.some(
    ({ subscriptionId, orderStatus }) => subscriptionId === id && orderStatus === 'ACTIVE_ORDER',
  );

/** The wanted speed, or why it can't be ordered. */
function checkChange(customer: PersonData, id: string, body: FixedChangeOrder): Speed | string {
  const line = findFixedLine(customer, id);
  const speed = line.speed && findSpeed(line.speed.access, body.products.BB.productId);
  if (!speed || !line.speed || body.offerId !== offerIdOf(line.speed.access))
    return both('Hastigheten kan ikke leveres på adressen.', 'The speed is not available at the address.');
  if (speed === currentSpeed(line))
    return both('Du har denne hastigheten allerede.', 'You have this speed already.');
  if (isPending(customer, id))
    return both('En bestilling er allerede underveis.', 'An order is already under way.');
  if (!body.personals.email && !body.personals.phoneNumber)
    return both('Vi mangler kontaktinformasjon.', 'Contact details are missing.');
  return speed;
}

on('fixedorderv1validateChangeOrder', ({ customer, params, body }) => {
  const speed = checkChange(customer, params.id, body);
  if (typeof speed === 'string') return { validationErrors: [speed] };
  const old = currentSpeed(findFixedLine(customer, params.id));
  const discount = monthlyDiscount(speed);
  const products: FixedOrderLine[] = [
    {
      productName: speed.name,
      action: 'NEW',
      prices: { MONTHLY: { amount: speed.monthlyPrice } },
      ...(discount && { discounts: { MONTHLY: discount } }),
    },
    ...(speed.needsRouter
      ? [
          {
            productName: newRouter.name,
            action: 'NEW' as const,
            prices: { ONE_TIME: { amount: newRouter.price } },
          },
        ]
      : []),
    ...(old ? [{ productName: old.name, action: 'REMOVED' as const }] : []),
  ];
  return {
    validationErrors: [],
    validationMessages: speed.needsRouter ? [{ code: 'requiresNewModem' as const }] : [],
    orderInformation: {
      offers: [{ products }],
      totalMonthlyDiscountedCost: { amount: speed.campaign?.price ?? speed.monthlyPrice },
      totalOneTimeDiscountedCost: { amount: speed.needsRouter ? newRouter.price : 0 },
    },
  };
});

const finishSpeedChange = later(
  'finishSpeedChange',
  (customer, { id, speedId, orderId }: { id: string; speedId: number; orderId: string }) => {
    const line = findFixedLine(customer, id);
    if (line.speed) line.speed.id = speedId;
    const speed = currentSpeed(line);
    line.monthlyCampaignPrice = speed?.campaign?.price;
    const number = line.subscription.directoryNumber;
    if (number && speed) {
      const mobileLine = findLine(customer, number);
      mobileLine.subscription.name = speed.name;
      mobileLine.prices = planPrices(speed);
    }
    const order = customer.fixedOrders.find((placed) => placed.orderId === orderId);
    if (order)
      Object.assign(order, { orderStatus: 'COMPLETED', statusDescription: both('Levert', 'Delivered') });
  },
);

on('placeChangeOrder', ({ customer, params, body }) => {
  const speed = checkChange(customer, params.id, body);
  if (typeof speed === 'string') return { orderSuccessful: false, errorMessage: speed };
  const { subscription } = findFixedLine(customer, params.id);
  const { addressId = 0, addressLine1, postalCode, postalArea } = subscription.address ?? {};
  const orderId = `F${Date.now()}`;
  customer.fixedOrders.unshift(
    makeFixedOrder({
      orderId,
      subscriptionId: params.id,
      orderStatus: 'ACTIVE_ORDER',
      statusDescription: both('Vi bytter hastighet', 'We are changing the speed'),
      orderDate: new Date(),
      self: customer.profile,
      contact: {
        ...customer.contactDetails,
        emailAddress: body.personals.email,
        phoneNumber: body.personals.phoneNumber,
      },
      place: { id: addressId, address: `${addressLine1}, ${postalCode} ${postalArea}` },
      speed,
    }),
  );
  finishSpeedChange(15, customer, { id: params.id, speedId: speed.id, orderId });
  return { orderSuccessful: true, orderId };
});

on('findSubscriptionOrders', ({ customer }) => customer.fixedOrders);
