/** @jest-environment node */
import type { MobileProducts } from '@/api-client/services/mobile-product/types';
import type { UnbilledUsageRecord, UsageCounter } from '@/api-client/services/mobile-usage/types';
import { amina } from '../people/amina';
import { ingrid } from '../people/ingrid';
import { mikkel } from '../people/mikkel';
import { nora } from '../people/nora';
import type { Person } from '../people/Person';
import { solveig } from '../people/solveig';
import { operatorForTests, passTime } from '../testOperator';

const operator = operatorForTests();

const line = (number: string) => ({ params: { endUserId: `tel:${number}` } });

test('extra data counts once it is there, and can be bought again', async () => {
  const { call } = await operator.logIn(nora);
  const readPackages = async () => {
    const { data }: { data: UsageCounter[] } = await call(
      'getTrafficCountersWithBothUsageAndCost',
      line('4742130811'),
    );
    return data.filter(({ products = [] }) => products[0]?.productId === 23502).length;
  };
  const body = {
    type: 'CHANGE_ADDON_PRODUCTS' as const,
    msisdn: '4742130811',
    productsToAdd: [{ productId: 23502 }],
  };
  expect(await readPackages()).toBe(1);
  expect((await call('order', { body })).status).toBe(204);
  expect(await readPackages()).toBe(1);
  passTime(3);
  expect(await readPackages()).toBe(2);
});

test('another level of protection replaces the present one', async () => {
  const { call } = await operator.logIn(nora);
  const readLevels = async () => {
    const { data }: { data: MobileProducts } = await call('getAllProducts', line('4742130811'));
    const levels = data.inventory?.find(({ productFamilyId }) => productFamilyId === 787)?.products;
    return levels?.map(({ productId, orders }) => [productId, orders?.[0]?.status]);
  };
  expect(await readLevels()).toEqual([[76962, 'NO_CHANGE']]);
  await call('postProductOrder', { ...line('4742130811'), body: { addProductIds: '54265' } });
  expect(await readLevels()).toEqual([
    [76962, 'REMOVE_CANCEL'],
    [54265, 'NEW_OPEN'],
  ]);
  passTime(3);
  expect(await readLevels()).toEqual([[54265, 'NO_CHANGE']]);
});

test.each([
  ['4742130822', true],
  ['4742130811', false],
])('%s is offered a birthday gift: %s', async (number, isOffered) => {
  const { call } = await operator.logIn(nora);
  const { data }: { data: MobileProducts } = await call('getAllProducts', line(number));
  const offered = data.offers?.flatMap(({ products = [] }) => products.map(({ productId }) => productId));
  expect(offered?.includes(23582)).toBe(isOffered);
});

test('calls and messages add up to their record, and only the user sees them', async () => {
  const { call } = await operator.logIn(nora);
  const readRecords = async (number: string): Promise<UnbilledUsageRecord[]> =>
    (await call('getUnbilledUsageSummaryMonthly', line(number))).data.records;
  const readEvents = (number: string, { headerId = '', text = '', events }: UnbilledUsageRecord) =>
    call('getUnbilledEvents', {
      ...line(number),
      query: { headerId, text, startRow: '0', endRow: String(events) },
    });
  const services = (await readRecords('4742130755')).filter(({ type }) => type === 'OTHER');
  expect(services).toMatchObject([{ events: 2, amount: 39.8 }]);
  for (const record of services) {
    const { data }: { data: { amount: number }[] } = await readEvents('4742130755', record);
    expect(data.map(({ amount }) => amount)).toEqual([19.9, 19.9]);
  }
  const [childs] = await readRecords('4742130822');
  expect(await readEvents('4742130822', childs ?? { type: 'TALK' })).toMatchObject({
    status: 403,
    data: { errorCode: 18 },
  });
});

