import { act, renderHook } from '@testing-library/react';
import { makeTestApp, setRemoteConfig } from '@/screens/shared/testing/makeTestApp';
import { useOnPhoneNumberPicked, useOnSimTypePicked, useOnUserPicked } from './pickerDelegates';
import type { CartItemFields } from './shoppingCart';
import { useAddProductToShoppingCart } from './useAddProductToShoppingCart';
import { useCreateChangeOrderToShoppingCart } from './useCreateChangeOrderToShoppingCart';
import { useShoppingCartItemCount } from './useShoppingCartState';

/** A screen that offers plans, with the pickers that it opens. Notes each step that the flow takes. */
function openShop(canChooseSim: boolean) {
  const { preferences, wrapper } = makeTestApp();
  setRemoteConfig({ featureFlagESimOptionInOrderFlow: String(canChooseSim) });
  const steps: string[] = [];
  let started: CartItemFields | undefined;
  const step =
    (name: string) =>
    (params?: object): void => {
      steps.push(params ? `${name} ${JSON.stringify(params)}` : name);
    };
  const { result } = renderHook(
    () => ({
      add: useAddProductToShoppingCart({
        onSingleChangeReady: step('single change'),
        onCartReady: step('cart ready'),
        onItemReady: step('item ready'),
        openNumberPicker: step('number?'),
        openUserPicker: step('user?'),
        onSimTypeReady: step('SIM chosen'),
        openSimTypePicker: step('SIM?'),
      }),
      startChange: useCreateChangeOrderToShoppingCart((item) => {
        steps.push('plan?');
        started = item;
      }),
      pickNumber: useOnPhoneNumberPicked(),
      pickUser: useOnUserPicked(),
      pickSim: useOnSimTypePicked(),
      count: useShoppingCartItemCount(),
    }),
    { wrapper },
  );
  return {
    steps,
    cart: () => preferences.get('shoppingCartContent'),
    count: () => result.current.count,
    /** The item of the change that was started last. */
    started: () => started,
    run: (action: (shop: typeof result.current) => void) => act(() => action(result.current)),
  };
}

test('a new subscription gets its number, its user and its SIM type', () => {
  const { steps, cart, count, run } = openShop(true);
  run(({ add }) =>
    add({ productId: 7, subscriptionType: 'VOICE', customerSegmentId: 3, productName: 'Plan' }),
  );
  run(({ pickNumber }) => pickNumber?.('47000001', 'import'));
  run(({ pickUser }) => pickUser?.('u1', 'existing'));
  expect(count()).toBe(0);
  run(({ pickSim }) => pickSim?.('E_SIM'));
  expect(steps).toEqual(['number? {"productId":7}', 'user? {}', 'SIM?', 'SIM chosen']);
  expect(cart()).toEqual([
    {
      status: 'complete',
      newSubscriptionProductId: 7,
      newSubscriptionName: 'Plan',
      msisdn: '4747000001',
      userId: 'u1',
      type: 'import',
      simType: 'E_SIM',
      subscriptionType: 'VOICE',
      customerSegmentId: 3,
    },
  ]);
  expect(count()).toBe(1);
});

test('where eSIM can’t be ordered, nobody is asked for a SIM type', () => {
  const { steps, cart, run } = openShop(false);
  run(({ add }) => add({ productId: 7, msisdn: '4790000001' }));
  run(({ pickUser }) => pickUser?.('u1'));
  expect(steps).toEqual(['user? {}', 'item ready']);
  expect(cart()).toMatchObject([{ status: 'complete', simType: 'MULTI_SIM' }]);
});

test('choosing one’s own number turns the order into a finished change', () => {
  const { steps, cart, run } = openShop(true);
  run(({ add }) => add({ productId: 7 }));
  run(({ pickNumber }) => pickNumber?.('90000001', 'change', 'u1'));
  expect(steps).toEqual(['number? {"productId":7}', 'item ready']);
  expect(cart()).toMatchObject([{ status: 'complete', type: 'change', msisdn: '4790000001' }]);
});

test('a started change replaces abandoned items and is finished by its plan', () => {
  const { steps, cart, run, started } = openShop(true);
  run(({ add }) => add({ productId: 7 }));
  // In one go, so each step has to see the cart that the one before left.
  run(({ startChange, add }) => {
    startChange('90000001', 'u1', 'VOICE', 3);
    add({ productId: 8, item: started() });
  });
  expect(cart()).toMatchObject([{ status: 'complete', type: 'change', newSubscriptionProductId: 8 }]);
  run(({ startChange, add }) => {
    startChange('90000002', 'u1', 'VOICE', 3);
    add({ productId: 8, item: started() });
  });
  expect(steps.slice(1)).toEqual(['plan?', 'single change', 'plan?', 'cart ready']);
});

test('an order fills its own item, whatever another one has done to the cart', () => {
  const { cart, run, started } = openShop(true);
  run(({ startChange }) => startChange('90000001', 'u1'));
  const change = started();
  run(({ add }) => add({ productId: 7 }));
  run(({ startChange }) => startChange('90000002', 'u2'));
  run(({ pickNumber }) => pickNumber?.('90000003', 'new'));
  run(({ pickUser }) => pickUser?.('u3'));
  run(({ startChange }) => startChange('90000002', 'u2'));
  run(({ pickSim }) => pickSim?.('E_SIM'));
  expect(cart()).toMatchObject([{ status: 'complete', newSubscriptionProductId: 7, userId: 'u3' }]);
  run(({ add }) => add({ productId: 8, item: change }));
  expect(cart().map(({ msisdn, newSubscriptionProductId: id }) => [msisdn, id])).toEqual([
    ['4790000003', 7],
    ['90000001', 8],
  ]);
});
