import { act, screen, waitFor } from '@testing-library/react';
import { addMonths, endOfToday } from 'date-fns';
import { acceptTerms, isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { HandsetInsuranceDetailsScreen } from './HandsetInsuranceDetailsScreen';
import { InsuranceChangeScreen } from './InsuranceChangeScreen';
import { InsuranceOrderDetailsScreen } from './InsuranceOrderDetailsScreen';
import { InsuranceOrderScreen } from './InsuranceOrderScreen';
import { InsuranceOverviewScreen } from './InsuranceOverviewScreen';
import { ProofOfInsuranceScreen } from './ProofOfInsuranceScreen';

const hardware = { imei: '7', manufacturer: 'Lysning', model: 'Pro 9' };
const insurance = {
  hardware,
  product: { productId: 81001, publicName: 'Plus' },
  categories: ['PLUS_INSURANCES'],
  allowedActions: ['SEE_PROOF_OF_INSURANCE', 'CHANGE_INSURANCE'],
  prices: { monthlyListPrice: { value: 129 } },
  texts: { productDescription: { value: '<p>Covers <b>loss</b></p>' } },
};
const offer = {
  productId: 81011,
  publicName: 'Screen',
  categories: ['SCREEN_INSURANCES'],
  prices: { monthlyListPrice: { value: 49 } },
};

const service = '/hardware-subscriptions/v1';
const list = `GET ${service}/users/myself/insurance-subscriptions` as const;
const ofDevice = `${service}/insurance-subscriptions/7` as const;
const offers = `GET ${ofDevice}/available-products` as const;
const validation = `PUT ${ofDevice}/validation` as const;
const order = `PUT ${ofDevice}` as const;
const agreements = 'GET /agreements/v1/';
const nothing = /No insurances to show/;

test('the other insurances show while those of devices can’t be read, and while they are read again', async () => {
  const { answers, show, visits } = makeTestApp({
    [agreements]: { inventory: { idTheftInsurance: { id: 5, name: 'ID theft', status: 'CANCELLING' } } },
  });
  show(InsuranceOverviewScreen);
  await screen.findByText('Canceling');
  expect(screen.queryByText(nothing)).toBeNull();
  let answer = () => {};
  answers[list] = () =>
    new Promise((resolve) => {
      answer = () => resolve({ insurances: [insurance, { ...insurance, product: {} }] });
    });
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  screen.getByText('Canceling');
  await act(async () => answer());
  await press('Lysning Pro 9');
  expect(visits).toEqual([['HandsetInsuranceDetailsScreen', { insuranceId: '81001', imei: '7' }]]);
});

test('the page is empty only when both lists have been read and are empty', async () => {
  let answer = () => {};
  const { client, show } = makeTestApp({
    [list]: { insurances: [] },
    [agreements]: () => new Promise((resolve) => (answer = () => resolve({ inventory: {} }))),
  });
  show(InsuranceOverviewScreen);
  await waitFor(() => expect(client.isFetching()).toBe(1));
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => answer());
  await screen.findByText(nothing);
});

test('an insurance can be changed, and links to what it covers and to its certificate if there is one', async () => {
  const { show, visits } = makeTestApp({
    [list]: { insurances: [{ ...insurance, categories: ['SCREEN_INSURANCES'] }] },
    [offers]: { products: [offer] },
    [`GET ${ofDevice}/proof-of-insurance`]: { text: '' },
  });
  show(HandsetInsuranceDetailsScreen, { insuranceId: '81001', imei: '7' });
  await press('What does the insurance cover?');
  await press('Change insurance');
  expect(visits).toEqual([
    [expect.stringContaining('skjermforsikring')],
    ['InsuranceChangeScreen', { agreementId: '81001', imei: '7' }],
  ]);
  expect(screen.queryByText('View insurance certificate')).toBeNull();
  expect(screen.getByText('loss')).toBeTruthy();
  expect(screen.queryByText(/<b>/)).toBeNull();
});

test('an insurance may come without a price, categories and actions', async () => {
  const app = makeTestApp({
    [list]: { insurances: [{ hardware, product: insurance.product }] },
    [offers]: {},
  });
  const details = app.show(HandsetInsuranceDetailsScreen, { insuranceId: '81001', imei: '7' });
  await screen.findByText('Pro 9');
  expect(screen.queryByText(/certificate|Change insurance/)).toBeNull();
  details.unmount();
  app.show(InsuranceChangeScreen, { agreementId: '81001', imei: '7' });
  await screen.findByText('Plus');
  expect(screen.queryByText('Choose')).toBeNull();
});

test('what couldn’t be read keeps its shortcut, to a page that says so', async () => {
  const { show, visits } = makeTestApp({ [list]: { insurances: [insurance] } });
  const details = show(HandsetInsuranceDetailsScreen, { insuranceId: '81001', imei: '7' });
  await press('View insurance certificate');
  await press('Change insurance');
  expect(visits.map(([name]) => name)).toEqual(['ProofOfInsuranceScreen', 'InsuranceChangeScreen']);
  details.unmount();
  show(ProofOfInsuranceScreen, { imei: '7' });
  await screen.findByText('Try again');
});

