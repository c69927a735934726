import { act, screen } from '@testing-library/react';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { RadiroduzDetailsScreen } from './RadiroduzDetailsScreen';

const day = (date: string, blockedrequests?: number) => ({ date: new Date(date), blockedrequests });
const unread = "We couldn't load the data";

test.each([
  ['on the latest day', [day('2026-01-01', 5), day('2026-01-03', 1234), day('2026-01-02', 7)], /^1.234$/],
  ['on a quiet day', [day('2026-01-01', 0)], '0'],
  ['without days', [], unread],
  ['without a count', [day('2026-01-01')], unread],
])('blocked threats %s', async (_, days, text) => {
  const app = makeTestApp({ 'GET /radiroduz-api/v1/requests-per-day': days });
  app.show(RadiroduzDetailsScreen, { productId: 54982, msisdn: '42000001' });
  await screen.findByText(text);
});

test('the switch for messages is read again when the page is refreshed', async () => {
  const { answers, show } = makeTestApp();
  show(RadiroduzDetailsScreen, { productId: 54694, msisdn: '42000001' });
  await screen.findByText('Unable to fetch data');
  answers['GET /message-center-user-proxy/v1/lirvo/userinfo/tel:42000001'] = {
    notificationSubscriptions: [{ type: 'MMS', isOn: true }],
  };
  act(() => screen.getByText('Refresh the content').click());
  await screen.findByText('SMS notification on');
});
