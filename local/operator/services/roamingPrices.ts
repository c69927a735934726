import { on } from '../api/on';
import { countries, euCountries } from '../catalogue/countries';
import { both } from '../people/build/text';

type Prices = [description: string, likeHome: string, elsewhere: string][];

const included = both('Inkludert', 'Included');
const segments: [name: string, prices: Prices][] = [
  [
    both('Data', 'Data'),
    [
      [both('Per dag du bruker data', 'Each day you use data'), included, '49 kr'],
      [
        both('Etter 500 MB på en dag', 'After 500 MB in a day'),
        included,
        both('0,10 kr per MB', 'kr 0.10 a MB'),
      ],
    ],
  ],
  [
    both('Samtaler', 'Calls'),
    [
      [both('Ringe til Norge', 'Call Norway'), included, both('14,90 kr per minutt', 'kr 14.90 a minute')],
      [both('Bli oppringt', 'Receive calls'), included, both('9,90 kr per minutt', 'kr 9.90 a minute')],
    ],
  ],
  [
    both('Meldinger', 'Messages'),
    [
      [both('Sende SMS', 'Send a text'), included, both('4,90 kr', 'kr 4.90')],
      [both('Motta SMS', 'Receive a text'), both('Gratis', 'Free'), both('Gratis', 'Free')],
    ],
  ],
];

const pricesIn = (isLikeHome: boolean) =>
  segments.map(([name, prices]) => ({
    name,
    prices: prices.map(([description, likeHome, elsewhere]) => ({
      description,
      price: isLikeHome ? likeHome : elsewhere,
    })),
  }));
const [likeHome, elsewhere] = [pricesIn(true), pricesIn(false)];

/** No network there has an agreement with the operator. */
const withoutPrices = 'KP';

on('getRoamingPriceList', () => ({
  roamingPrices: countries
    .filter(({ isoCodeAlpha2 }) => isoCodeAlpha2 !== withoutPrices)
    .map(({ isoCodeAlpha2 }) => ({
      country: { isoCountryCode: isoCodeAlpha2 },
      segments: euCountries.has(isoCodeAlpha2) ? likeHome : elsewhere,
    })),
}));
