import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { defaults } from '@/core/remote-config/defaults';
import { remoteConfigService } from '@/platform/remoteConfig';
import { useOnPhoneNumberPicked, useOnSimTypePicked, useOnUserPicked } from './pickerDelegates';
import { useAddProductToShoppingCart } from './useAddProductToShoppingCart';
import { useCreateChangeOrderToShoppingCart } from './useCreateChangeOrderToShoppingCart';
import { useShoppingCartItemCount } from './useShoppingCartState';

/** A screen that offers plans, with the pickers that it opens. Notes each step that the flow takes. */
async function openShop(canChooseSim: boolean) {
  await remoteConfigService.setDefaults({
    ...defaults,
    featureFlagESimOptionInOrderFlow: String(canChooseSim),
  });
  const locator = new TestServiceLocator();
  const steps: string[] = [];
  const step =
    (name: string) =>
    (params?: object): void => {
      steps.push(params ? `${name} ${JSON.stringify(params)}` : name);
    };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ServiceLocatorContext value={locator}>{children}</ServiceLocatorContext>
  );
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
      startChange: useCreateChangeOrderToShoppingCart(step('plan?')),
      pickNumber: useOnPhoneNumberPicked(),
      pickUser: useOnUserPicked(),
      pickSim: useOnSimTypePicked(),
      count: useShoppingCartItemCount(),
    }),
    { wrapper },
  );
  return {
    steps,
    cart: () => locator.getPreferencesService().get('shoppingCartContent'),
    count: () => result.current.count,
    run: (action: (shop: typeof result.current) => void) => act(() => action(result.current)),
  };
}

test('a new subscription gets its number, its user and its SIM type', async () => {
  const { steps, cart, count, run } = await openShop(true);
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

test('where eSIM can’t be ordered, nobody is asked for a SIM type', async () => {
  const { steps, cart, run } = await openShop(false);
  run(({ add }) => add({ productId: 7, msisdn: '4790000001' }));
  run(({ pickUser }) => pickUser?.('u1'));
  expect(steps).toEqual(['user? {}', 'item ready']);
  expect(cart()).toMatchObject([{ status: 'complete', simType: 'MULTI_SIM' }]);
});

test('choosing one’s own number turns the order into a finished change', async () => {
  const { steps, cart, run } = await openShop(true);
  run(({ add }) => add({ productId: 7 }));
  run(({ pickNumber }) => pickNumber?.('90000001', 'change', 'u1'));
  expect(steps).toEqual(['number? {"productId":7}', 'item ready']);
  expect(cart()).toMatchObject([{ status: 'complete', type: 'change', msisdn: '4790000001' }]);
});

test('a started change replaces abandoned items and is finished by its plan', async () => {
  const { steps, cart, run } = await openShop(true);
  run(({ add }) => add({ productId: 7 }));
  // In one go, so each step has to see the cart that the one before left.
  run(({ startChange, add }) => {
    startChange('90000001', 'u1', 'VOICE', 3);
    add({ productId: 8 });
  });
  expect(cart()).toMatchObject([{ status: 'complete', type: 'change', newSubscriptionProductId: 8 }]);
  run(({ startChange, add }) => {
    startChange('90000002', 'u1', 'VOICE', 3);
    add({ productId: 8 });
  });
  expect(steps.slice(1)).toEqual(['plan?', 'single change', 'plan?', 'cart ready']);
});
