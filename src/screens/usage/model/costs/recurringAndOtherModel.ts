import type { HandsetAgreement, HandsetEntry } from '@/api-client/services/handsets/types';
import type { MobileSubscription, SubscriptionPrices } from '@/api-client/services/mobile-subscription/types';
import { dateIsBetweenDates, getCurrentDate } from '@/core/dates';
import { getNameString } from '@/core/format/names';
import { formatKronerAndOre } from '@/core/format/numbers';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { isSameId } from '@/core/isSameId';
import { getMainPrice, lookupPrice } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import type { ServiceFamily } from '@/screens/add-on-services/model/Service';
import type { InventoryCosts } from './calculateInventoryCosts';

export interface FixedCost {
  key: string;
  name: string;
  description: string[];
  /** In kroner. */
  price?: number;
}

export interface RecurringAndOtherModel {
  totalPrice: number;
  subscription?: FixedCost;
  /** Devices that are paid for month by month. */
  handsets: FixedCost[];
  fixedProducts: FixedCost[];
  /** Products that are paid for once. */
  variableProducts: FixedCost[];
}

interface ProductCosts {
  families: ServiceFamily[];
  costs: InventoryCosts;
}

interface SubscriptionFee {
  subscription: Pick<MobileSubscription, 'msisdn' | 'name'>;
  /** Nothing where the employer hides it. */
  priceList: Pick<SubscriptionPrices, 'prices' | 'campaigns'> | null;
  handsets: HandsetEntry[];
}

/** Whether a subscription's own fee and devices are the customer's to pay; an employer pays them otherwise. */
export const paysSubscriptionFee = ({
  isCorporate,
  isPrepaid,
  subscriptionType,
}: Pick<MobileSubscription, 'isCorporate' | 'isPrepaid' | 'subscriptionType'>) =>
  !isCorporate || Boolean(isPrepaid) || subscriptionType === 'M2M';

function makeSubscriptionCost({ subscription: { name = '' }, priceList }: SubscriptionFee) {
  if (!priceList) return undefined;
  const { prices, campaigns = [] } = priceList;
  const listPrice = lookupPrice(prices, 'MONTHLY_LIST_PRICE')?.price ?? 0;
  // The service leaves the price of a free subscription out.
  const { price = 0 } = lookupPrice(prices, 'MONTHLY_ACTUAL_PRICE') ?? { price: listPrice };
  const campaign = campaigns.find(({ discountType }) => discountType !== 'NONE')?.campaignName;
  const ordinary =
    listPrice > price ? `${getString('subscription_original_price')}: ${formatKronerAndOre(listPrice)}` : '';
  const description = [getString('usage_recurring_mobile_subscription_subtitle'), campaign ?? '', ordinary];
  return { key: 'subscription', name, description: description.filter(Boolean), price };
}

const findHandsets = ({ handsets, subscription: { msisdn } }: SubscriptionFee) =>
  handsets.filter(({ simCard }) => isSameNumber(simCard?.subscription?.msisdn, msisdn));

/** An agreement costs nothing before and after its time. */
const isRunning = ({ fromDate, toDate }: HandsetAgreement = {}): boolean =>
  dateIsBetweenDates(getCurrentDate(), fromDate, toDate);

const makeHandsetCosts = (fee: SubscriptionFee): FixedCost[] =>
  findHandsets(fee)
    .filter(({ handset }) => isRunning(handset?.agreement))
    .map((device, index) => ({
      key: device.handset?.imei ?? String(index),
      name: getString('usage_recurring_duvo_title'),
      description: [getNameString(device) ?? ''],
      price: device.handset?.agreement?.monthlyFee,
    }));

function makeProductCosts({ families, costs: { otherCosts } }: ProductCosts) {
  const services = families.flatMap(({ data }) => data);
  const rows = otherCosts.map(({ productId, productName = '', prices = [] }, index) => ({
    key: `${productId}_${index}`,
    name: productName,
    description: [
      services.find((service) => isSameId(service.productId, productId))?.oneLineDescription ?? '',
    ],
    price: getMainPrice(prices),
    isMonthly: prices.some(
      ({ type }) => type === 'MONTHLY_DISCOUNTED_PRICE' || type === 'MONTHLY_LIST_PRICE',
    ),
  }));
  return {
    fixedProducts: rows.filter(({ isMonthly }) => isMonthly),
    variableProducts: rows.filter(({ isMonthly }) => !isMonthly),
  };
}

/** What a subscription costs however much it is used. Without `fee` only its products count. */
export function recurringAndOtherModel(
  products: ProductCosts,
  fee?: SubscriptionFee,
): RecurringAndOtherModel {
  const { otherTotalCost } = products.costs;
  const rows = makeProductCosts(products);
  if (!fee) return { totalPrice: otherTotalCost, handsets: [], ...rows };
  const subscription = makeSubscriptionCost(fee);
  const handsets = makeHandsetCosts(fee);
  const handsetFees = handsets.reduce((sum, { price = 0 }) => sum + price, 0);
  return {
    totalPrice: handsetFees + (subscription?.price ?? 0) + otherTotalCost,
    subscription,
    handsets,
    ...rows,
  };
}
