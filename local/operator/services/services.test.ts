/** @jest-environment node */
import { amina } from '../people/amina';
import { nora } from '../people/nora';
import { sander } from '../people/sander';
import { operatorForTests } from '../testOperator';

const operator = operatorForTests();

const pin = { 'x-veltrum-barring-pin': '1234' };

test('a blocked SIM card reads as blocked wherever it shows', async () => {
  const { call } = await operator.logIn(nora);
  const barredOnes = async () => {
    const { data: subscription } = await call('getMobileSubscription', {
      params: { endUserId: 'tel:4742130755' },
    });
    const { data: handsets } = await call('getHandsets');
    const cards: { msisdn: string; barringStatus: { barred: boolean } }[][] = [
      subscription.simcards,
      handsets.map((entry: { simCard: object }) => entry.simCard),
    ];
    return cards.map((list) => list.filter((card) => card.barringStatus.barred).map((card) => card.msisdn));
  };
  const twin = { params: { endUserId: 'tel:4742130756' } };
  expect(await barredOnes()).toEqual([['4742130757'], ['4742130757']]);
  expect(await call('addBarrring', twin)).toMatchObject({ status: 403, data: { errorCode: 37 } });
  await call('addBarrring', { ...twin, headers: pin });
  expect(await barredOnes()).toEqual([
    ['4742130756', '4742130757'],
    ['4742130756', '4742130757'],
  ]);
  const otherPin = { 'x-veltrum-barring-pin': '4321' };
  expect(await call('removeBarring', { ...twin, headers: otherPin })).toMatchObject({ status: 403 });
  await call('removeBarring', { ...twin, headers: pin });
  expect(await barredOnes()).toEqual([['4742130757'], ['4742130757']]);
});

test('a change of the call circle is checked, then made', async () => {
  const { call } = await operator.logIn(sander);
  const params = { endUserId: 'tel:4743221060' };
  const change = (add: string[], remove: string[] = []) => ({
    params,
    body: {
      addNumbers: add.map((msisdn) => ({ msisdn })),
      removeNumbers: remove.map((msisdn) => ({ msisdn })),
    },
  });
  const errorOf = async (...numbers: Parameters<typeof change>) =>
    (await call('createAValidationOfOrder', change(...numbers))).data.errors?.[0].error;

  expect(await errorOf(['90000001'])).toBe('NOT_VELTRUM_NUMBER');
  expect(await errorOf(['4743221072'])).toBe('EXISTS_IN_CIRCLE');
  expect(await errorOf([], ['43221071'])).toBe('IN_QUARANTINE');
  expect(await errorOf([], ['43221099'])).toBe('DOES_NOT_EXISTS_IN_CIRCLE');
  expect(await errorOf(['43221080', '43221081'])).toBe('NO_AVAILABLE_SLOT');
  expect(await errorOf(['43221080'])).toBeUndefined();

  await call('postChangeToCallCircle', change(['4743221080'], ['43221072']));
  const { data } = await call('getMobileSubscription', { params });
  expect(data.prepaidCallCircle.numbers.map(({ msisdn }: { msisdn: string }) => msisdn)).toEqual([
    '4743221071',
    '4743221080',
  ]);
});

test('a new contact detail holds once its code was entered', async () => {
  const { call } = await operator.logIn(sander);
  const emailAddress = 'sander+ny@post.example';
  const read = async () => (await call('getContactDetailsWithBelmoIdFromHeader')).data.emailAddress;
  expect((await call('sendEmailVerificationCode', { body: { emailAddress: 'sander' } })).data.errorCode).toBe(
    400004,
  );
  await call('sendEmailVerificationCode', { body: { emailAddress } });
  await call('validateEmailCodeAndUpdateEmailAddress', { body: { emailAddress, code: '000000' } });
  expect(await read()).toBeUndefined();
  await call('validateEmailCodeAndUpdateEmailAddress', { body: { emailAddress, code: '240680' } });
  expect(await read()).toBe(emailAddress);
});

test.each([
  ['paid', 'ACTIVE'],
  ['cancelled', 'REJECTED'],
])('a private extra that was %s is %s', async (outcome, status) => {
  const { call, request } = await operator.logIn(amina);
  const key = { msisdn: '4744180230', productOfferId: 79102 };
  const redirectUrl = 'dozezizuvar://vipps-receiver-employee-payment?price=99&name=</script>';
  const { data } = await call('createAgreement', {
    body: { ...key, detailsUrl: '', redirectUrl, isVippsApp: true },
  });
  const readStatus = async () =>
    (await call('getAgreement', { query: { msisdn: '4744180230', productOfferId: '79102' } })).data.status;
  expect(await readStatus()).toBe('PENDING');

  const page = new URL(data.vippsUrl).pathname;
  expect(await (await request(page)).text()).toContain('99,00');
  const returned = await request(page, { method: 'POST', body: new URLSearchParams({ outcome }).toString() });
  expect(await returned.text()).toContain('vipps-receiver-employee-payment?price=99&name=\\u003c/script>');
  expect(await readStatus()).toBe(status);
  const { data: products } = await call('getAllProducts', { params: { endUserId: 'tel:4744180230' } });
  expect(JSON.stringify(products.inventory).includes('"productId":79102')).toBe(outcome === 'paid');
});

test('an extra is ordered, in place after a while, and cancelled', async () => {
  const { call } = await operator.logIn(nora);
  const twinOrder = { type: 'CHANGE_ADDON_PRODUCTS' as const, msisdn: '4742130756' };
  const { data: handsets } = await call('getHandsets');
  const twin = handsets.find(
    ({ simCard }: { simCard: { msisdn: string } }) => simCard.msisdn === '4742130756',
  ).simCard;
  const productsToRemove = [{ inventoryProductId: twin.inventoryProductId }];
  expect((await call('order', { body: { ...twinOrder, productsToRemove } })).status).toBe(204);
  expect((await call('getHandsets')).text).not.toContain('"msisdn":"4742130756"');

  const body = {
    type: 'CHANGE_ADDON_PRODUCTS' as const,
    msisdn: '4742130755',
    productsToAdd: [{ productId: 23582 }],
  };
  expect((await call('order', { body })).status).toBe(204);
  expect((await call('order', { body })).data.errorCode).toBe(50);
  const { data } = await call('getMobileSubscription', { params: { endUserId: 'tel:4742130755' } });
  expect(data.childProducts).toContainEqual({ productId: '23582' });
});
