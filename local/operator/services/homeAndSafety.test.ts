/** @jest-environment node */
import { amina } from '../people/amina';
import { arne } from '../people/arne';
import { ingrid } from '../people/ingrid';
import { nora } from '../people/nora';
import { operatorForTests, passTime } from '../testOperator';

const operator = operatorForTests();

test('a new speed is checked, ordered and delivered', async () => {
  const { call } = await operator.logIn(arne);
  const id = '61200430';
  const { data: offers } = await call('getAllOffersForSubscription', { params: { subscriptionId: id } });
  const [{ offerId, meta, mainProducts }] = offers.existingTechOffers;
  const products: { productId: string; technologyType: 'FIBER'; constraints: { subscribed: boolean } }[] =
    mainProducts.BB;
  const change = (isWanted: (product: (typeof products)[number]) => boolean) => {
    const { productId = '', technologyType = 'FIBER' as const } = products.find(isWanted) ?? {};
    return {
      params: { id },
      body: {
        subscriptionId: id,
        offerId,
        valueChain: meta.orderProperties.valueChain,
        personals: { email: 'arne@solbakkmyr.example', phoneNumber: '' },
        products: { BB: { productId, technologyType } },
      },
    };
  };
  const errors = async (request: ReturnType<typeof change>) =>
    (await call('fixedorderv1validateChangeOrder', request)).data.validationErrors;
  const readSubscription = async () =>
    (await call('fixedsubscriptionv2getFixedSubscription', { params: { subscriptionId: id } })).data;

  expect(await errors(change(({ constraints }) => constraints.subscribed))).toEqual([
    'You have this speed already.',
  ]);
  const faster = change(({ productId }) => productId === '64103');
  expect(await errors(faster)).toEqual([]);
  const { data: order } = await call('placeChangeOrder', faster);
  expect(order.orderSuccessful).toBe(true);
  expect((await call('placeChangeOrder', faster)).data).toMatchObject({ orderSuccessful: false });
  const readOrder = async () => (await call('findSubscriptionOrders')).data[0];
  expect(await readOrder()).toMatchObject({ orderId: order.orderId, orderStatus: 'ACTIVE_ORDER' });
  expect(await readSubscription()).toMatchObject({ speed: { down: 250 } });
  passTime(20);
  expect(await readSubscription()).toMatchObject({
    speed: { down: 500 },
    mainProduct: { prices: { MONTHLY_DISCOUNTED_PRICE: { amount: 449.5 } } },
  });
  expect(await readOrder()).toMatchObject({ orderId: order.orderId, orderStatus: 'COMPLETED' });
});

test('a new speed of wireless broadband changes the price of its number too', async () => {
  const { call } = await operator.logIn(arne);
  const order = {
    subscriptionId: '61200432',
    offerId: 'offer-FMBB',
    valueChain: 'FTV' as const,
    personals: { email: 'arne@solbakkmyr.example', phoneNumber: '' },
    products: { BB: { productId: '64201', technologyType: 'FMBB' as const } },
  };
  await call('placeChangeOrder', { params: { id: order.subscriptionId }, body: order });
  passTime(20);
  const { data } = await call('getPrices', { params: { endUserId: '49070125' } });
  expect(data.prices).toContainEqual({ type: 'MONTHLY_ACTUAL_PRICE', price: 549 });
});

test('the newer platform changes a speed too', async () => {
  const { call } = await operator.logIn(arne);
  const [{ subscriptionIdentifier }] = (await call('getMySubscriptions')).data;
  const order = (productOfferId: number) =>
    call('submitMyChangeOrder', {
      body: {
        accessType: 'FIBER',
        subscriptionIdentifier,
        subscriptionProduct: { productOfferId, parameters: [] },
      },
    });
  expect((await order(64101)).status).toBe(409);
  expect((await order(64102)).status).toBe(200);
  expect((await order(64103)).status).toBe(409);
  passTime(15);
  expect((await call('getMySubscriptions')).data[0].subscriptionProduct.productOfferId).toBe(64102);
});

