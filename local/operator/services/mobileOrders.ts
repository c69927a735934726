import { max } from 'date-fns';
import { changeTime } from '@/api-client/changeTime';
import type { SimCardParameters, ValidatedSubscription } from '@/api-client/services/mobile-order/types';
import { checkLevel } from '../api/access';
import { later } from '../api/later';
import { on } from '../api/on';
import { refuse } from '../api/refuse';
import { extrasOfPlan, findExtra } from '../catalogue/extras';
import { findPlan, planPrices } from '../catalogue/plans';
import { type Line, makeLine, planFacts } from '../people/build/line';
import { makeMobileOrder } from '../people/build/mobileOrder';
import { makeSim } from '../people/build/sim';
import type { PersonData } from '../people/PersonData';
import { knownCustomers } from './customers';
import { findLine, numberOf } from './findLine';
import { addProduct, removeProduct } from './lineProducts';
import { portingDates } from './newNumbers';
import { planDiscounts } from './planDiscounts';
import { findUser, type SentChange, type SentNew, validateOrder } from './validateOrder';

on('validateOrderUsingPOST', ({ customer, body }) => validateOrder(customer, body));

interface PlanPrice {
  discounted?: number;
  campaign?: string;
}

/** What the customer was told that the plan costs. */
function findPrice({ productChanges = [] }: ValidatedSubscription = {}): PlanPrice {
  const plan = productChanges.find(
    ({ productCategory, action }) => productCategory === 'SUBSCRIPTION' && action === 'NEW',
  );
  const { discountedPrice, campaign } = plan?.prices?.[0] ?? {};
  return { discounted: discountedPrice, campaign: campaign?.campaignName };
}

function setPrice(line: Line, planId: number, { discounted, campaign }: PlanPrice) {
  const { plan } = findPlan(planId);
  const price = discounted ?? plan.monthlyPrice;
  line.prices = planPrices(plan, price);
  line.subscription.totalPrice = { totalPrice: price, totalMonthlyPrice: price };
  const discountType = planDiscounts.find(({ name }) => name === campaign)?.type ?? 'NONE';
  line.campaigns = campaign ? [{ campaignName: campaign, discountType, productId: planId }] : [];
}

interface NewPlan {
  number: string;
  plan: number;
  price: PlanPrice;
}
const changePlan = later('changePlan', (customer, { number, plan, price }: NewPlan) => {
  const line = findLine(customer, number);
  // These two go: `planFacts` names a quota only if the new plan has one, and only prepaid numbers have a call circle.
  const { dataQuotaType, prepaidCallCircle, ...subscription } = line.subscription;
  const facts = planFacts(plan);
  line.subscription = { ...subscription, ...facts };
  line.terminationFee = undefined;
  setPrice(line, plan, price);
  const isOwned = (id: number) => line.products.some(({ productId }) => productId === id);
  for (const id of extrasOfPlan(facts)) if (!isOwned(id)) addProduct(customer, line, id);
});

interface Opening {
  number: string;
  plan: number;
  isEsim: boolean;
  userId: string;
  price: PlanPrice;
}
const openLine = later('openLine', (customer, { number, plan, isEsim, userId, price }: Opening) => {
  const order = customer.mobileOrders.find(({ msisdn }) => msisdn === number);
  const esim = order?.simCards?.[0]?.eSimProfile?.status ?? 'RELEASED';
  customer.mobileOrders = customer.mobileOrders.filter((other) => other !== order);
  const line = makeLine({
    number,
    plan,
    self: customer.profile,
    user: knownCustomers(customer).find((known) => known.userId === userId) ?? customer.profile,
    sims: [makeSim(number, { productionDate: new Date(), ...(isEsim && { esim }) })],
    usage: { gigabytes: 0, calls: 0, texts: 0, pictures: 0 },
  });
  setPrice(line, plan, price);
  customer.lines.push(line);
});

/** Cards that share the subscription get numbers of their own, after the highest. */
function addSim(line: Line, { productId, parameters }: { productId: string; parameters: SimCardParameters }) {
  const highest = Math.max(...line.sims.map(({ msisdn }) => Number(msisdn)));
  const isData = findExtra(Number(productId))?.extra.simType === 'Multi-SIM Data';
  line.sims.push(
    makeSim(String(highest + 1), {
      type: isData ? 'DATACARD1' : 'TWIN',
      productionDate: new Date(),
      ...(parameters.formFactor === 'E_SIM' && { esim: 'RELEASED' }),
    }),
  );
}

function change(customer: PersonData, wanted: SentChange, validated?: ValidatedSubscription) {
  const line = findLine(customer, wanted.msisdn);
  const [main] = line.sims;
  if (wanted.mainSimcardProduct?.formFactor === 'E_SIM' && main) main.esim = 'RELEASED';
  for (const card of wanted.simcardProductsToAdd ?? []) addSim(line, card);
  for (const { inventoryProductId } of wanted.addonProductsToRemove ?? [])
    removeProduct(customer, line, Number(inventoryProductId));
  if (wanted.subscriptionProductId)
    changePlan(changeTime - 1, customer, {
      number: line.subscription.msisdn,
      plan: Number(wanted.subscriptionProductId),
      price: findPrice(validated),
    });
}

function open(customer: PersonData, order: SentNew, validated?: ValidatedSubscription, importedAt?: Date) {
  const facts = {
    number: numberOf(order.msisdn),
    plan: Number(order.subscriptionProductId),
    isEsim: order.mainSimcardProduct.formFactor === 'E_SIM',
  };
  customer.mobileOrders.push(makeMobileOrder({ ...facts, importedAt }));
  const seconds = importedAt ? (importedAt.getTime() - Date.now()) / 1000 : changeTime - 1;
  openLine(seconds, customer, {
    ...facts,
    userId: findUser(customer, order).userId,
    price: findPrice(validated),
  });
}

on('createOrderUsingPOST', ({ customer, body, level }) => {
  const results = validateOrder(customer, body);
  if (results.bankIdAccessTokenRequired) checkLevel(level);
  const all = [results.changedSubscriptions, results.newSubscriptions, results.importedSubscriptions].flat();
  if (all.some(({ validationErrors }) => validationErrors))
    throw refuse(409, 409, 'The order holds something that can’t be ordered');
  const { changedSubscriptions, newSubscriptions, importedSubscriptions } = results;
  for (const [index, wanted] of body.changeSubscriptions.entries())
    change(customer, wanted, changedSubscriptions[index]);
  for (const [index, order] of (body.newSubscriptions ?? []).entries())
    open(customer, order, newSubscriptions[index]);
  for (const [index, order] of (body.importSubscriptions ?? []).entries()) {
    const importedAt = max([new Date(order.importInfo.importDateAndTime), portingDates()[0]]);
    open(customer, order, importedSubscriptions[index], importedAt);
  }
});