test('an insurance names its campaign price beside the ordinary one until the campaign’s last day', async () => {
  const campaign = { validFrom: addMonths(new Date(), -1), validTo: endOfToday() };
  const prices = { monthlyDiscountedPrice: { value: 99 } };
  const { show } = makeTestApp({
    [list]: { insurances: [{ ...insurance, campaign: { ...campaign, prices } }] },
  });
  show(HandsetInsuranceDetailsScreen, { insuranceId: '81001', imei: '7' });
  await screen.findByText('99,-/mo. Ordinary price 129,-/mo.');
});

test('a certificate of nothing doesn’t load for ever', async () => {
  makeTestApp().show(ProofOfInsuranceScreen, {});
  await screen.findByText('Nothing is here now');
});

test('the certificate is that of the insurance that a number has, not of another that it can get', async () => {
  const product = { productId: 5, productName: 'Fraud insurance' };
  const texts = [{ type: 'PROOF_OF_INSURANCE', value: '<p>Insured since May</p>' }];
  const { show } = makeTestApp({
    'GET /mobile-product/v2/tel:42000001/products': {
      offers: [{ productFamilyId: 7, products: [product] }],
      inventory: [{ productFamilyId: 7, products: [{ ...product, texts }] }],
    },
  });
  show(ProofOfInsuranceScreen, { msisdn: '42000001', productId: 5 });
  await screen.findByText('Insured since May');
});

test('an unknown insurance shows an empty page without the claim button', async () => {
  const { show } = makeTestApp({ [list]: { insurances: [insurance] } });
  show(HandsetInsuranceDetailsScreen, { insuranceId: '81099', imei: '7' });
  await screen.findByText('Nothing is here now');
  expect(screen.queryByRole('button', { name: /claim/i })).toBeNull();
});

test('an insurance that the list of an earlier visit lacks is waited for, or can be read again', async () => {
  const { answers, show } = makeTestApp({ [list]: { insurances: [] } });
  const params = { insuranceId: '81001', imei: '7' };
  const { unmount } = show(HandsetInsuranceDetailsScreen, params);
  await screen.findByText('Nothing is here now');
  unmount();
  await comeBackAfter(90);
  let answer = () => {};
  answers[list] = () => new Promise((resolve) => (answer = () => resolve(refuse())));
  show(HandsetInsuranceDetailsScreen, params);
  expect(screen.queryByText('Nothing is here now')).toBeNull();
  await act(async () => answer());
  answers[list] = { insurances: [insurance] };
  await press('Try again');
  await screen.findByText('Pro 9');
});

test.each([
  ['that ends today', { validTo: new Date() }],
  ['without an end', { prices: { monthlyDiscountedPrice: { value: 99 } } }],
])('a change is offered with a warning that it ends the price of a campaign %s', async (_, campaign) => {
  const other = { ...insurance, product: { productId: 81002 } };
  const { answers, client, show } = makeTestApp({
    [offers]: { products: [offer] },
  });
  show(InsuranceChangeScreen, { agreementId: '81001', imei: '7' });
  await screen.findByText('Try again');
  expect(screen.queryByText('Choose')).toBeNull();
  answers[list] = { insurances: [other, { ...insurance, campaign }] };
  await press('Try again');
  await screen.findByText('Choose');
  await screen.findByText('Campaign price');
  answers[list] = { insurances: [{ ...other, campaign }, insurance] };
  await client.invalidateQueries();
  await waitFor(() => expect(screen.queryByText('Campaign price')).toBeNull());
});

test('an insurance that isn’t offered any more can’t be ordered, though it could before', async () => {
  const newInsurance = { product: offer, prices: offer.prices, hardware };
  const { answers, client, show } = makeTestApp({
    [offers]: { products: [offer] },
    [validation]: { newInsurance },
  });
  const giveUpOffer = async () => {
    answers[offers] = { products: [] };
    await client.invalidateQueries({ refetchType: 'active' });
    await screen.findByText('Nothing is here now');
  };
  const details = show(InsuranceOrderDetailsScreen, { imei: '7', insuranceProductId: offer.productId });
  await screen.findByText('49,-/mo.');
  expect(isDisabled('Continue')).toBe(false);
  await giveUpOffer();
  expect(isDisabled('Continue')).toBe(true);
  details.unmount();

  client.clear();
  answers[offers] = { products: [offer] };
  show(InsuranceOrderScreen, { imei: '7', insuranceId: offer.productId });
  await screen.findByText('49,- kr/mo.');
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(false);
  await giveUpOffer();
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(true);
});

