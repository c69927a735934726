import { act, renderHook, waitFor } from '@testing-library/react';
import type { SubscriptionProductFamily } from '@/api-client/services/mobile-subscription/types';
import { comeBackAfter, makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer } from '@/screens/shared/testing/serveAnswers';
import { changeCart, type ShoppingCartItem } from '@/screens/shop/model/shoppingCart';
import { tooltipsGroups$ } from '../tour/tooltips';
import { putChangeIntoCart } from './putChangeIntoCart';
import { useContactInfoReminderCard } from './useContactInfoReminderCard';
import { useCreateGeneralPromos } from './useCreateGeneralPromos';
import { useCreateOnboardingModalContent } from './useCreateOnboardingModalContent';
import { selectRecommendedProducts } from './useCreateSpeciallyRecommendedProducts';
import { findGlenvoOffer } from './useGetGlenvoPromoCardData';

const product = (productId: number, sortOrder: number, isSpeciallyRecommended = true) => ({
  productId,
  sortOrder,
  isSpeciallyRecommended,
  productName: `${productId}`,
  orders: [],
  orderableInstances: [],
});
const family = <Product,>(...products: Product[]) => ({ productFamilyId: 1, sortOrder: 1, products });

test('recommended products come once and in their order, those on offer before those the customer has', () => {
  const products = selectRecommendedProducts({
    inventory: [family(product(1, 5), product(2, 1), product(3, 9))],
    offers: [family(product(3, 9), product(4, 0, false)), family(product(5, 5))],
  });
  expect(products.map(({ productId }) => productId)).toEqual([2, 5, 1, 3]);
  expect(selectRecommendedProducts({})).toEqual([]);
});

describe('the security plan', () => {
  const plan = (subscriptionProductId: number, isSubscribed = false) => ({
    subscriptionProductId,
    isSubscribed,
    name: `${subscriptionProductId}`,
    sortOrder: 1,
  });
  const plans = (...subscriptions: ReturnType<typeof plan>[]): SubscriptionProductFamily => ({
    productFamilyId: 1,
    subscriptionType: 'VOICE',
    sortOrder: 1,
    subscriptions,
  });
  const owner = { roles: ['OWNER' as const] };
  test.each([
    ['its owner', owner, [plans(plan(55102, true), plan(56122))], 56122],
    ['its user', { roles: ['USER' as const] }, [plans(plan(56122))], undefined],
    [
      'who has just changed',
      { ...owner, quarantineInfo: { isQuarantined: true } },
      [plans(plan(56122))],
      undefined,
    ],
    ['who has the family’s only plan', owner, [plans(plan(55400, true))], undefined],
    ['whose service failed', undefined, undefined, undefined],
  ])('is offered to %s', (_, subscription, families, expected) => {
    expect(findGlenvoOffer(subscription, families)?.subscriptionProductId).toBe(expected);
  });

  const msisdn = '42130811';
  const change = { msisdn, newSubscriptionProductId: 55400, type: 'change', userId: 'u' } as const;
  const held = (fields: Partial<ShoppingCartItem>): ShoppingCartItem => ({
    msisdn,
    newSubscriptionProductId: 55102,
    type: 'change',
    userId: 'u',
    status: 'complete',
    ...fields,
  });
  const added = { ...change, status: 'complete' };
  const elsewhere = held({ msisdn: '42130822' });
  test.each([
    ['an empty cart', [], [added]],
    ['an unfinished change', [held({ status: 'incomplete' })], [added]],
    ['a change to another plan', [held({ msisdn: `47${msisdn}` })], [added]],
    ['the same change', [held({ newSubscriptionProductId: 55400 })], [added]],
    ['a change of another number', [elsewhere], [elsewhere, added]],
  ])('is in the cart once, after %s', (_, before, after) => {
    let cart: ShoppingCartItem[] = before;
    putChangeIntoCart(change, (action) => {
      cart = changeCart(cart, action);
      return cart;
    });
    expect(cart).toEqual(after);
  });
});

