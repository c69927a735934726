import { changeTime } from '@/api-client/changeTime';
import type { Price } from '@/api-client/shared-types';
import { later } from '../api/later';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import { findSpeed, getSpeed, type Speed, speedsOf } from '../catalogue/broadband';
import { makeAddress } from '../people/build/customer';
import { inMonths } from '../people/build/dates';
import { type ConsumerLine, streetOf } from '../people/build/fixed';
import { both, local } from '../people/build/text';
import type { PersonData } from '../people/PersonData';

/** Marks an add-on as a device; the app's configuration names the same pair. */
const deviceClass = { classificationId: 475, classificationType: '10' };

function findConsumerLine({ consumerLines }: PersonData, { type, value }: { type: string; value: string }) {
  const line = consumerLines.find(
    ({ identifier }) => identifier.type === type && String(identifier.value) === value,
  );
  if (!line) throw notFound(`The subscription ${value}`);
  return line;
}

const speedOf = ({ speedId }: ConsumerLine) => getSpeed('FIBER', speedId);

on('getMySubscriptions', ({ customer }) =>
  customer.consumerLines.map((line) => {
    const { id, name, up, down } = speedOf(line);
    const { postalCode, postalPlace } = makeAddress(line.place.address);
    return {
      subscriptionIdentifier: line.identifier,
      subscriptionProduct: {
        productOfferId: id,
        accessType: 'FIBER',
        name,
        speed: { up, down, unit: 'MBITS' },
      },
      addonProducts: [
        { productOfferId: line.router.id, name: line.router.name, classifications: [deviceClass] },
      ],
      circuitId: line.circuitId,
      address: {
        farId: line.place.id,
        street: streetOf(line.place.address),
        postCode: postalCode,
        postName: postalPlace,
      },
    };
  }),
);

on('getMySubscriptionProduct', ({ customer, params }) => {
  const line = findConsumerLine(customer, {
    type: params.subscriptionIdentifierType,
    value: params.subscriptionId,
  });
  const { name, monthlyPrice, campaign } = speedOf(line);
  return {
    accessType: 'FIBER' as const,
    address: { street: streetOf(line.place.address) },
    subscriptionProduct: {
      name,
      monthlyListPrice: { price: monthlyPrice },
      ...(campaign && { monthlyDiscount: { discountedPrice: { price: campaign.price } } }),
    },
    addonProducts: [
      {
        productOfferId: line.router.id,
        monthlyListPrice: { price: line.router.monthlyPrice },
        texts: [{ textName: 'PRODUCT_IMAGE', textValue: local('/images/devices/router.png') }],
      },
    ],
  };
});

on('getMyAlternativeSubscriptionProducts', ({ customer, params }) => {
  const line = findConsumerLine(customer, {
    type: params.subscriptionIdentifierType,
    value: params.subscriptionId,
  });
  const products = speedsOf('FIBER').map((speed, index) => {
    const subscribed = speed.id === line.speedId;
    const discountedPrices: Price[] = speed.campaign
      ? [{ priceType: 'MONTHLY_DISCOUNTED_PRICE', price: speed.campaign.price }]
      : [];
    return {
      productOfferId: speed.id,
      name: speed.name,
      sortOrder: index + 1,
      subscribed,
      isSelectable: !subscribed && !line.orderedSpeedId,
      texts: [
        {
          textName: 'ONE_LINE_DESCRIPTION',
          textValue: both(
            `${speed.down} Mbit/s ned og ${speed.up} Mbit/s opp`,
            `${speed.down} Mbit/s down and ${speed.up} Mbit/s up`,
          ),
        },
      ],
      listPrices: [{ priceType: 'MONTHLY_LIST_PRICE', price: speed.monthlyPrice }],
      discounts: speed.campaign
        ? [{ effectiveUntilDate: inMonths(speed.campaign.months), subscribed: true, discountedPrices }]
        : [],
    };
  });
  return { productFamilies: [{ sortOrder: 1, products }] };
});

const finishConsumerChange = later('finishConsumerChange', (customer, value: number) => {
  const line = customer.consumerLines.find(({ identifier }) => identifier.value === value);
  if (!line?.orderedSpeedId) return;
  line.speedId = line.orderedSpeedId;
  delete line.orderedSpeedId;
});

on('submitMyChangeOrder', ({ customer, body }) => {
  const { type, value } = body.subscriptionIdentifier;
  const line = findConsumerLine(customer, { type, value: String(value) });
  const speed = findSpeed('FIBER', body.subscriptionProduct.productOfferId);
  if (!speed) throw refuse(400, 400, 'The product is not available at the address');
  if (speed.id === line.speedId) throw refuse(409, 409, 'The subscription has this product already');
  if (line.orderedSpeedId) throw refuse(409, 409, 'An order is under way');
  const old = speedOf(line);
  line.orderedSpeedId = speed.id;
  finishConsumerChange(changeTime, customer, value);
  const change = ({ id, name }: Speed, action: 'NW' | 'RM') => ({
    productOfferId: id,
    productOfferName: name,
    priceChangeItems: [{ priceAction: { name: action } }],
  });
  return { priceChanges: [change(old, 'RM'), change(speed, 'NW')] };
});
