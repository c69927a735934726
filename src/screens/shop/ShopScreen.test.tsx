import { screen } from '@testing-library/react';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { ShopScreen } from './ShopScreen';

const title = (key: string) => ({ type: 'titleText', key, props: { title: key } });

test('null entries in the shop’s content hide neither the rest nor the cart’s footer', async () => {
  const content = [
    null,
    { type: 'title', key: 'empty', title: 'Coming soon' },
    {
      type: 'blank',
      key: 'plans',
      data: [null, { type: 'stack', key: 's', props: { slots: [null, { blocks: [null, title('Plans')] }] } }],
    },
  ];
  globalThis.fetch = jest.fn(async () => ({ ok: true, json: async () => content }) as Response);
  const { preferences, show } = makeTestApp({
    'GET /mobile-subscription/v1/': [],
    'GET /security-subscriptions/v1/products': [],
  });
  preferences.set('shoppingCartContent', [{ status: 'complete', msisdn: '4790000001' }]);
  show(ShopScreen);
  await screen.findByText('Plans');
  screen.getByText('Shopping Cart');
});
