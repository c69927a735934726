/** @jest-environment node */
import { amina } from '../people/amina';
import { arne } from '../people/arne';
import { gudrun } from '../people/gudrun';
import { nora } from '../people/nora';
import { sander } from '../people/sander';
import { operatorForTests, passTime } from '../testOperator';

const operator = operatorForTests();

type Phone = Awaited<ReturnType<typeof operator.logIn>>;
const settle = ({ request }: Phone, page: string, outcome: string) =>
  request(new URL(page).pathname, { method: 'POST', body: new URLSearchParams({ outcome }).toString() });

const invoiceId = '410200277';
const kid = `00${invoiceId}4`;
const paymentOf = (amount: string) => ({
  body: { kid, amount, paymentDescription: 'Mobil', successRedirect: 'a:', cancelRedirect: 'b:' },
});

test('an invoice is paid once, and closed when the money has come', async () => {
  const phone = await operator.logIn(nora);
  const start = async (amount = 'NOK 512.50') => phone.call('startPayment', paymentOf(amount));
  const statuses = async () =>
    (await phone.call('getPaymentByKid', { params: { kid } })).data.map(
      ({ status }: { status: string }) => status,
    );
  const readInvoice = async () =>
    (await phone.call('getAllTransactionsForACustomer')).data.invoices.find(
      (invoice: { invoiceId: string }) => invoice.invoiceId === invoiceId,
    );

  expect((await start('512.50')).status).toBe(400);
  expect((await start('NOK 600.00')).status).toBe(409);
  const { data: abandoned } = await start();
  const { data: second } = await start();
  expect(await statuses()).toEqual(['STARTED']);
  // Paying on the page that was left behind has no effect.
  await settle(phone, abandoned.paymentPage, 'paid');
  expect(await statuses()).toEqual(['STARTED']);

  await settle(phone, second.paymentPage, 'paid');
  expect(await statuses()).toEqual(['IN_PROGRESS']);
  expect((await start()).status).toBe(409);
  expect(await readInvoice()).toMatchObject({ status: 'PARTIALLY_PAID', remainingAmount: 512.5 });
  passTime(10);
  expect(await statuses()).toEqual(['CLOSED']);
  expect(await readInvoice()).toMatchObject({ status: 'CLOSED', remainingAmount: 0 });
});

const topUp = (amount: number, msisdn = '4743221060') => ({
  body: {
    type: 'PREPAID_TOPUP' as const,
    msisdn,
    amount,
    fallback: 'dozezizuvar://vipps-receiver?orderId={orderId}&corporate=false',
  },
});

test('a top-up reaches the balance, the history and the receipts', async () => {
  const phone = await operator.logIn(sander);
  const params = { endUserId: 'tel:4743221060' };
  const balance = async () => (await phone.call('getPrepaidBalance', { params })).data.balance;
  const statusOf = async (orderId: string) =>
    (await phone.call('getOrderStatus', { params: { orderId } })).data.orderStatus;
  const before = await balance();

  expect((await phone.call('createNewOrder', topUp(50))).status).toBe(400);
  const { data: given } = await phone.call('createNewOrder', topUp(300));
  await settle(phone, given.paymentURL, 'cancelled');
  expect(await statusOf(given.orderId)).toBe('COMPLETE_CANCELLED');

  const { data } = await phone.call('createNewOrder', topUp(300));
  const returned = await settle(phone, data.paymentURL, 'paid');
  expect(await returned.text()).toContain(`vipps-receiver?orderId=${data.orderId}&`);
  expect(await statusOf(data.orderId)).toBe('MONEY_RESERVED');
  expect((await phone.call('deleteOrder', { params: data })).status).toBe(409);
  expect(await balance()).toBe(before);
  passTime(5);
  expect(await statusOf(data.orderId)).toBe('COMPLETE_SUCCESS');
  expect(await balance()).toBe(before + 300);
  const { data: history } = await phone.call('getPrepaidHistory', { params });
  expect(history[0]).toMatchObject({ paidAmount: 300 });
  const { data: transactions } = await phone.call('getAllTransactionsForACustomer');
  expect(transactions.vippsReceipts[0]).toMatchObject({ amount: 300 });
});

test.each([
  ['declined', { orderStatus: 'COMPLETE_FAILED', errorCode: 41 }],
  ['expired', { orderStatus: 'CANCELLED' }],
  ['undelivered', { orderStatus: 'COMPLETE_FAILED' }],
])('an order that ends as %s adds nothing to the balance', async (outcome, expected) => {
  const phone = await operator.logIn(sander);
  const { data } = await phone.call('createNewOrder', topUp(300));
  await settle(phone, data.paymentURL, outcome);
  passTime(5);
  expect((await phone.call('getOrderStatus', { params: data })).data).toEqual(expected);
  const params = { endUserId: 'tel:4743221060' };
  expect((await phone.call('getPrepaidBalance', { params })).data.balance).toBe(143.5);
});

