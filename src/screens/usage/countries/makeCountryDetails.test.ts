import type { RoamingStatus } from '@/api-client/services/mobile-subscription/types';
import { currentLanguage$ } from '@/core/texts/getString';
import { makeTerms } from './makeCountryDetails';

beforeEach(() => currentLanguage$.set('en'));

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

test('Norwegian says “på Island” but “i Sverige”, so a country stands without either', () => {
  currentLanguage$.set('nb');
  const iceland = { countryIso: 'IS', countryName: 'Island' };
  const likeHome = { ...iceland, status: 'ABROAD_WITH_NORWEGIAN_PRICES' } as const;
  const statuses = [iceland, likeHome, { ...iceland, isRoamLikeHomeEnabled: false }];
  expect(statuses.map((status) => makeTerms(status).title)).toEqual([
    'Priser for Island',
    'Island: Bruk mobilen som hjemme',
    'Dataroaming for Island er slått av',
  ]);
});
