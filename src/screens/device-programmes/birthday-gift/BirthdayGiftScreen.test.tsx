import { act, screen, waitFor } from '@testing-library/react';
import { isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { BirthdayGiftScreen } from './BirthdayGiftScreen';

const makeGifts = (...names: string[]) => ({
  offers: [
    {
      productFamilyId: 9,
      sortOrder: 1,
      products: names.map((productName) => ({
        productId: productName === 'Data' ? 23582 : 23585,
        productName,
        sortOrder: 1,
        orderableInstances: [{ index: 1 }],
      })),
    },
  ],
});
const subscriptions = [
  { msisdn: '42000001', name: 'Mine', roles: [] },
  { msisdn: '42000002', name: 'Yours', roles: [] },
];
const first = 'GET /mobile-product/v2/tel:42000001/products';
const second = 'GET /mobile-product/v2/tel:42000002/products';

test('of two gifts for one number, the chosen one opens, and later not the other by itself', async () => {
  const { answers, client, show, visits } = makeTestApp({
    'GET /mobile-subscription/v1/': subscriptions,
    [first]: makeGifts('Data', 'Speed'),
    [second]: {},
  });
  show(BirthdayGiftScreen);
  await screen.findByText('Speed');
  expect(isDisabled('Continue')).toBe(true);
  await press('Speed');
  await press('Continue');
  expect(visits).toMatchObject([['ServiceDetailScreen', { msisdn: '42000001', productId: 23585 }]]);
  answers[first] = makeGifts('Data');
  await act(() => client.refetchQueries());
  await waitFor(() => expect(screen.queryByText('Speed')).toBeNull());
  expect(visits).toHaveLength(1);
});

test('the only gift opens by itself, but not while another subscription may have one', async () => {
  const { answers, show, visits } = makeTestApp({
    'GET /mobile-subscription/v1/': subscriptions,
    [first]: makeGifts('Data'),
    [second]: refuse(),
  });
  show(BirthdayGiftScreen);
  await screen.findByText('Refused');
  expect(visits).toEqual([]);
  answers[second] = {};
  await press('Try again');
  await waitFor(() => expect(visits).toMatchObject([['ServiceDetailScreen', { productId: 23582 }]]));
});

test('without a gift it says so', async () => {
  const { show } = makeTestApp({ 'GET /mobile-subscription/v1/': [] });
  show(BirthdayGiftScreen);
  await screen.findByText('No compatible subscriptions found');
});

test('a gift that is newer than an earlier visit is waited for, or can be read again', async () => {
  const none = 'No compatible subscriptions found';
  const { answers, show, visits } = makeTestApp({
    'GET /mobile-subscription/v1/': subscriptions,
    [first]: {},
    [second]: {},
  });
  const { unmount } = show(BirthdayGiftScreen);
  await screen.findByText(none);
  unmount();
  await comeBackAfter(90);
  answers[second] = refuse();
  show(BirthdayGiftScreen);
  expect(screen.queryByText(none)).toBeNull();
  await screen.findByText('Refused');
  answers[second] = makeGifts('Data');
  await press('Try again');
  await waitFor(() => expect(visits).toMatchObject([['ServiceDetailScreen', { msisdn: '42000002' }]]));
});
