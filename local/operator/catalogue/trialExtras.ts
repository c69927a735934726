import { both, local } from '../people/build/text';
import type { ExtraFamily } from './extras';

/** New products, which only some subscriptions can have yet. */
export const trialFamilies: ExtraFamily[] = [
  {
    id: 711,
    name: both('På tur', 'On the road'),
    types: ['VOICE'],
    market: 'private',
    isTrial: true,
    extras: [
      {
        id: 23601,
        name: both('Reisevakt', 'Travel Guard'),
        about: both('Hjelp på telefon når reisen går galt', 'Help by phone when a journey goes wrong'),
        monthly: 29,
        campaign: { name: both('til halv pris', 'at half price'), monthly: 15, months: 4 },
        texts: {
          PROOF_OF_INSURANCE: both(
            '<h1>Reisevakt</h1><p>Forsikringen gjelder i hele verden.</p>',
            '<h1>Travel Guard</h1><p>The insurance is valid all over the world.</p>',
          ),
        },
      },
      {
        id: 23602,
        name: both('Reisevakt Pluss', 'Travel Guard Plus'),
        about: both('Dekker også bagasjen', 'Covers your luggage too'),
        monthly: 79,
        campaign: { name: both('til introduksjonspris', 'at an introductory price'), monthly: 49, months: 2 },
        excludes: [23601],
        texts: {
          PRODUCT_DESCRIPTION_READ_MORE: local('/web/tavrel'),
          TERMS_AND_CONDITIONS: both(
            '<p>Jeg godtar vilkårene for Reisevakt Pluss.</p>',
            '<p>I accept the terms for Travel Guard Plus.</p>',
          ),
        },
      },
    ],
  },
  {
    id: 712,
    name: both('Til eget bruk', 'For your own use'),
    types: ['VOICE'],
    market: 'business',
    isTrial: true,
    isPaidPrivately: true,
    extras: [
      {
        id: 23611,
        name: both('Lydbøker i en måned', 'Audiobooks for a month'),
        about: both('Du betaler selv, med Vipps', 'You pay yourself, with Vipps'),
        once: 129,
      },
    ],
  },
  {
    id: 713,
    name: both('Møter', 'Meetings'),
    types: ['VOICE'],
    market: 'business',
    isTrial: true,
    extras: [
      {
        id: 23621,
        name: both('Telefonmøte', 'Conference calls'),
        about: both('Opptil 20 deltakere', 'Up to 20 people'),
        hasSecretPrice: true,
      },
    ],
  },
  {
    id: 714,
    name: both('Enda en bursdagsgave', 'Another birthday gift'),
    types: ['VOICE'],
    market: 'private',
    isTrial: true,
    isBirthdayGift: true,
    extras: [
      {
        id: 23585,
        name: both('Full fart i gave', 'Full speed as a gift'),
        about: both('Gratulerer med dagen', 'Happy birthday'),
      },
    ],
  },
];
