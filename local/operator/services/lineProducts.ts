import { later } from '../api/later';
import { refuse } from '../api/refuse';
import { findExtra } from '../catalogue/extras';
import { type Line, makeProduct } from '../people/build/line';
import type { PersonData } from '../people/PersonData';
import { findLine } from './findLine';

interface Change {
  number: string;
  inventoryProductId: string;
}

const finishChange = later('finishProductChange', (customer, { number, inventoryProductId }: Change) => {
  const line = findLine(customer, number);
  const product = line.products.find(({ order }) => order.inventoryProductId === inventoryProductId);
  if (product?.order.status === 'REMOVE_CANCEL')
    line.products = line.products.filter((other) => other !== product);
  else if (product) product.order.status = 'NO_CHANGE';
});

type Product = Line['products'][number];

function change(customer: PersonData, line: Line, { order }: Product, status: Product['order']['status']) {
  order.status = status;
  finishChange(2, customer, {
    number: line.subscription.msisdn,
    inventoryProductId: order.inventoryProductId,
  });
}

const isLeaving = ({ order }: Product) => order.status === 'REMOVE_CANCEL';

/** What a user pays for is delivered by the payment, not by an order. */
export function refuseUnpaid(productId: number) {
  if (findExtra(productId)?.family.isPaidPrivately)
    throw refuse(409, 409, 'The product has to be paid by the user');
}

/** Orders an extra for a subscription. Of products that exclude each other, the new one replaces the old one. */
export function addProduct(customer: PersonData, line: Line, productId: number) {
  const { extra, family } = findExtra(productId) ?? {};
  const owned = line.products.filter((product) => product.productId === productId);
  // What is paid once can be bought again.
  if (owned.some((product) => !isLeaving(product)) && !extra?.once)
    throw refuse(409, 50, 'The subscription has the product already');
  if (family?.isChoice)
    for (const other of line.products)
      if (family.extras.some(({ id }) => id === other.productId) && !isLeaving(other))
        change(customer, line, other, 'REMOVE_CANCEL');
  const product = makeProduct(productId, new Date());
  // A subscription may have the same extra several times, each with an inventory id of its own.
  const highest = Math.max(0, ...owned.map(({ order }) => Number(order.inventoryProductId)));
  if (highest) product.order.inventoryProductId = String(highest + 1);
  line.products.push(product);
  change(customer, line, product, 'NEW_OPEN');
}

/** Cancels an extra, or the extra SIM card with this inventory id. */
export function removeProduct(customer: PersonData, line: Line, inventoryProductId: number) {
  const sim = line.sims.find(
    (card) => card.type !== 'MAIN' && card.inventoryProductId === inventoryProductId,
  );
  const product = line.products.find(({ order }) => order.inventoryProductId === String(inventoryProductId));
  if (!sim && !product) throw refuse(404, 404, 'The subscription does not have the product');
  if (sim) line.sims = line.sims.filter((card) => card !== sim);
  if (product && !isLeaving(product)) change(customer, line, product, 'REMOVE_CANCEL');
}