test('leaks are archived; addresses are verified by their code and taken off the watch', async () => {
  const { call } = await operator.logIn(ingrid);
  const status = async () => (await call('status')).data;
  const leaks = async (read: boolean) =>
    (await call('getLeakedAssetsByDomain', { query: { read: String(read) } })).data;
  expect(await status()).toEqual({ hasAssets: true, hasUnverifiedAssets: true, hasUnreadBreaches: true });

  const unread = await leaks(false);
  for (const { matchIds, assetIndexes } of unread.domains)
    for (const index of assetIndexes) expect(unread.assets[index].matchIds).toEqual(matchIds);
  const archived = (await leaks(true)).domains.length;
  const matchIds = unread.domains.flatMap((domain: { matchIds: string[] }) => domain.matchIds);
  await call('acknowledgeMatch', { body: { matchIds, isRead: true } });
  expect((await leaks(false)).domains).toEqual([]);
  expect((await leaks(true)).domains).toHaveLength(archived + unread.domains.length);

  expect((await call('verifyAssetOwnership', { body: { token: '000000' } })).status).toBe(400);
  await call('verifyAssetOwnership', { body: { token: 'K4V2' } });
  expect(await status()).toEqual({ hasAssets: true, hasUnverifiedAssets: false, hasUnreadBreaches: false });
  expect((await call('addAsset', { body: { type: 'Email', value: 'ingrid@' } })).status).toBe(400);

  for (const { id } of (await call('getAssets')).data) await call('deleteAsset', { params: { assetId: id } });
  expect((await call('getAllLeakedAssets')).data).toEqual({ assets: [] });
});

test('a fraud insurance is among the agreements until it is cancelled', async () => {
  const { call } = await operator.logIn(ingrid);
  const insurance = async () => (await call('getAgreements')).data.inventory.idTheftInsurance;
  expect(await insurance()).toMatchObject({ id: 78558, status: 'ORDERING' });
  await call('deleteConsumerProduct', { params: { subscriptionId: 'S700502' } });
  passTime(3);
  expect(await insurance()).toBeUndefined();
});

test('a changed insurance shows wherever the device does', async () => {
  const { call } = await operator.logIn(nora);
  const readInsurances = async () =>
    (await call('findInsuranceSubscriptionsForLoggedInUser')).data.insurances;
  const [{ hardware }] = await readInsurances();
  const change = (newInsuranceProductId: number) => ({
    params: { imei: hardware.imei },
    body: { newInsuranceProductId },
  });
  expect((await call('validateInsuranceProductChange', change(81001))).status).toBe(409);
  expect((await call('submitInsuranceProductChange', change(81011))).status).toBe(204);
  expect((await readInsurances())[0].product.productId).toBe(81011);
  const { data: handsets } = await call('getHandsets');
  expect(handsets[0].handset.insurances).toMatchObject([{ insuranceId: 81011 }]);
});

test('the employer pays its share of each level, the employee the rest', async () => {
  const { call } = await operator.logIn(amina);
  const params = { subscriptionId: '14180230', deductionId: '70412' };
  const { data } = await call('getDeductionDetail', { params });
  const amounts = data.deductionDetails.map((level: { deductionAmount: number }) => level.deductionAmount);
  expect(amounts).toEqual([0, 149, 80, 65]);
  expect(data.totalDeductionAmount).toBe(294);
  const { data: level } = await call('getUsersInvoiceDetails', { params: { ...params, levelId: '2' } });
  expect(level).toMatchObject({ invoiceAmount: 349, businessPaysAmount: 200, deductionAmount: 149 });
});

test('security messages are switched off for one number, and come in pages', async () => {
  const { call } = await operator.logIn(amina);
  const isOn = async (number: string) =>
    (await call('getUserStatus', { params: { phoneNumber: number } })).data.notificationSubscriptions[0].isOn;
  expect([await isOn('tel:4744180230'), await isOn('tel:4744180240')]).toEqual([true, false]);
  await call('enableDisableUser', {
    params: { phoneNumber: '4744180230' },
    body: { notificationSubscriptions: [{ type: 'MMS', isOn: false }] },
  });
  expect(await isOn('tel:4744180230')).toBe(false);

  const count = async (page: number) =>
    (
      await call('getMessages_2', {
        query: {
          page: String(page),
          sizePerPage: '10',
          read: 'true',
          sourceSystem: 'RUZA_VELTRUM',
          msisdn: '4744180230',
        },
      })
    ).data.length;
  const { totalMessages } = (await call('getUserStatus', { params: { phoneNumber: '4744180230' } })).data;
  expect([await count(0), await count(1), await count(2)]).toEqual([10, totalMessages - 10, 0]);
});