test('a change of plan tells what it costs, and is made after a while', async () => {
  const { call } = await operator.logIn(nora);
  const change = (plan: number) => ({
    body: { changeSubscriptions: [{ msisdn: '42130755', subscriptionProductId: String(plan) }] },
  });
  const validate = async (plan: number) =>
    (await call('validateOrderUsingPOST', change(plan))).data.changedSubscriptions[0];
  expect((await validate(56122)).validationErrors).toHaveLength(1);
  expect((await validate(55202)).validationErrors).toHaveLength(1);
  expect((await call('createOrderUsingPOST', change(55202))).status).toBe(409);
  expect((await call('createOrderUsingPOST', { body: { changeSubscriptions: [] } })).status).toBe(400);
  const employee = await operator.logIn(amina);
  const employers = { changeSubscriptions: [{ msisdn: '44180230', subscriptionProductId: '55702' }] };
  expect((await employee.call('createOrderUsingPOST', { body: employers })).status).toBe(409);
  expect(await validate(55102)).toMatchObject({
    productChanges: [
      { productName: 'Skedra 15 GB' },
      { productName: 'Hesko Maks', action: 'REMOVED' },
      { productName: 'Tavrel', action: 'NEW' },
      { productName: 'Tavrel+', action: 'REMOVED' },
      { productName: 'Early access to concerts' },
      { productName: 'Skedra 15 GB', action: 'PRICE_CHANGE' },
    ],
    productsThatWillLoseCampaign: [{ productName: 'Ysmer' }],
  });

  const readPlan = async () => (await call('getMobileSubscription', line('4742130755'))).data;
  await call('createOrderUsingPOST', change(55102));
  expect(await readPlan()).toMatchObject({ name: 'Hesko Maks' });
  expect((await call('createOrderUsingPOST', change(55102))).status).toBe(409);
  passTime(5);
  // The family discount stays.
  expect(await readPlan()).toMatchObject({
    name: 'Skedra 15 GB',
    totalPrice: { totalMonthlyPrice: 329 },
    texts: [{ value: 'You choose the amount of data' }, {}],
    classifications: [{ name: 'SAFETY_LEVEL_MEDIUM' }],
  });
});

test('a new plan for a child has the discount for that age', async () => {
  const { call } = await operator.logIn(nora);
  const order = {
    msisdn: '44000001',
    subscriptionProductId: '55202',
    customerReferences: { belmoIdUser: '70000012' },
    mainSimcardProduct: { formFactor: 'E_SIM' as const },
  };
  const body = { changeSubscriptions: [], newSubscriptions: [order] };
  const { data } = await call('validateOrderUsingPOST', { body });
  expect(data.newSubscriptions[0].productChanges[0].prices[0]).toMatchObject({
    originalPrice: 199,
    discountedPrice: 99,
    campaign: { campaignName: 'Under 13' },
  });
});

test('a new number is pending before it is a subscription; one that moves here waits for its day', async () => {
  passTime(0);
  const { call, request } = await operator.logIn(mikkel);
  const { data: reserved } = await call('reserveNumbersUsingGET', {
    query: { amount: '1', productId: '55102' },
  });
  const order = {
    msisdn: reserved.numbers[0].startMsisdn,
    subscriptionProductId: '55102',
    customerReferences: { belmoIdUser: mikkel.belmoid },
    mainSimcardProduct: { formFactor: 'E_SIM' as const },
  };
  const body = { changeSubscriptions: [], newSubscriptions: [order] };
  expect((await call('validateOrderUsingPOST', { body })).data.bankIdAccessTokenRequired).toBe(true);
  const unsure = await operator.logIn(mikkel, 2);
  expect((await unsure.call('createOrderUsingPOST', { body })).data.errorCode).toBe(4012203);
  await call('createOrderUsingPOST', { body });
  expect((await call('createOrderUsingPOST', { body })).status).toBe(409);

  const readStates = async () => {
    const [pending, subscriptions] = [await call('getPendingOrders_1'), await call('getMobileSubscriptions')];
    return [
      pending.data.map(({ orderType }: { orderType: string }) => orderType),
      subscriptions.data.map(({ msisdn }: { msisdn: string }) => msisdn),
    ];
  };
  expect(await readStates()).toEqual([['IMPORT', 'NEW'], []]);
  const { data: validity } = await call('validateNumber', { params: { msisdn: '43960215' } });
  expect(validity.status).toBe('ALREADY_BEING_ORDERED');

  // The eSIM is installed before the number is there, and stays so.
  const { iccId } = (await call('getPendingOrders_1')).data[1].simCards[0];
  const { activationCode } = (
    await call('getESimActivationInfo_1', { params: { msisdn: order.msisdn, iccId } })
  ).data;
  await request('/operator/esims', { method: 'POST', body: activationCode });
  const [, { simCards }] = (await call('getPendingOrders_1')).data;
  expect(simCards[0].eSimProfile.status).toBe('ENABLED');
  passTime(9);
  expect(await readStates()).toEqual([['IMPORT'], [order.msisdn]]);
  const [{ simcards }] = (await call('getMobileSubscriptions')).data;
  expect(simcards[0].esimDetails.status).toBe('ENABLED');
});

