import type {
  MobileOrderValidation,
  OrderPrice,
  OrderProductChange,
  ValidatedSubscription,
} from '@/api-client/services/mobile-order/types';
import type { SubscriptionProductFamily } from '@/api-client/services/mobile-subscription/types';
import { getCustomerDisplayName, getInitials } from '@/core/format/names';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { isSameId } from '@/core/isSameId';
import { getString } from '@/core/texts/getString';
import { esim } from './makePriceSummary';
import type { OrderItem } from './orderRequest';

/** One subscription of the order, as the customer is to see it. */
export interface OrderSummaryItem {
  type: 'NEW' | 'IMPORTED' | 'CHANGE';
  key: string;
  msisdn: string;
  fullName: string;
  initials: string;
  newSubscriptionName: string;
  newSubscriptionPrice: number;
  /** "eSIMProfile" for an eSIM. */
  simType?: string;
  simPrice?: number;
  /** For a new number; only new and transferred numbers may have it. */
  establishmentFee?: number;
  /** What else is paid once: for a new product, or for leaving one within its binding period. */
  otherFees: { name: string; price: number }[];
  oldSubscriptionName?: string;
  oldSubscriptionPrice?: number;
  includedFeatures: string[];
  includedServices: string[];
  addedServices: { productName: string; price?: number }[];
  removedServices: string[];
  removedCampaigns: string[];
  discountName?: string;
  /** Zero or negative. */
  discountPrice: number;
  /** Other subscriptions of the owner change their price. */
  showDiscountWarning: boolean;
  productsThatWillLoseCampaign: { inventoryId: string; name: string; newPrice: number }[];
  isLoggedInUserTargetUser: boolean;
}

interface OrderLineFacts {
  items: readonly OrderItem[];
  /** The logged-in customer. */
  ownUserId?: string;
  /** The plan catalogue, which says what each plan includes. */
  families?: readonly SubscriptionProductFamily[];
  /** Off: only SIM cards that cost something are mentioned, and eSIMs, which may be in the cart from before. */
  canChooseSim: boolean;
  /** Off: extra products of a change are only mentioned where they cost something. */
  showAddons: boolean;
}

const findPrice = (
  prices: readonly OrderPrice[] | undefined,
  type: OrderPrice['type'],
  action?: OrderPrice['action'],
) => prices?.find((price) => price.type === type && (!action || price.action === action));

const payable = (price: OrderPrice | undefined) => price?.discountedPrice ?? price?.originalPrice;

/**
 * What costs nothing has a price of 0 or no price at all, so a price without an amount is unknown. That doesn't matter
 * for what was paid so far.
 */
const hasUnknownPrice = (changes: readonly OrderProductChange[]) =>
  changes.some(({ action, prices }) =>
    prices?.some(
      (price) =>
        payable(price) === undefined &&
        (action === 'REMOVED' ? price.type === 'BINDING_TERMINATION_FEE' : price.action !== 'REMOVED'),
    ),
  );

const findChanges = (
  changes: readonly OrderProductChange[],
  category: OrderProductChange['productCategory'],
  action: OrderProductChange['action'],
) => changes.filter((change) => change.productCategory === category && change.action === action);

const namesOf = (changes: readonly OrderProductChange[]) =>
  changes.flatMap(({ productName }) => productName || []);

function findSim(changes: readonly OrderProductChange[], canChooseSim: boolean) {
  const [card] = findChanges(changes, 'MAIN_SIMCARD', 'NEW');
  const simPrice = payable(findPrice(card?.prices, 'STARTUP_LIST_PRICE')) ?? 0;
  const form = card?.parameters?.find(({ parameterName }) => parameterName === 'FORM_FACTOR');
  const simType = form && String(form.parameterValue);
  return card && (canChooseSim || simPrice || simType === esim) ? { simPrice, simType } : undefined;
}

const findFee = (prices: readonly OrderPrice[] | undefined) =>
  payable(
    prices?.find(
      (price) => price.type === 'ESTABLISHMENT_FEE_NEW_NUMBER' && price.action === 'NEW' && payable(price),
    ),
  ) ?? 0;

const findOtherFees = (changes: readonly OrderProductChange[]) =>
  changes.flatMap(({ productCategory, action, productName = '', prices }) => {
    const startPrice = payable(findPrice(prices, 'STARTUP_LIST_PRICE'));
    const terminationFee = payable(findPrice(prices, 'BINDING_TERMINATION_FEE'));
    if (action === 'NEW' && productCategory !== 'MAIN_SIMCARD' && startPrice)
      return [{ name: productName, price: startPrice }];
    if (action === 'REMOVED' && terminationFee) {
      const name = getString('order_summary_termination_fee__format', { productName });
      return [{ name, price: terminationFee }];
    }
    return [];
  });

/** What costs something is shown also where it has no name. */
const nameExtra = (name: string | undefined) => name || getString('generic_extra_services');

