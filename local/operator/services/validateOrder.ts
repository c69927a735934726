import { differenceInYears } from 'date-fns';
import type { CustomerRecord } from '@/api-client/services/customers/types';
import type {
  OrderPrice,
  OrderProductChange,
  SimCardParameters,
  ValidatedSubscription,
} from '@/api-client/services/mobile-order/types';
import type { Arrival } from '../api/on';
import { refuse } from '../api/refuse';
import { extrasOfPlan, findExtra } from '../catalogue/extras';
import { findPlan, type Plan, planFamilies } from '../catalogue/plans';
import { type Line, planFacts } from '../people/build/line';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';
import { knownCustomers } from './customers';
import { findLine, numberOf } from './findLine';
import { discountedPrice, findPlanDiscount } from './planDiscounts';

type SentOrder = Arrival<'validateOrderUsingPOST'>['body'];
export type SentChange = SentOrder['changeSubscriptions'][number];
export type SentNew = NonNullable<SentOrder['newSubscriptions']>[number];

const price = (
  type: OrderPrice['type'],
  originalPrice: number,
  facts: Partial<OrderPrice> = {},
): OrderPrice => ({
  type,
  action: 'NEW',
  originalPrice,
  discountedPrice: originalPrice,
  ...facts,
});

const makePlanLine = (
  plan: Plan,
  facts: Partial<OrderPrice> & Pick<OrderPrice, 'action'>,
): OrderProductChange => ({
  productCategory: 'SUBSCRIPTION',
  action: facts.action,
  productId: String(plan.id),
  productName: plan.name,
  prices: [price('MONTHLY_LIST_PRICE', plan.monthlyPrice, facts)],
});

function addPlan(customer: PersonData, planId: number, user: CustomerRecord): OrderProductChange {
  const { plan, family } = findPlan(planId);
  const discount = findPlanDiscount(customer, family, user);
  return makePlanLine(plan, {
    action: 'NEW',
    ...(discount && {
      discountedPrice: discountedPrice(plan, discount),
      campaign: { campaignName: discount.name },
    }),
    ...(plan.freeAtFirst && { discountedPrice: 0, campaign: { campaignName: plan.freeAtFirst } }),
  });
}

const simChange = ({ formFactor }: SimCardParameters): OrderProductChange => ({
  productCategory: 'MAIN_SIMCARD',
  action: 'NEW',
  productId: '100',
  productName: both('SIM-kort', 'SIM card'),
  prices: [price('STARTUP_LIST_PRICE', formFactor === 'E_SIM' ? 0 : 49)],
  parameters: [
    { parameterName: 'FORM_FACTOR', parameterValue: formFactor === 'E_SIM' ? 'eSIMProfile' : 'MULTI_SIM' },
  ],
});

const namesOf = ({ firstName, lastName }: CustomerRecord) => ({ user: { firstName, lastName } });

/** Until it is carried out, a number's plan can't be changed again. */
const isPlanChanging = ({ events }: PersonData, { subscription }: Line) =>
  events.some(
    ({ name, facts }) =>
      name === 'changePlan' && (facts as { number: string }).number === subscription.msisdn,
  );

const isPlan = (planId: number) => planFamilies.some(({ plans }) => plans.some(({ id }) => id === planId));

function findProblems(planId: number, user: CustomerRecord): string[] {
  if (!isPlan(planId)) return [both('Abonnementet selges ikke lenger.', 'The plan is no longer sold.')];
  const isForChildren = findPlan(planId).family.family === 'U18_V2';
  const isAdult = user.birthDate && differenceInYears(new Date(), user.birthDate) >= 18;
  return isForChildren && isAdult
    ? [both('Abonnementet er for dem under 18 år.', 'The plan is for those under 18.')]
    : [];
}

const extraChange = (productId: number, action: 'NEW' | 'REMOVED'): OrderProductChange => {
  const { name = '', monthly } = findExtra(productId)?.extra ?? {};
  return {
    productCategory: 'ADDON',
    action,
    productId: String(productId),
    productName: name,
    // Extras that come with a plan cost nothing.
    prices: monthly ? [price('MONTHLY_LIST_PRICE', monthly, { action, discountedPrice: 0 })] : [],
  };
};

/** Extras that come with the new plan, and those that they replace. */
function findExtraChanges({ products }: Line, planId: number): OrderProductChange[] {
  const isOwned = (id: number) => products.some(({ productId }) => productId === id);
  const added = extrasOfPlan(planFacts(planId)).filter((id) => !isOwned(id));
  const replaced = added.flatMap((id) => {
    const { family } = findExtra(id) ?? {};
    return family?.isChoice ? family.extras.map((extra) => extra.id).filter(isOwned) : [];
  });
  return [...added.map((id) => extraChange(id, 'NEW')), ...replaced.map((id) => extraChange(id, 'REMOVED'))];
}

/** What else a change of plan means: a campaign ends, or the family's discounts are worked out anew. */
function findSideEffects(customer: PersonData, line: Line): OrderProductChange[] {
  const { id, campaign } = findPlan(line.subscription.subscriptionProductId).plan;
  const discounted = customer.lines.find(
    (other) =>
      other !== line && other.campaigns.some(({ discountType }) => discountType === 'SUBSCR_FAMILY_DISCOUNT'),
  )?.subscription;
  return [
    ...(campaign
      ? [
          {
            productCategory: 'CAMPAIGN' as const,
            action: 'REMOVED' as const,
            productId: String(id),
            productName: campaign,
          },
        ]
      : []),
    ...(discounted
      ? [
          {
            productCategory: 'SUBSCRIPTION' as const,
            action: 'PRICE_CHANGE' as const,
            productId: String(discounted.subscriptionProductId),
            productName: discounted.name,
          },
        ]
      : []),
  ];
}