test('data abroad is counted once: in a package or by itself', async () => {
  const { call } = await operator.logIn(solveig);
  const { data } = await call('getTrafficCountersWithBothUsageAndCost', line('4742870410'));
  const abroad = data.filter(({ areaZoneType }: { areaZoneType: string }) => areaZoneType === 'ROAMING');
  expect(abroad).toMatchObject([{ counterType: 'EXTRA' }]);
  expect(Math.round(abroad[0].usage.consumed / 1024 ** 2)).toBe(205);
});

/** Buys a package, and reads how data is counted once it is delivered. */
async function buyData(person: Person, msisdn: string, productId: number) {
  const { call } = await operator.logIn(person);
  const body = { type: 'CHANGE_ADDON_PRODUCTS' as const, msisdn, productsToAdd: [{ productId }] };
  expect((await call('order', { body })).status).toBe(204);
  passTime(3);
  return (await call('getTrafficCountersWithBothUsageAndCost', line(msisdn))).data;
}

test('a package doesn’t pay for data that was used abroad before', async () => {
  const data = await buyData(nora, '4742130822', 23551);
  expect(data.filter(({ areaZoneType }: UsageCounter) => areaZoneType === 'ROAMING')).toMatchObject([
    { counterType: 'EXTRA', usage: { consumed: 0 } },
    { counterType: 'PAY_AS_YOU_GO', cost: { consumed: 294 } },
  ]);
});

test('a plan without a limit uses up no package', async () => {
  expect(await buyData(amina, '4744180240', 23502)).toMatchObject([
    { counterType: 'INCLUDED_IN_SUBSCRIPTION' },
    { counterType: 'EXTRA', usage: { consumed: 0 } },
  ]);
});

test('a security package replaces the other one, and is delivered after a while', async () => {
  const { call } = await operator.logIn(ingrid);
  const order = (isValidation: boolean) => ({
    params: { subscriptionId: 'S700501' },
    body: {
      isValidation,
      productOrders: [{ actionType: 'NEW' as const, parameters: [] as [], productOfferId: 78565 }],
    },
  });
  const readPackages = async () =>
    (await call('getSubscribedSubscriptions')).data
      .filter(({ subscribedOffers }: { subscribedOffers: object[] }) => subscribedOffers.length)
      .map((product: { productOfferId: number; subscriptionProduct: { pendingOrder: boolean } }) => [
        product.productOfferId,
        product.subscriptionProduct.pendingOrder,
      ]);
  const { data: effect } = await call('postForProductId', order(true));
  expect(effect).toMatchObject({
    orders: [{ productOfferId: '78565', priceChanges: [{ price: 69 }] }],
    removes: [{ publicName: 'NUVEL' }, {}, {}, {}, {}],
  });
  expect(await readPackages()).toEqual([[78570, false]]);
  await call('postForProductId', order(false));
  expect(await readPackages()).toEqual([[78565, true]]);
  passTime(6);
  expect(await readPackages()).toEqual([[78565, false]]);
});

test('the VPN takes this phone in once there is room', async () => {
  const { call } = await operator.logIn(ingrid);
  const readIds = async (): Promise<string[]> =>
    (await call('vpnv1getDevicesOnCustomerUsingGET')).data.devices.map(
      ({ deviceId }: { deviceId: string }) => deviceId,
    );
  expect((await call('createToken')).status).toBe(409);
  const [deviceId = ''] = await readIds();
  await call('vpnv1deleteDevicesOnCustomerUsingDELETE', { params: { deviceId } });
  expect((await call('createToken')).data.tokenId).toBeTruthy();
  expect(await readIds()).toHaveLength(4);
  expect(await readIds()).not.toContain(deviceId);
});

test('a quiz extends the streak once all is right, and only once', async () => {
  const { call } = await operator.logIn(amina);
  const { data: quiz } = await call('getQuiz');
  const answer = async (rightCount: number) => {
    const challenges = quiz.challenges.map(
      (
        challenge: { challengeId: string; options: { optionId: string; correct: boolean }[] },
        at: number,
      ) => ({
        challengeId: challenge.challengeId,
        selectedOption: challenge.options.find(({ correct }) => correct === at < rightCount)?.optionId ?? '',
      }),
    );
    const { data } = await call('postQuizAnswer', { body: { quizId: quiz.quizId, challenges } });
    const isPassed = data.newRewards.some(({ reward }: { reward: string }) => reward === 'PASS');
    return [isPassed, data.streakableQuiz, data.userProfile.streaks[0].count];
  };
  expect(await answer(2)).toEqual([false, true, 3]);
  expect(await answer(3)).toEqual([true, true, 4]);
  expect(await answer(3)).toEqual([true, false, 4]);
  expect((await call('getUserById_1')).data.streaks[0].count).toBe(4);
});
