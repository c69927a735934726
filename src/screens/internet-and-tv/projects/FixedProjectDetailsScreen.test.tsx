import { screen } from '@testing-library/react';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { FixedProjectDetailsScreen } from './FixedProjectDetailsScreen';

const path = 'GET /fixed-order-search/v2/orders';
const line = (productName: string, MONTHLY: number, months?: number) => ({
  productName,
  prices: { MONTHLY: { amount: MONTHLY }, ONE_TIME: { amount: 49.5 } },
  discounts: {
    MONTHLY: months === undefined ? undefined : { price: { amount: -100 }, effectiveNumberOfMonths: months },
    ONE_TIME: { price: { amount: -49.5 } },
  },
});
const order = {
  orderId: 'F1',
  orderStatus: 'INSTALLATION',
  statusDescription: 'The fitter is coming',
  owner: { firstName: 'Arne', lastName: 'Myr', customerPhoneNumber: '4749070118' },
  installationAddress: { streetAddress: 'Naustveien 4', postCode: '9997' },
  plannedInformation: { plannedDate: new Date(2027, 2, 15) },
  productChanges: [
    { ...line('Old fiber', 749), action: 'REMOVED' },
    line('Fiber', 899, 12),
    line('TV', 599, 1),
    line('TV', 599),
  ],
  priceSummary: { totalPriceDuringCampaign: 1897 },
};

test('an order with its prices, without the fee that ends with it; equal lines all show', async () => {
  const { show } = makeTestApp({ [path]: [order] });
  show(FixedProjectDetailsScreen, { id: 'F1' });
  await screen.findByText('The fitter is coming');
  for (const text of ['899,-/mo.', 'Campaign 12 months', 'Campaign 1 month', 'Campaign Fiber', '1 897,-/mo.'])
    screen.getByText(text);
  expect(screen.getAllByText('599,-/mo.')).toHaveLength(2);
  expect(screen.queryByText('749,-/mo.')).toBeNull();
  // The total of what is paid once is missing.
  screen.getByText('Unknown');
  await press('Order details');
  screen.getByText('Mar 15, 2027');
  screen.getByText(/Arne Myr\s490 70 118/);
  screen.getByText(/Naustveien 4\s9997/);
});

test('a cancelled order tells no delivery date', async () => {
  const { show } = makeTestApp({ [path]: [{ ...order, orderStatus: 'CANCELLED_BY_CUSTOMER' }] });
  show(FixedProjectDetailsScreen, { id: 'F1' });
  await press('Order details');
  screen.getByText('Delivery address');
  expect(screen.queryByText('Expected delivery date')).toBeNull();
});

test('an order that is not there differs from one that can’t be read', async () => {
  const { show, answers } = makeTestApp({ [path]: refuse(500) });
  show(FixedProjectDetailsScreen, { id: 'F2' });
  await screen.findByText('Refused');
  answers[path] = [order, { ...order, orderId: 'F2', owner: undefined }];
  await press('Try again');
  await screen.findByText('Page not found');
  expect(screen.queryByText('Try again')).toBeNull();
});