const findAddedServices = (changes: readonly OrderProductChange[]) =>
  changes
    .filter(({ productCategory, action }) => productCategory === 'ADDON' && action !== 'REMOVED')
    .flatMap(({ productName, prices }) => {
      const price = payable(findPrice(prices, 'MONTHLY_LIST_PRICE', 'NEW'));
      return productName || price ? [{ productName: nameExtra(productName), price }] : [];
    });

const findCampaignLosses = ({ productsThatWillLoseCampaign = [] }: ValidatedSubscription) =>
  productsThatWillLoseCampaign.flatMap(({ productName, subscribedOfferId: inventoryId, prices }) => {
    const newPrice = payable(findPrice(prices, 'MONTHLY_LIST_PRICE', 'NEW'));
    return newPrice && inventoryId ? [{ newPrice, name: nameExtra(productName), inventoryId }] : [];
  });

function findIncluded(families: OrderLineFacts['families'], productId: string) {
  for (const { subscriptions = [], alwaysIncluded } of families ?? []) {
    const plan = subscriptions.find(({ subscriptionProductId }) =>
      isSameId(subscriptionProductId, productId),
    );
    if (plan) {
      const products = [alwaysIncluded, plan.includedProductInSubscription].flatMap(
        (included) => included?.products ?? [],
      );
      return {
        includedFeatures: (plan.includedInSubscription ?? []).map(({ text }) => text),
        includedServices: products.map(({ name }) => name),
      };
    }
  }
  return { includedFeatures: [], includedServices: [] };
}

function makeChangeFacts(changes: readonly OrderProductChange[], showAddons: boolean) {
  const [oldPlan] = findChanges(changes, 'SUBSCRIPTION', 'REMOVED');
  return {
    oldSubscriptionName: oldPlan?.productName,
    oldSubscriptionPrice: findPrice(oldPlan?.prices, 'MONTHLY_LIST_PRICE')?.originalPrice,
    showDiscountWarning: findChanges(changes, 'SUBSCRIPTION', 'PRICE_CHANGE').length > 0,
    addedServices: findAddedServices(changes).filter(({ price }) => showAddons || price),
    removedServices: showAddons ? namesOf(findChanges(changes, 'ADDON', 'REMOVED')) : [],
    removedCampaigns: showAddons ? namesOf(findChanges(changes, 'CAMPAIGN', 'REMOVED')) : [],
  };
}

function makeLine(
  type: OrderSummaryItem['type'],
  validated: ValidatedSubscription,
  { items, ownUserId, families, canChooseSim, showAddons }: OrderLineFacts,
): OrderSummaryItem | undefined {
  const { msisdn, productChanges: changes = [], customerReferences } = validated;
  const { user = {} } = customerReferences ?? {};
  const item = items.find((candidate) => isSameNumber(candidate.msisdn, msisdn));
  const [plan] = findChanges(changes, 'SUBSCRIPTION', 'NEW');
  const price = findPrice(plan?.prices, 'MONTHLY_LIST_PRICE');
  const listPrice = price?.originalPrice ?? price?.discountedPrice;
  const newSubscriptionName = plan?.productName ?? item?.newSubscriptionName;
  if (!msisdn || !plan || !newSubscriptionName) return undefined;
  if (listPrice === undefined || hasUnknownPrice(changes)) return undefined;
  return {
    type,
    key: `${msisdn}-${plan.productId}-${type}`,
    msisdn,
    fullName: getCustomerDisplayName(user) || getString('generic_unknown'),
    initials: getInitials(user),
    newSubscriptionName,
    newSubscriptionPrice: listPrice,
    discountName: price?.campaign?.campaignName,
    discountPrice: (price?.discountedPrice ?? listPrice) - listPrice,
    productsThatWillLoseCampaign: findCampaignLosses(validated),
    otherFees: findOtherFees(changes),
    isLoggedInUserTargetUser: item !== undefined && item.userId === ownUserId,
    ...findSim(changes, canChooseSim),
    ...findIncluded(families, plan.productId),
    ...(type === 'CHANGE'
      ? makeChangeFacts(changes, showAddons)
      : {
          establishmentFee: findFee(plan.prices),
          addedServices: findAddedServices(changes).filter((service) => service.price),
          removedServices: [],
          removedCampaigns: [],
          showDiscountWarning: false,
        }),
  };
}

/** New numbers first, then transferred ones, then changes. Those without a plan or a price are left out. */
export const makeOrderLines = (
  { newSubscriptions = [], importedSubscriptions = [], changedSubscriptions = [] }: MobileOrderValidation,
  facts: OrderLineFacts,
): OrderSummaryItem[] =>
  (
    [
      ['NEW', newSubscriptions],
      ['IMPORTED', importedSubscriptions],
      ['CHANGE', changedSubscriptions],
    ] as const
  ).flatMap(([type, subscriptions]) =>
    subscriptions.flatMap((subscription) => makeLine(type, subscription, facts) ?? []),
  );

/** Whether the customer sees everything that would be ordered. */
export const isComplete = (lines: readonly OrderSummaryItem[], items: readonly OrderItem[]): boolean =>
  items.length > 0 &&
  lines.length === items.length &&
  items.every(({ msisdn }) => lines.some((line) => isSameNumber(line.msisdn, msisdn)));