test('a deleted order cannot be paid any more, and only prepaid numbers are topped up', async () => {
  const phone = await operator.logIn(sander);
  const { data } = await phone.call('createNewOrder', topUp(200));
  expect((await phone.call('deleteOrder', { params: data })).status).toBe(204);
  expect((await settle(phone, data.paymentURL, 'paid')).status).toBe(404);
  const { call } = await operator.logIn(amina);
  expect((await call('createNewOrder', topUp(200, '4744180230'))).data.errorCode).toBe(409007);
});

test('a prepaid number that gets a plan has no call circle any more, and a top-up under way is given back', async () => {
  const phone = await operator.logIn(sander);
  const { data } = await phone.call('createNewOrder', topUp(200));
  const changeSubscriptions = [{ msisdn: '43221060', subscriptionProductId: '55102' }];
  await phone.call('createOrderUsingPOST', { body: { changeSubscriptions } });
  passTime(5);
  await settle(phone, data.paymentURL, 'paid');
  passTime(5);
  expect((await phone.call('getOrderStatus', { params: data })).data.orderStatus).toBe('COMPLETE_FAILED');
  const params = { endUserId: 'tel:4743221060' };
  const { data: subscription } = await phone.call('getMobileSubscription', { params });
  expect(subscription).toMatchObject({ name: 'Skedra 15 GB' });
  expect(subscription).not.toHaveProperty('prepaidCallCircle');
});

test('of private data that is ordered twice, only the last agreement can be approved', async () => {
  const phone = await operator.logIn(amina);
  const key = { msisdn: '4744180230', productOfferId: 79102 };
  const body = { ...key, detailsUrl: 'a:', redirectUrl: 'b:?price=149', isVippsApp: true };
  const query = { ...key, productOfferId: '79102' };
  const { data: first } = await phone.call('createAgreement', { body });
  await phone.call('cancelAgreement', { query });
  await settle(phone, first.vippsUrl, 'paid');
  expect((await phone.call('getAgreement', { query })).data.status).toBe('STOPPED');
  const { data: second } = await phone.call('createAgreement', { body });
  await settle(phone, second.vippsUrl, 'paid');
  expect((await phone.call('getAgreement', { query })).data.status).toBe('ACTIVE');
});

test('a payment is postponed once, for a fee', async () => {
  const { call } = await operator.logIn(arne);
  const read = async () =>
    (await call('getTransactions', { query: { transactionTypes: 'INVOICE,CREDIT_NOTE' } })).data;
  const [invoice] = await read();
  const params = { invoiceId: String(invoice.invoiceId) };
  const { data: offer } = await call('getDeferral', { params });
  expect((await call('deferInvoice', { params })).status).toBe(204);
  expect((await call('deferInvoice', { params })).status).toBe(409);
  expect((await read())[0]).toMatchObject({
    status: 'POSTPONED',
    newDueDate: offer.newDueDate,
    remainingAmount: invoice.remainingAmount + offer.adminFee,
  });
});

test('an overdue invoice is postponed to a day that is still to come', async () => {
  const { call } = await operator.logIn(gudrun);
  const { data } = await call('getInvoiceDeferralInformationByBelmoId', {
    params: { invoiceId: '449900085' },
  });
  expect(Date.parse(data.newDueDate)).toBeGreaterThan(Date.now());
});

test('transactions are chosen by their types, repeated as the app sends them', async () => {
  const { request } = await operator.logIn(arne);
  const count = async (query: string) =>
    (await (await request(`/api/fixed-invoice/v1/transactions?${query}`)).json()).length;
  const [invoices, notes] = ['transactionTypes=INVOICE', 'transactionTypes=CREDIT_NOTE'];
  expect(await count(notes)).toBe(2);
  expect(await count(`${invoices}&${notes}`)).toBe((await count(invoices)) + 2);
});

test('the document of an invoice is a sound PDF', async () => {
  const { request } = await operator.logIn(nora);
  const response = await request(`/api/invoices/v1/invoices/${invoiceId}/pdf`);
  const pdf = Buffer.from(await response.arrayBuffer()).toString('latin1');
  expect(response.headers.get('content-type')).toBe('application/pdf');
  expect(pdf).toContain('(Nora Fjellvikås)');
  const table = Number(/startxref\n(\d+)/.exec(pdf)?.[1]);
  expect(pdf.slice(table, table + 4)).toBe('xref');
  const offsets = [...pdf.matchAll(/^(\d{10}) 00000 n/gm)].map(([, offset]) => Number(offset));
  expect(offsets.map((offset) => pdf.slice(offset, offset + 7))).toEqual(
    [1, 2, 3, 4, 5].map((id) => `${id} 0 obj`),
  );
});
