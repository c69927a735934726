import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import { findExtra } from '../catalogue/extras';
import { askForPayment, findPayment, whenSettled } from '../payments';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';
import { findLine, numberOf } from './findLine';
import { addProduct, removeProduct } from './lineProducts';

function findAgreement(
  { employeePayments }: PersonData,
  query: { msisdn?: string; productOfferId?: string },
) {
  const agreement = employeePayments
    .filter(
      ({ msisdn, productOfferId }) =>
        msisdn === numberOf(query.msisdn ?? '') && productOfferId === Number(query.productOfferId),
    )
    .at(-1);
  if (!agreement) throw notFound('The payment agreement');
  return agreement;
}

on('getAgreement', ({ customer, query }) => {
  const { msisdn, paymentId, ...agreement } = findAgreement(customer, query);
  return agreement;
});

whenSettled('agreement', (customer, { id, outcome }) => {
  const agreement = customer.employeePayments.find(({ paymentId }) => paymentId === id);
  if (!agreement) return;
  agreement.status = outcome === 'paid' ? 'ACTIVE' : 'REJECTED';
  if (outcome === 'paid')
    addProduct(customer, findLine(customer, agreement.msisdn), agreement.productOfferId);
});

on('createAgreement', ({ customer, body }) => {
  const { subscription, products } = findLine(customer, body.msisdn);
  if (!subscription.isCorporate) throw refuse(409, 409, 'The subscription is not paid by an employer');
  if (products.some(({ productId }) => productId === body.productOfferId))
    throw refuse(409, 50, 'The subscription has the product already');
  const price = Number(/[?&]price=([\d.]+)/.exec(body.redirectUrl)?.[1] ?? 0);
  const { payment, page } = askForPayment(customer, {
    purpose: 'agreement',
    title: both('Privat tilleggstjeneste', 'Private add-on service'),
    amount: price,
    paidLink: body.redirectUrl,
    cancelledLink: body.redirectUrl,
  });
  customer.employeePayments.push({
    msisdn: subscription.msisdn,
    productOfferId: body.productOfferId,
    productOfferName:
      findExtra(body.productOfferId)?.extra.name ?? both('Privat tilleggstjeneste', 'Private extra'),
    status: 'PENDING',
    vippsAgreementId: `agr-${payment.id}`,
    paymentId: payment.id,
  });
  return { vippsUrl: page };
});

on('cancelAgreement', ({ customer, query }) => {
  const agreement = findAgreement(customer, query);
  agreement.status = 'STOPPED';
  // One that was never approved can't be paid any more.
  const payment = findPayment(customer, agreement.paymentId);
  if (payment) payment.outcome ??= 'cancelled';
  const line = findLine(customer, agreement.msisdn);
  const product = line.products.find(({ productId }) => productId === agreement.productOfferId);
  if (product) removeProduct(customer, line, Number(product.order.inventoryProductId));
});
