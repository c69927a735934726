import { renderHook } from '@testing-library/react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { InMemoryPreferenceStore, PreferencesService } from '@/core/preferences/PreferencesService';
import { usePreferencesOfOtherTabs } from './usePreferencesOfOtherTabs';

test('what another tab stores is followed here, and not stored once more, which would tell that tab', () => {
  const store = new InMemoryPreferenceStore();
  const writes = [jest.spyOn(store, 'setPreference'), jest.spyOn(store, 'removePreference')];
  const preferences = new PreferencesService(store);
  const locator = new TestServiceLocator();
  locator.getPreferencesService = () => preferences;
  renderHook(usePreferencesOfOtherTabs, {
    wrapper: ({ children }) => <ServiceLocatorContext value={locator}>{children}</ServiceLocatorContext>,
  });
  const tell = (key: string, value: unknown) => {
    const newValue = value === null ? null : JSON.stringify(value);
    window.dispatchEvent(new StorageEvent('storage', { key: `preference:${key}`, newValue }));
  };
  const cart = [{ status: 'complete', msisdn: '4790000001' }];
  tell('shoppingCartContent', cart);
  tell('cardExpiryTimes', { tips: 0 });
  tell('untrustedNetworkList', ['Kafé']);
  expect(preferences.get('shoppingCartContent')).toEqual(cart);
  expect(preferences.get('cardExpiryTimes')).toEqual({ tips: 0 });
  expect(preferences.get('untrustedNetworkList')).toEqual(['Kafé']);
  tell('shoppingCartContent', null);
  expect(preferences.get('shoppingCartContent')).toEqual([]);
  for (const write of writes) expect(write).not.toHaveBeenCalled();
});
