import { screen } from '@testing-library/react';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { ZorurirLocalInfoScreen } from './ZorurirLocalInfoScreen';

test('an error takes the place of a certificate that may be missing', async () => {
  const products = 'GET /security-subscriptions/v1/products';
  const glenvo = 'GET /security-subscriptions/v1/status';
  const { answers, show } = makeTestApp({ [products]: refuse(400), [glenvo]: refuse(400) });
  show(ZorurirLocalInfoScreen);
  await screen.findByText('Refused');
  answers[products] = [];
  await press('Try again');
  await screen.findByText('Refused');
  answers[glenvo] = { securitySubscriptionType: 'GLENVO' };
  await press('Try again');
  await screen.findByText('View insurance certificate');
  expect(screen.queryByText('Refused')).toBeNull();
});
