import { useEffect } from 'react';
import { parseJson } from '@/core/decoders';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { parsePreference } from '@/core/preferences/schema';
import { onChangeInOtherTab } from '@/platform/otherTabs';

/** The tabs of a browser fill one cart. A tab that kept its own copy would write over what another one has added. */
export function useCartOfOtherTabs(): void {
  const preferences = usePreferencesService();
  useEffect(
    () =>
      onChangeInOtherTab('shoppingCartContent', (text) =>
        preferences.set('shoppingCartContent', parsePreference('shoppingCartContent', parseJson(text))),
      ),
    [preferences],
  );
}
