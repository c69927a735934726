import { renderHook } from '@testing-library/react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { useCartOfOtherTabs } from './useCartOfOtherTabs';

test('what another tab adds to the cart or orders is followed here', () => {
  const locator = new TestServiceLocator();
  const preferences = locator.getPreferencesService();
  renderHook(useCartOfOtherTabs, {
    wrapper: ({ children }) => <ServiceLocatorContext value={locator}>{children}</ServiceLocatorContext>,
  });
  const cart = [{ status: 'complete' as const, msisdn: '4790000001' }];
  for (const [newValue, expected] of [
    [JSON.stringify(cart), cart],
    [null, []],
  ] as const) {
    window.dispatchEvent(new StorageEvent('storage', { key: 'preference:shoppingCartContent', newValue }));
    expect(preferences.get('shoppingCartContent')).toEqual(expected);
  }
});