/** Extras that come with the present plan, but cost money beside the new one. */
function findLosses({ subscription, products }: Line, planId: number) {
  return products.flatMap(({ productId, order }) => {
    const { extra, family } = findExtra(productId) ?? {};
    const { plans = [], monthly, name } = extra ?? {};
    const isLost = plans.includes(subscription.subscriptionProductId) && !plans.includes(planId);
    if (!isLost || !monthly || family?.isChoice) return [];
    return [
      {
        productName: name,
        subscribedOfferId: order.inventoryProductId,
        prices: [
          price('MONTHLY_LIST_PRICE', monthly),
          price('MONTHLY_LIST_PRICE', monthly, { action: 'REMOVED', discountedPrice: 0 }),
        ],
      },
    ];
  });
}

/** Why the number can't get another plan at all, or not this one. */
function findChangeProblems(customer: PersonData, line: Line, planId: number): string[] {
  const { subscriptionProductId, roles, hybrid, quarantineInfo } = line.subscription;
  if (planId === subscriptionProductId)
    return [both('Du har dette abonnementet allerede.', 'You have this plan already.')];
  if (!roles.includes('OWNER') && !hybrid?.isTransferable)
    return [both('Bare eieren kan bytte abonnementet.', 'Only the owner can change the subscription.')];
  if (quarantineInfo?.isQuarantined || isPlanChanging(customer, line))
    return [both('Abonnementet kan ikke byttes ennå.', 'The subscription can’t be changed yet.')];
  return findProblems(planId, line.user);
}

function validateChange(customer: PersonData, change: SentChange): ValidatedSubscription {
  const line = findLine(customer, change.msisdn);
  const shared = { msisdn: line.subscription.msisdn, customerReferences: namesOf(line.user) };
  const simCards = change.mainSimcardProduct ? [simChange(change.mainSimcardProduct)] : [];
  if (!change.subscriptionProductId) return { ...shared, productChanges: simCards };
  const wanted = Number(change.subscriptionProductId);
  const { plan } = findPlan(line.subscription.subscriptionProductId);
  const presentPlan = makePlanLine(plan, { action: 'REMOVED' });
  if (line.terminationFee) presentPlan.prices?.push(price('BINDING_TERMINATION_FEE', line.terminationFee));
  const problems = findChangeProblems(customer, line, wanted);
  if (problems.length) return { ...shared, validationErrors: problems.map((message) => ({ message })) };
  return {
    ...shared,
    productChanges: [
      addPlan(customer, wanted, line.user),
      presentPlan,
      ...findExtraChanges(line, wanted),
      ...findSideEffects(customer, line),
      ...simCards,
    ],
    productsThatWillLoseCampaign: findLosses(line, wanted),
  };
}

export function findUser(customer: PersonData, { customerReferences }: SentNew): CustomerRecord {
  const user = knownCustomers(customer).find(
    ({ customerIds }) => customerIds.belmoId === customerReferences.belmoIdUser,
  );
  if (!user) throw refuse(400, 400, 'The user is unknown');
  return user;
}

function validateNew(customer: PersonData, order: SentNew, isNumberNew: boolean): ValidatedSubscription {
  const user = findUser(customer, order);
  const planId = Number(order.subscriptionProductId);
  const number = numberOf(order.msisdn);
  const isTaken =
    customer.lines.some(({ subscription }) => subscription.msisdn === number) ||
    customer.mobileOrders.some(({ msisdn }) => msisdn === number);
  const problems = isTaken
    ? [both('Nummeret er hos oss allerede.', 'The number is with us already.')]
    : findProblems(planId, user);
  const shared = { msisdn: number, customerReferences: namesOf(user) };
  if (problems.length) return { ...shared, validationErrors: problems.map((message) => ({ message })) };
  const plan = addPlan(customer, planId, user);
  const fee = isNumberNew ? findPlan(planId).plan.newNumberFee : undefined;
  if (fee) plan.prices?.push(price('ESTABLISHMENT_FEE_NEW_NUMBER', fee));
  return { ...shared, productChanges: [plan, simChange(order.mainSimcardProduct)] };
}

/** Returns what an order would change, and the reasons why it isn't possible. */
export function validateOrder(customer: PersonData, order: SentOrder) {
  const { changeSubscriptions, newSubscriptions = [], importSubscriptions = [] } = order;
  if (!changeSubscriptions.length && !newSubscriptions.length && !importSubscriptions.length)
    throw refuse(400, 400, 'The order is empty');
  return {
    // A new agreement, or a number on another card, needs proof of identity.
    bankIdAccessTokenRequired:
      newSubscriptions.length + importSubscriptions.length > 0 ||
      changeSubscriptions.some(({ simcardProductsToAdd }) => simcardProductsToAdd?.length),
    changedSubscriptions: changeSubscriptions.map((change) => validateChange(customer, change)),
    newSubscriptions: newSubscriptions.map((subscription) => validateNew(customer, subscription, true)),
    importedSubscriptions: importSubscriptions.map((subscription) =>
      validateNew(customer, subscription, false),
    ),
  };
}
