import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import { askForPayment, findPayment } from '../payments';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';
import { findLine, numberOf } from './findLine';

function findAgreement(
  { employeePayments }: PersonData,
  query: { msisdn?: string; productOfferId?: string },
) {
  const agreement = employeePayments.findLast(
    ({ msisdn, productOfferId }) =>
      msisdn === numberOf(query.msisdn ?? '') && productOfferId === Number(query.productOfferId),
  );
  if (!agreement) throw notFound('The payment agreement');
  return agreement;
}

const statuses = { paid: 'ACTIVE', cancelled: 'REJECTED' } as const;

on('getAgreement', ({ customer, query }) => {
  const { msisdn, paymentId, ...agreement } = findAgreement(customer, query);
  const outcome = findPayment(customer, paymentId)?.outcome;
  return {
    ...agreement,
    status: outcome && agreement.status === 'PENDING' ? statuses[outcome] : agreement.status,
  };
});

on('createAgreement', ({ customer, body }) => {
  const { subscription } = findLine(customer, body.msisdn);
  if (!subscription.isCorporate) throw refuse(409, 409, 'The subscription is not paid by an employer');
  const title = both('Privat tilleggstjeneste', 'Private extra');
  const price = Number(/[?&]price=([\d.]+)/.exec(body.redirectUrl)?.[1] ?? 0);
  const { payment, page } = askForPayment(customer, {
    title: 'Privat tilleggstjeneste',
    amount: price,
    paidLink: body.redirectUrl,
    cancelledLink: body.redirectUrl,
  });
  customer.employeePayments.push({
    msisdn: subscription.msisdn,
    productOfferId: body.productOfferId,
    productOfferName: title,
    status: 'PENDING',
    vippsAgreementId: `agr-${payment.id}`,
    paymentId: payment.id,
  });
  return { vippsUrl: page };
});

on('cancelAgreement', ({ customer, query }) => {
  findAgreement(customer, query).status = 'STOPPED';
});
