import { act, fireEvent, screen } from '@testing-library/react';
import { networkState$ } from '@/core/networkState';
import type { ShoppingCartItem } from '@/core/preferences/schema';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { ShopScreen } from './ShopScreen';

const title = (key: string) => ({ type: 'titleText', key, props: { title: key } });

function open(content: unknown[], item: ShoppingCartItem) {
  globalThis.fetch = jest.fn(async () => ({ ok: true, json: async () => content }) as Response);
  const { preferences, show } = makeTestApp({
    'GET /mobile-subscription/v1/': [],
    'GET /security-subscriptions/v1/products': [],
  });
  preferences.set('shoppingCartContent', [item]);
  show(ShopScreen);
}

test('what is missing in the shop’s content hides neither the rest nor the cart’s footer', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const content = [
    null,
    { type: 'title', key: 'empty', title: 'Coming soon' },
    {
      type: 'blank',
      key: 'plans',
      data: [
        null,
        { type: 'stack', key: 'bare' },
        { type: 'carousel', key: 'bare', props: {} },
        { type: 'stack', key: 's', props: { slots: [null, { blocks: [null, title('Plans')] }] } },
      ],
    },
  ];
  open(content, { status: 'complete', msisdn: '4790000001' });
  await screen.findByText('Plans');
  screen.getByText('Shopping Cart');
});

test('what the operator corrects or takes away changes on the open page too, without drawing the rest anew', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const copied = ['Old', 'Copy'].map((text) => ({ ...title(text), key: 'copied' }));
  const data: object[] = [title('Same'), { ...title('Row'), props: { title: {} } }, ...copied];
  open([{ type: 'title', key: 'plans', title: 'Plans', data }], { status: 'complete' });
  await screen.findByText('Old');
  const same = screen.getByText('Same');
  data.splice(1, 3, title('Row'), title('New'));
  await comeBackAfter(90);
  await screen.findByText('Row');
  expect(screen.queryByText('Old')).toBeNull();
  expect(screen.getByText('Same')).toBe(same);
});

test('a shop that shows only a campaign isn’t called empty', async () => {
  Object.defineProperties(document.documentElement, {
    clientWidth: { value: 400 },
    clientHeight: { value: 800 },
  });
  fireEvent(window, new Event('resize'));
  open([{ type: 'HERO', image: 'https://a.example/campaign.png', link: '/shop' }], { status: 'complete' });
  await screen.findByRole('link', { name: 'Campaign' });
  expect(screen.queryByText('Nothing is here now')).toBeNull();
  expect(screen.queryByText('Empty content')).toBeNull();
});

test.each<[string, object[]]>([
  ['are empty', []],
  ['hold an empty card', [{ type: 'stack', key: 'card', props: { slots: [{ blocks: [] }] } }]],
])('a shop whose sections all %s says that nothing is there', async (_, data) => {
  open([{ type: 'title', key: 'plans', title: 'Plans', data }], { status: 'complete' });
  await screen.findByText('Nothing is here now');
});

test('without a connection it says why nothing comes', async () => {
  act(() => networkState$.set({ isConnected: false, isNotOnWifi: false }));
  open([], { status: 'complete', msisdn: '4790000001' });
  await screen.findByText('No internet connection');
  act(() => networkState$.set({ isConnected: true, isNotOnWifi: false }));
  await screen.findByText('Shopping Cart');
});

test('the cart shows again after a reload that ended the change of its only item', async () => {
  open([], {
    status: 'incomplete',
    type: 'change',
    msisdn: '4790000001',
    userId: 'u1',
    newSubscriptionProductId: 7,
  });
  await screen.findByText('Shopping Cart');
});

test('a shop that never answers can be asked again', async () => {
  jest.useFakeTimers();
  open([], { status: 'complete' });
  globalThis.fetch = jest.fn(
    (_, options) =>
      new Promise((_resolve, reject) => {
        options?.signal?.addEventListener('abort', reject);
      }),
  );
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  screen.getByText('Try again');
});
