import { max } from 'date-fns';
import { changeTime } from '@/api-client/changeTime';
import type { SimCardParameters } from '@/api-client/services/mobile-order/types';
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
import { findUser, type SentChange, type SentNew, validateOrder } from './validateOrder';

on('validateOrderUsingPOST', ({ customer, body }) => validateOrder(customer, body));

const changePlan = later('changePlan', (customer, { number, plan }: { number: string; plan: number }) => {
  const line = findLine(customer, number);
  const { dataQuotaType, ...subscription } = line.subscription;
  const facts = planFacts(plan);
  line.subscription = { ...subscription, ...facts };
  line.prices = planPrices(findPlan(plan).plan);
  const isOwned = (id: number) => line.products.some(({ productId }) => productId === id);
  for (const id of extrasOfPlan(facts)) if (!isOwned(id)) addProduct(customer, line, id);
});

interface Opening {
  number: string;
  plan: number;
  isEsim: boolean;
  userId: string;
}
const openLine = later('openLine', (customer, { number, plan, isEsim, userId }: Opening) => {
  const order = customer.mobileOrders.find(({ msisdn }) => msisdn === number);
  const esim = order?.simCards?.[0]?.eSimProfile?.status ?? 'RELEASED';
  customer.mobileOrders = customer.mobileOrders.filter((other) => other !== order);
  customer.lines.push(
    makeLine({
      number,
      plan,
      self: customer.profile,
      user: knownCustomers(customer).find((known) => known.userId === userId) ?? customer.profile,
      sims: [makeSim(number, { productionDate: new Date(), ...(isEsim && { esim }) })],
      usage: { gigabytes: 0, calls: 0, texts: 0, pictures: 0 },
    }),
  );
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

function change(customer: PersonData, wanted: SentChange) {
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
    });
}

function open(customer: PersonData, order: SentNew, importedAt?: Date) {
  const facts = {
    number: numberOf(order.msisdn),
    plan: Number(order.subscriptionProductId),
    isEsim: order.mainSimcardProduct.formFactor === 'E_SIM',
  };
  customer.mobileOrders.push(makeMobileOrder({ ...facts, importedAt }));
  const seconds = importedAt ? (importedAt.getTime() - Date.now()) / 1000 : 8;
  openLine(seconds, customer, { ...facts, userId: findUser(customer, order).userId });
}

on('createOrderUsingPOST', ({ customer, body, level }) => {
  const results = validateOrder(customer, body);
  if (results.bankIdAccessTokenRequired) checkLevel(level);
  const all = [results.changedSubscriptions, results.newSubscriptions, results.importedSubscriptions].flat();
  if (all.some(({ validationErrors }) => validationErrors))
    throw refuse(409, 409, 'The order holds something that can’t be ordered');
  for (const wanted of body.changeSubscriptions) change(customer, wanted);
  for (const order of body.newSubscriptions ?? []) open(customer, order);
  for (const order of body.importSubscriptions ?? [])
    open(customer, order, max([new Date(order.importInfo.importDateAndTime), portingDates()[0]]));
});