test('the insurance that shows is ordered, once; no page about the earlier one stays open', async () => {
  const newInsurance = { product: offer, prices: offer.prices, hardware };
  const { answers, getStack, show, visits, writes } = makeTestApp({ [validation]: refuse(), [order]: {} });
  const below = [
    'DeviceOverviewScreen',
    'HandsetInsuranceDetailsScreen',
    'InsuranceChangeScreen',
    'InsuranceOrderDetailsScreen',
  ].map((name) => ({ name }));
  show(InsuranceOrderScreen, { imei: '7', insuranceId: 81011 }, { below });
  await acceptTerms();
  await screen.findByText('Refused');
  expect(isDisabled('Confirm purchase')).toBe(true);
  for (const answer of [{}, { newInsurance: { ...newInsurance, prices: {} } }]) {
    answers[validation] = answer;
    await press('Try again');
    await waitFor(() => expect(screen.queryByText('Refused')).toBeNull());
    expect(isDisabled('Confirm purchase')).toBe(true);
  }
  answers[validation] = { newInsurance };
  await press('Try again');
  await screen.findByText('49,- kr/mo.');
  await press('Confirm purchase', 2);
  await waitFor(() =>
    expect(visits).toMatchObject([
      ['FeedbackScreen', { status: 'success', nextScreen: 'InsuranceOverviewScreen' }],
    ]),
  );
  expect(getStack()).toEqual(['DeviceOverviewScreen', 'InsuranceOrderScreen', 'FeedbackScreen']);
  expect(writes.filter(([request]) => request === order)).toEqual([
    [order, { newInsuranceProductId: 81011 }],
  ]);
});

test('nothing is ordered while its price is asked for again, nor after that has failed', async () => {
  const newInsurance = { product: offer, prices: offer.prices, hardware };
  const { answers, client, show } = makeTestApp({ [validation]: { newInsurance } });
  show(InsuranceOrderScreen, { imei: '7', insuranceId: 81011 });
  await screen.findByText('49,- kr/mo.');
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(false);
  answers[validation] = neverAnswer;
  await comeBackAfter(90);
  expect(isDisabled('Confirm purchase')).toBe(true);
  answers[validation] = refuse();
  await act(() => client.refetchQueries());
  await screen.findByText('Refused');
  expect(isDisabled('Confirm purchase')).toBe(true);
});

test('the insurance stays on the page while it is ordered, though it can’t be validated again', async () => {
  const newInsurance = { product: offer, prices: offer.prices, hardware };
  const { answers, client, show } = makeTestApp({ [validation]: { newInsurance }, [order]: neverAnswer });
  show(InsuranceOrderScreen, { imei: '7', insuranceId: 81011 });
  await screen.findByText('49,- kr/mo.');
  await acceptTerms();
  await press('Confirm purchase');
  answers[validation] = refuse();
  await act(() => client.refetchQueries());
  screen.getByText('49,- kr/mo.');
  expect(screen.queryByText('Refused')).toBeNull();
});

test.each([
  ['that ends', addMonths(new Date(), 3), ['29,-/mo. for 3 months', '*Ordinary 49,-/mo.']],
  ['without an end', undefined, ['29,-/mo.']],
])(
  'an insurance is ordered at the price of a campaign %s, while that is known',
  async (_, duration, texts) => {
    const campaign = { duration, prices: { monthlyDiscountedPrice: { value: 29 } } };
    const { answers, client, show } = makeTestApp({
      [validation]: { newInsurance: { product: offer, prices: offer.prices, hardware } },
      [offers]: { products: [{ ...offer, campaigns: [campaign] }] },
    });
    show(InsuranceOrderScreen, { imei: '7', insuranceId: 81011 });
    for (const text of texts) await screen.findByText(text);
    expect(screen.queryByText('49,- kr/mo.')).toBeNull();
    await acceptTerms();
    answers[offers] = refuse(503);
    await act(() => client.refetchQueries());
    for (const text of texts) screen.getByText(text);
    expect(isDisabled('Confirm purchase')).toBe(false);
    answers[offers] = neverAnswer;
    await comeBackAfter(90);
    expect(isDisabled('Confirm purchase')).toBe(true);
    answers[offers] = refuse(503);
    await act(() => client.refetchQueries());
    await screen.findByText('49,- kr/mo.');
  },
);

test('after a failed order, an insurance whose offers can’t be read again can be ordered at the ordinary price', async () => {
  const campaign = { prices: { monthlyDiscountedPrice: { value: 29 } } };
  const { answers, navigation, show } = makeTestApp({
    [validation]: { newInsurance: { product: offer, prices: offer.prices, hardware } },
    [offers]: { products: [{ ...offer, campaigns: [campaign] }] },
    [order]: refuse(503),
  });
  show(InsuranceOrderScreen, { imei: '7', insuranceId: 81011 });
  await screen.findByText('29,-/mo.');
  await acceptTerms();
  answers[offers] = refuse(503);
  await press('Confirm purchase');
  await act(async () => navigation.goBack());
  await screen.findByText('49,- kr/mo.');
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(false);
});
