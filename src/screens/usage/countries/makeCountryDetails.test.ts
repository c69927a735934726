import type { RoamingStatus } from '@/api-client/services/mobile-subscription/types';
import { currentLanguage$ } from '@/core/texts/getString';
import { makeTerms } from './makeCountryDetails';

beforeAll(() => currentLanguage$.set('en'));

const sweden = { countryIso: 'SE', countryName: 'Sweden' };

test.each<[string, RoamingStatus]>([
  ['Prices in Sweden', sweden],
  ['Prices in SE', { countryIso: 'SE' }],
  ['Roam like home in Sweden', { ...sweden, status: 'ABROAD_WITH_NORWEGIAN_PRICES' }],
  [
    'Data roaming disabled in Sweden',
    { ...sweden, status: 'ABROAD_WITH_NORWEGIAN_PRICES', isRoamLikeHomeEnabled: false },
  ],
])('"%s" heads the terms of %j', (title, status) => {
  expect(makeTerms(status).title).toBe(title);
});