test.each([
  [{ emailAddress: 'a@b.example' }, true],
  [{ phoneNumber: '4742130755' }, true],
  [{ emailAddress: 'a@b.example', phoneNumber: '4742130755' }, false],
  [undefined, false],
])('the contact details %j ask for more: %s', async (details, isShown) => {
  const { wrapper } = makeTestApp(details && { 'GET /customers/v1/contactdetails': details });
  const { result } = renderHook(() => useContactInfoReminderCard(() => {}), { wrapper });
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.showCard).toBe(isShown);
});

test('the other cards don’t wait for details that failed and are asked for again', async () => {
  const { answers, client, wrapper } = makeTestApp();
  const { result } = renderHook(() => useContactInfoReminderCard(() => {}), { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  answers['GET /customers/v1/contactdetails'] = neverAnswer;
  await act(async () => void client.refetchQueries());
  expect(client.isFetching()).toBe(1);
  expect(result.current).toMatchObject({ isLoading: false, showCard: false });
});

test('the reminder stays while the details are read anew', async () => {
  const { answers, client, wrapper } = makeTestApp({ 'GET /customers/v1/contactdetails': {} });
  const { result } = renderHook(() => useContactInfoReminderCard(() => {}), { wrapper });
  await waitFor(() => expect(result.current.showCard).toBe(true));
  answers['GET /customers/v1/contactdetails'] = neverAnswer;
  await comeBackAfter(90);
  expect(client.isFetching()).toBe(1);
  expect(result.current.showCard).toBe(true);
});

test('the reminder comes back after half a year, and sends no request until then', async () => {
  const { wrapper, requests } = makeTestApp({ 'GET /customers/v1/contactdetails': {} });
  const first = renderHook(() => useContactInfoReminderCard(() => {}), { wrapper });
  await waitFor(() => expect(first.result.current.showCard).toBe(true));
  act(() => first.result.current.onDismiss());
  expect(first.result.current).toMatchObject({ showCard: false, isLoading: false });
  const asked = requests.length;
  const days = (count: number) => setDevice({ clockOffset: count * 86_400_000 });
  days(179);
  first.rerender();
  expect(first.result.current.showCard).toBe(false);
  expect(requests).toHaveLength(asked);
  days(181);
  first.rerender();
  await waitFor(() => expect(first.result.current.showCard).toBe(true));
});

test.each([
  [false, false, 1],
  [false, true, 0],
  [true, false, 0],
  [undefined, false, 0],
  [false, undefined, 0],
])('streaming is promoted with bundles %s and TV %s in %i card', async (hasLyndaro, hasTv, count) => {
  const { wrapper } = makeTestApp();
  const { result } = renderHook(() => useCreateGeneralPromos({ hasLyndaro, hasTv }), { wrapper });
  // Not before it is known what the customer has dismissed on another phone.
  expect(result.current).toHaveLength(0);
  await act(async () => {});
  expect(result.current).toHaveLength(count);
});

describe('the tour', () => {
  const show = () => {
    const app = makeTestApp();
    const { result } = renderHook(() => useCreateOnboardingModalContent(), { wrapper: app.wrapper });
    // Not before it is known whether another phone has offered it.
    expect(result.current.modal?.visible).toBe(false);
    act(() => void app.preferences.syncCustomerSettings([]));
    expect(result.current.modal?.visible).toBe(true);
    return { result, preferences: app.preferences };
  };
  const hasCard = ({ result }: ReturnType<typeof show>) => Boolean(result.current.promoCard.content);

  test('a user who postpones it gets a card', () => {
    const shown = show();
    expect(hasCard(shown)).toBe(false);
    act(() => {
      shown.result.current.modal?.onDismiss?.();
      shown.result.current.modal?.tertiaryButton?.onPress?.();
    });
    expect(shown.result.current.modal?.visible).toBe(false);
    expect(hasCard(shown)).toBe(true);
  });

  test('a user who closes the dialog gets no card', () => {
    const shown = show();
    act(() => shown.result.current.modal?.onDismiss?.());
    expect(shown.result.current.modal?.visible).toBe(false);
    expect(hasCard(shown)).toBe(false);
  });

  test('it begins at once', () => {
    const { result } = show();
    act(() => result.current.modal?.primaryButton.onPress?.());
    expect(tooltipsGroups$.get().frontpageOnboarding.usage).toBe(true);
  });
});
