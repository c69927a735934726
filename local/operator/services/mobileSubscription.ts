import type { CustomerRecord } from '@/api-client/services/customers/types';
import type {
  MobileSubscription,
  RoamingStatus,
  SubscriptionCustomer,
} from '@/api-client/services/mobile-subscription/types';
import { on } from '../api/on';
import { refuse } from '../api/refuse';
import { countries, euCountries } from '../catalogue/countries';
import type { Line } from '../people/build/line';
import { both } from '../people/build/text';
import { findCustomer, toPerson } from './customers';
import { checkOwner, findLine, numberOf } from './findLine';
import { addProduct, refuseUnpaid, removeProduct } from './lineProducts';
import { renameSim, toSubscriptionSim } from './simCards';

const toSubscription = ({ subscription, sims, products }: Line): MobileSubscription => ({
  ...subscription,
  childProducts: products.map(({ productId }) => ({ productId: String(productId) })),
  simcards: sims.map(toSubscriptionSim),
});

/** The real service also lists subscriptions without a number. No page may stumble over one. */
const emailSubscription = {
  subscriptionId: 9,
  subscriptionProductId: 55901,
  name: both('E-post', 'E-mail'),
  subscriptionType: 'EMAIL',
  roles: ['USER', 'PAYER', 'OWNER'],
} as MobileSubscription;

const listSubscriptions = (lines: Line[]) =>
  lines.length ? [...lines.map(toSubscription), emailSubscription] : [];

on('getMobileSubscriptions', ({ customer }) => listSubscriptions(customer.lines));
on('getMobileSubscription', ({ customer, params }) => toSubscription(findLine(customer, params.endUserId)));
on('getMobileSubscriptionDetailed', ({ customer, params }) =>
  toSubscription(findLine(customer, params.endUserId)),
);

on('getAllMobileSubscriptionsForUser', ({ customer, params }) => {
  const { user } = findLine(customer, params.endUserId);
  return listSubscriptions(customer.lines.filter((line) => line.user.userId === user.userId));
});

on('getPrices', ({ customer, params }) => {
  const { prices, campaigns } = findLine(customer, params.endUserId);
  if (!prices.length) throw refuse(403, 1, 'The agreement of the company hides the prices');
  return { prices, campaigns, bindings: [], isVATIncluded: true };
});

// Roaming

on('getRoamingStatus', ({ customer, params }) => findLine(customer, params.endUserId).roaming);

on('getRoamingStatusByCountryCode', ({ customer, params }): RoamingStatus => {
  const { roaming } = findLine(customer, params.endUserId);
  const countryIso = params.countryIso.toUpperCase();
  if (roaming.countryIso === countryIso) return roaming;
  const country = countries.find(({ isoCodeAlpha2 }) => isoCodeAlpha2 === countryIso);
  if (!country) throw refuse(404, 404, `There is no country ${countryIso}`);
  const isLikeHome = euCountries.has(countryIso);
  return {
    status:
      countryIso === 'NO'
        ? 'NORWAY'
        : isLikeHome
          ? 'ABROAD_WITH_NORWEGIAN_PRICES'
          : 'ABROAD_WITH_NORMAL_PRICES',
    countryIso,
    countryName: both(country.countryNameNorwegian, country.countryNameEnglish),
    // The app takes false for a country without data roaming.
    isRoamLikeHomeEnabled: countryIso !== 'MV',
    technicalZoneName: isLikeHome ? 'EU' : 'WORLD1',
    ...(!isLikeHome && { roamingText: both('Data koster 49 kr per dag.', 'Data costs 49 kr a day.') }),
  };
});

// Owner, payer and user

const toSubscriptionCustomer = (customer: CustomerRecord): SubscriptionCustomer => ({
  ...customer,
  belmoId: customer.customerIds.belmoId,
});

on('getMobileSubscriptionUser', ({ customer, params }) =>
  toPerson(findLine(customer, params.endUserId).user),
);
on('getMobileSubscriptionOwner', ({ customer, params }) =>
  toPerson(findLine(customer, params.endUserId).owner),
);
on('getMobileSubscriptionPayer', ({ customer, params }) =>
  toPerson(findLine(customer, params.endUserId).payer),
);

on('getUserIds', ({ customer, params }) => {
  const { user, owner, payer } = findLine(customer, params.endUserId);
  return {
    user: user.userId,
    userCustomer: toSubscriptionCustomer(user),
    ownerCustomer: toSubscriptionCustomer(owner),
    payerCustomer: toSubscriptionCustomer(payer),
  };
});

on('updateMobileSubscriptionUser', ({ customer, params, body }) => {
  const line = findLine(customer, params.endUserId);
  checkOwner(line);
  line.user = findCustomer(customer, body.userId);
  const isSelf = line.user.userId === customer.profile.userId;
  line.subscription.userIsUser = isSelf;
  const others = line.subscription.roles.filter((role) => role !== 'USER');
  line.subscription.roles = isSelf ? ['USER', ...others] : others;
  return { receiptId: `R${Date.now()}` };
});

// Changes

on('order', ({ customer, body }) => {
  if (body.type === 'CHANGE_PERSONAL_NAME_FOR_SIM') {
    renameSim(customer, body.msisdnOfSimCard, body.personalName);
    return;
  }
  const line = findLine(customer, body.msisdn);
  for (const { productId } of body.productsToAdd ?? []) refuseUnpaid(productId);
  for (const { inventoryProductId } of body.productsToRemove ?? [])
    if (inventoryProductId) removeProduct(customer, line, inventoryProductId);
  for (const { productId } of body.productsToAdd ?? []) addProduct(customer, line, productId);
});

/** The last digit of a number decides whether it can be used, so that every outcome can be tried. */
const outcomes: Record<string, string> = {
  1: 'BELONGS_TO_ANOTHER_PERSON',
  2: 'NUMBER_IS_BEING_IMPORTED',
  3: 'NUMBER_IS_BEING_EXPORTED',
  4: 'ALREADY_BEING_ORDERED',
  5: 'UNKNOWN_NUMBER',
};

on('validateNumber', ({ customer, params }) => {
  const number = numberOf(params.msisdn);
  if (!/^47[49]\d{7}$/.test(number)) return { canBeUsed: false, status: 'INVALID_NUMBER' };
  if (number.endsWith('9')) throw refuse(429, 42, 'Too many numbers were tried');
  const isOwn = customer.lines.some(({ subscription }) => subscription.msisdn === number);
  if (isOwn) return { canBeUsed: false, status: 'ALREADY_AN_OWNED_SUBSCRIPTION_FOR_USER' };
  const isOrdered = customer.mobileOrders.some(({ msisdn }) => msisdn === number);
  const status = isOrdered ? 'ALREADY_BEING_ORDERED' : outcomes[number.slice(-1)];
  return status ? { canBeUsed: false, status } : { canBeUsed: true };
});
