import { later } from '../api/later';
import { refuse } from '../api/refuse';
import { type Line, makeProduct } from '../people/build/line';
import type { PersonData } from '../people/PersonData';
import { findLine } from './findLine';

interface Change {
  number: string;
  inventoryProductId: string;
}
/** The app reads the products again after three seconds. */
const seconds = 2;

const finishChange = later('finishProductChange', (customer, { number, inventoryProductId }: Change) => {
  const line = findLine(customer, number);
  const product = line.products.find(({ order }) => order.inventoryProductId === inventoryProductId);
  if (product?.order.status === 'REMOVE_CANCEL')
    line.products = line.products.filter((other) => other !== product);
  else if (product) product.order.status = 'NO_CHANGE';
});

/** Orders an extra for a subscription. */
export function addProduct(customer: PersonData, line: Line, productId: number) {
  if (line.products.some(({ productId: owned }) => owned === productId))
    throw refuse(409, 50, 'The subscription has the product already');
  const product = makeProduct(productId, new Date());
  product.order.status = 'NEW_OPEN';
  line.products.push(product);
  finishChange(seconds, customer, {
    number: line.subscription.msisdn,
    inventoryProductId: product.order.inventoryProductId,
  });
}

/** Cancels an extra, or the extra SIM card with this inventory id. */
export function removeProduct(customer: PersonData, line: Line, inventoryProductId: number) {
  const sim = line.sims.find(
    (card) => card.type !== 'MAIN' && card.inventoryProductId === inventoryProductId,
  );
  const product = line.products.find(({ order }) => order.inventoryProductId === String(inventoryProductId));
  if (!sim && !product) throw refuse(404, 404, 'The subscription does not have the product');
  if (sim) line.sims = line.sims.filter((card) => card !== sim);
  if (product) {
    product.order.status = 'REMOVE_CANCEL';
    finishChange(seconds, customer, {
      number: line.subscription.msisdn,
      inventoryProductId: product.order.inventoryProductId,
    });
  }
}
