import { randomUUID } from 'node:crypto';
import type { OrderStatusResponseOrderStatus } from '@/api-client/value-sets';
import { later } from '../api/later';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import { askForPayment, findPayment, whenSettled } from '../payments';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';
import { findLine } from './findLine';
import { addProduct } from './lineProducts';
import { findPrepaidAccount, topUp } from './prepaidAccount';

/** A top-up or an extra that is paid in the payment app; its payment has the same id. */
export interface PaymentOrder {
  id: string;
  msisdn: string;
  status: OrderStatusResponseOrderStatus;
  amount: number;
  /** None for a top-up. */
  productIds: number[];
  /** The payment app's reason for a refusal. */
  errorCode?: number;
}

const smallest = 100;
const largest = 1000;
const largestBalance = 10_000;

function deliver(customer: PersonData, { id, msisdn, amount, productIds }: PaymentOrder) {
  if (productIds.length) {
    const line = findLine(customer, msisdn);
    for (const productId of productIds) addProduct(customer, line, productId);
  } else {
    // The number may have another plan by now.
    checkTopUp(customer, msisdn, amount);
    topUp(customer, msisdn, amount);
  }
  const invoiceId = String(900_000_000 + (Number.parseInt(id.slice(0, 6), 16) % 99_999_999));
  customer.mobileInvoices.vippsReceipts.unshift({ invoiceId, invoiceDate: new Date(), amount });
}

const finishOrder = later('finishPaymentOrder', (customer, id: string) => {
  const order = customer.paymentOrders.find((placed) => placed.id === id);
  if (order?.status !== 'MONEY_RESERVED') return;
  try {
    if (findPayment(customer, id)?.outcome === 'undelivered') throw new Error('As the customer chose');
    deliver(customer, order);
    order.status = 'COMPLETE_SUCCESS';
  } catch {
    // What can't be delivered isn't charged either.
    order.status = 'COMPLETE_FAILED';
  }
});

const statuses = {
  paid: 'MONEY_RESERVED',
  undelivered: 'MONEY_RESERVED',
  cancelled: 'COMPLETE_CANCELLED',
  declined: 'COMPLETE_FAILED',
  expired: 'CANCELLED',
} as const;

whenSettled('order', (customer, { id, outcome }) => {
  const order = customer.paymentOrders.find((placed) => placed.id === id);
  if (!order || !outcome) return;
  order.status = statuses[outcome];
  if (outcome === 'declined') order.errorCode = 41;
  if (order.status === 'MONEY_RESERVED') finishOrder(3, customer, id);
});

function checkTopUp(customer: PersonData, msisdn: string, amount: number) {
  if (!findLine(customer, msisdn).subscription.isPrepaid)
    throw refuse(409, 409007, 'The number has no active prepaid subscription');
  if (!(amount >= smallest && amount <= largest))
    throw refuse(400, 400, `Between ${smallest} and ${largest} kroner can be topped up`);
  if (findPrepaidAccount(customer, msisdn).balance + amount > largestBalance)
    throw refuse(409, 409, `The balance can't exceed ${largestBalance} kroner`);
}

on('createNewOrder', ({ customer, body }) => {
  const { msisdn } = findLine(customer, body.msisdn).subscription;
  const isTopUp = body.type === 'PREPAID_TOPUP';
  if (isTopUp) checkTopUp(customer, msisdn, body.amount);
  const id = randomUUID();
  // Only the link back tells the price of an extra.
  const amount = isTopUp ? body.amount : Number(/[?&]price=([\d.]+)/.exec(body.fallback)?.[1] ?? 0);
  const link = body.fallback.replace('{orderId}', id);
  const { page } = askForPayment(customer, {
    id,
    purpose: 'order',
    title: isTopUp
      ? both('Påfyll kontantkort', 'Prepaid top-up')
      : both('Tilleggstjeneste', 'Add-on service'),
    amount,
    paidLink: link,
    cancelledLink: link,
  });
  const productIds = isTopUp ? [] : body.products.map(({ productId }) => productId);
  customer.paymentOrders.push({ id, msisdn, status: 'STARTED', amount, productIds });
  return { orderId: id, paymentURL: page };
});

on('getOrderStatus', ({ customer, params }) => {
  const order = customer.paymentOrders.find(({ id }) => id === params.orderId);
  return { orderStatus: order?.status ?? 'NOT_FOUND', errorCode: order?.errorCode };
});

on('deleteOrder', ({ customer, params }) => {
  const order = customer.paymentOrders.find(({ id }) => id === params.orderId);
  if (!order) throw notFound('The order');
  if (order.status !== 'STARTED') throw refuse(409, 409, 'The order is paid or cancelled already');
  customer.paymentOrders = customer.paymentOrders.filter((other) => other !== order);
  customer.payments = customer.payments.filter(({ id }) => id !== order.id);
});
