import { addDays, differenceInDays, isSameMonth, setYear } from 'date-fns';
import type {
  InventoryOrder,
  MobileProduct,
  PriceEntry,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { on } from '../api/on';
import { type Extra, type ExtraFamily, familiesFor, findExtra } from '../catalogue/extras';
import { findPlan } from '../catalogue/plans';
import { inMonths } from '../people/build/dates';
import type { Line } from '../people/build/line';
import type { Sim } from '../people/build/sim';
import { local } from '../people/build/text';
import { findLine } from './findLine';
import { addProduct, refuseUnpaid } from './lineProducts';

const isIncluded = ({ plans }: Extra, { subscription }: Line) =>
  Boolean(plans?.includes(subscription.subscriptionProductId));

function pricesOf(extra: Extra, line: Line): PriceEntry[] {
  const { monthly, once, campaign, hasSecretPrice } = extra;
  if (hasSecretPrice) return [];
  const entry = (type: string, value: number): PriceEntry => ({
    type,
    value,
    currency: 'NOK',
    // An employer sees prices without the tax, an employee pays with it.
    valueAddedTax: {
      vatIncluded: !line.subscription.isCorporate || Boolean(findExtra(extra.id)?.family.isPaidPrivately),
      vatPercentage: 25,
    },
  });
  if (once) return [entry('STARTUP_LIST_PRICE', once)];
  return [
    entry('MONTHLY_LIST_PRICE', isIncluded(extra, line) ? 0 : (monthly ?? 0)),
    ...(campaign
      ? [{ ...entry('MONTHLY_DISCOUNTED_PRICE', campaign.monthly), discountedBy: { name: campaign.name } }]
      : []),
  ];
}

const isOneTimePackage = ({ once }: Extra) => Boolean(once);

function toProduct(extra: Extra, family: ExtraFamily, line: Line, isOwned: boolean): MobileProduct {
  const { id, name, about, icon, gigabytes, monthly, simType, zone, campaign, excludes = [] } = extra;
  const excluded = family.extras.filter(
    (other) => excludes.includes(other.id) || (family.isChoice && other !== extra),
  );
  return {
    productId: id,
    productName: name,
    sortOrder: family.extras.indexOf(extra) + 1,
    texts: [
      { type: 'ONE_LINE_DESCRIPTION', value: about },
      { type: 'PRODUCT_DESCRIPTION', value: `<p>${about}.</p>` },
      ...(icon ? [{ type: 'PRODUCT_OFFER_ICON', value: local(`/images/products/${icon}.png`) }] : []),
      ...Object.entries(extra.texts ?? {}).map(([type, value]) => ({ type, value })),
    ],
    prices: pricesOf(extra, line),
    isCancellable: !family.isChoice && !isOneTimePackage(extra),
    isDataProduct: Boolean(gigabytes),
    isRoaming: Boolean(zone && zone !== 'EU'),
    mustBePaidPrivately: Boolean(family.isPaidPrivately),
    isMultipleInstancesAllowed: isOneTimePackage(extra),
    businessPricesAreHidden:
      Boolean(extra.hasSecretPrice) || (!line.prices.length && !family.isPaidPrivately),
    includedInSubscription: isIncluded(extra, line),
    productRelations: {
      excludes: excluded.map((other) => ({ productId: other.id, productName: other.name })),
    },
    ...(gigabytes && {
      usageQuotas: [{ trafficType: 'DATA', quotaType: monthly ? 'PERIODIC' : 'BULK', unit: 'GB' }],
    }),
    ...(simType && { classifications: [{ name: simType }] }),
    ...(campaign?.months && {
      discounts: [{ discountName: campaign.name, validTo: inMonths(campaign.months), isSubscribed: isOwned }],
    }),
  };
}

function toFamily<Product extends MobileProduct>(family: ExtraFamily, products: Product[]) {
  const { id, name, about, readMore, category, tag, isChoice } = family;
  const texts = [
    ...(about ? [{ type: 'SUBSCRIPTION_FAMILY_BODYTEXT', value: `<p>${about}</p>` }] : []),
    ...(readMore ? [{ type: 'PRODUCT_DESCRIPTION_READ_MORE', value: readMore }] : []),
  ];
  return {
    productFamilyId: id,
    name,
    ...(category && { category }),
    ...(tag && { productFamilyTag: tag }),
    sortOrder: id,
    isSwitchable: Boolean(isChoice),
    isToggleable: Boolean(isChoice),
    isMutuallyExclusive: Boolean(isChoice),
    ...(texts.length && { texts }),
    products,
  } satisfies ProductFamily;
}

const simTypes = { TWIN: 'Multi-SIM Voice', DATACARD1: 'Multi-SIM Data', MAIN: undefined } as const;

const simOrder = (sim: Sim): InventoryOrder => ({
  status: 'NO_CHANGE',
  inventoryProductId: String(sim.inventoryProductId),
  validFrom: sim.productionDate,
});

/** The extra SIM cards of a subscription are products too. */
function ordersOf(line: Line, extra: Extra): InventoryOrder[] {
  const orders = extra.simType
    ? line.sims.filter(({ type }) => simTypes[type] === extra.simType).map(simOrder)
    : line.products.filter(({ productId }) => productId === extra.id).map(({ order }) => order);
  return orders.map((order) => ({
    ...order,
    prices: pricesOf(extra, line),
    ...(isOneTimePackage(extra) && order.validFrom && { validTo: addDays(order.validFrom, 30) }),
  }));
}

const isMulti = (extra: Extra) => Boolean(extra.simType) || isOneTimePackage(extra);
const withProducts = <Family extends ProductFamily>(families: Family[]) =>
  families.filter(({ products }) => products?.length);

function inventoryOf(line: Line, families: ExtraFamily[]): ProductFamily[] {
  return withProducts(
    families.map((family) =>
      toFamily(
        family,
        family.extras.flatMap((extra) => {
          const orders = ordersOf(line, extra);
          return orders.length ? [{ ...toProduct(extra, family, line, true), orders }] : [];
        }),
      ),
    ),
  );
}

/** Whether the birthday is at most three days away, also across the turn of the year. */
function hasBirthday({ user: { birthDate } }: Line): boolean {
  const today = new Date();
  const isNear = (year: number) =>
    birthDate && Math.abs(differenceInDays(setYear(birthDate, year), today)) <= 3;
  return [-1, 0, 1].some((offset) => isNear(today.getFullYear() + offset));
}

/** Extra speed is of no use with the fastest plans. */
const isUseful = ({ quota }: ExtraFamily, { subscription }: Line) =>
  quota !== 'SPEED' || findPlan(subscription.subscriptionProductId).plan.speed < 1000;

function offersOf(line: Line, families: ExtraFamily[]): ProductFamily[] {
  return withProducts(
    families
      .filter((family) => isUseful(family, line) && (!family.isBirthdayGift || hasBirthday(line)))
      .map((family) =>
        toFamily(
          family,
          family.extras
            .filter((extra) => isMulti(extra) || !ordersOf(line, extra).length)
            .map((extra) => ({
              ...toProduct(extra, family, line, false),
              isSpeciallyRecommended: Boolean(extra.isRecommended) || line.recommended.includes(extra.id),
              orderableInstances: [{ index: 1, prices: pricesOf(extra, line) }],
            })),
        ),
      ),
  );
}

const offeredFamiliesOf = ({ subscription, triesNewProducts }: Line) =>
  familiesFor(subscription, triesNewProducts);

/** An extra that is no longer offered to a subscription like this stays with those who have it. */
function allFamiliesOf(line: Line): ExtraFamily[] {
  const owned = line.products.flatMap(({ productId }) => findExtra(productId)?.family ?? []);
  return [...new Set([...offeredFamiliesOf(line), ...owned])];
}

on('getAllProducts', ({ customer, params }) => {
  const line = findLine(customer, params.endUserId);
  return {
    inventory: inventoryOf(line, allFamiliesOf(line)),
    offers: offersOf(line, offeredFamiliesOf(line)),
  };
});

on('mobileproductv2getOffers', ({ customer, params }) => {
  const line = findLine(customer, params.endUserId);
  return offersOf(line, offeredFamiliesOf(line));
});

on('postProductOrder', ({ customer, params, body }) => {
  const line = findLine(customer, params.endUserId);
  for (const id of body.addProductIds.split(',')) {
    const isOwned = line.products.some(
      ({ productId, order }) => productId === Number(id) && order.status !== 'REMOVE_CANCEL',
    );
    // The customer may order the protection level that they already have.
    if (isOwned) continue;
    refuseUnpaid(Number(id));
    addProduct(customer, line, Number(id));
  }
});

/** What the extras cost this month. */
on('getCostPrMonth', ({ customer, params }) => {
  const line = findLine(customer, params.endUserId);
  return inventoryOf(line, allFamiliesOf(line)).flatMap(({ products = [] }) =>
    products.flatMap(({ productId, productName, orders = [] }) =>
      orders
        .filter(({ prices = [], validFrom, validTo }) => {
          const isDue = !validTo || (validFrom && isSameMonth(validFrom, new Date()));
          return isDue && prices.some(({ value }) => value > 0);
        })
        .map(({ prices = [], validTo }) => ({
          productId: String(productId),
          productName,
          prices,
          ...(validTo && { validTo }),
        })),
    ),
  );
});

const inZone = (families: ExtraFamily[], zone: string) =>
  families.map((family) => ({ ...family, extras: family.extras.filter((extra) => extra.zone === zone) }));

on('getInventoryProductOffersRoamingByZone', ({ customer, params }) => {
  const line = findLine(customer, params.endUserId);
  return inventoryOf(line, inZone(familiesFor(line.subscription), params.technicalZoneName));
});

on('getAvailableProductOffersRoamingByZone', ({ customer, params }) => {
  const line = findLine(customer, params.endUserId);
  return offersOf(line, inZone(familiesFor(line.subscription), params.technicalZoneName));
});
