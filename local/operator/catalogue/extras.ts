import type { MobileSubscriptionSubscriptionType } from '@/api-client/value-sets';
import { both, local } from '../people/build/text';
import { trialFamilies } from './trialExtras';

/** A product that comes on top of a plan. Without a price it is free. */
export interface Extra {
  id: number;
  name: string;
  about: string;
  /** In kroner. */
  monthly?: number;
  once?: number;
  /** Another monthly price for a while, of so many months. */
  campaign?: { name: string; monthly: number; months?: number };
  /** What it costs is between the operator and the employer. */
  hasSecretPrice?: boolean;
  /** Ids of the products that a subscription loses by ordering it. */
  excludes?: number[];
  /** Texts of its own, by their types. */
  texts?: Record<string, string>;
  gigabytes?: number;
  /** The roaming zone that it is for. */
  zone?: string;
  /** Every subscription has it from the start. */
  isUsual?: boolean;
  /** Plans that have it from the start. */
  plans?: number[];
  simType?: 'Multi-SIM Voice' | 'Multi-SIM Data';
  isRecommended?: boolean;
  icon?: string;
}

export interface ExtraFamily {
  id: number;
  name: string;
  about?: string;
  /** Address of a page about the products. */
  readMore?: string;
  category?: 'SETTINGS' | 'SIM_CARDS';
  tag?: string;
  /** Kinds of subscription that can have the products. */
  types: MobileSubscriptionSubscriptionType[];
  /** Only for private customers or for employees. */
  market?: 'private' | 'business';
  /** Only for plans that limit the amount of data, or its speed. */
  quota?: 'DATA' | 'SPEED';
  /** The subscription always has one of the products. */
  isChoice?: boolean;
  isPaidPrivately?: boolean;
  /** Around the user's birthday. */
  isBirthdayGift?: boolean;
  /** Only for subscriptions that try new products. */
  isTrial?: boolean;
  extras: Extra[];
}

/** Brings a VPN along. */
export const radirOduzId = 53792;

/** Plans that extended security comes with. */
export const plansWithSecurity = [55400, 56122, 55702];

const extraFamilies: ExtraFamily[] = [
  {
    id: 701,
    name: both('Ekstra data', 'Extra data'),
    about: both('Varer i 30 dager', 'Lasts for 30 days'),
    tag: 'DATA_EXTRAPACKAGES',
    types: ['VOICE', 'MBB'],
    quota: 'DATA',
    extras: [
      { id: 23501, name: both('1 GB ekstra', '1 GB extra'), once: 79, gigabytes: 1 },
      {
        id: 23502,
        name: both('5 GB ekstra', '5 GB extra'),
        once: 199,
        gigabytes: 5,
      },
      { id: 23503, name: both('10 GB ekstra', '10 GB extra'), once: 299, gigabytes: 10 },
    ].map((extra) => ({ ...extra, about: both('Brukes i Norge og EU', 'For use in Norway and the EU') })),
  },
  {
    id: 702,
    name: both('Mer data hver måned', 'More data every month'),
    tag: 'DATAPACKAGES',
    types: ['VOICE', 'MBB'],
    quota: 'DATA',
    extras: [
      { id: 23511, name: both('5 GB hver måned', '5 GB a month'), monthly: 99, gigabytes: 5 },
      { id: 23512, name: both('20 GB hver måned', '20 GB a month'), monthly: 199, gigabytes: 20 },
    ].map((extra) => ({ ...extra, about: both('Avslutt når du vil', 'Cancel whenever you like') })),
  },
  {
    id: 703,
    name: both('Privat data', 'Private data'),
    about: both('Du betaler selv, ikke arbeidsgiveren.', 'You pay yourself, not your employer.'),
    tag: 'DATA_PRIVATE_PAY',
    types: ['VOICE'],
    market: 'business',
    isPaidPrivately: true,
    extras: [
      { id: 79101, name: both('Privat data 10 GB', 'Private data 10 GB'), monthly: 99, gigabytes: 10 },
      { id: 79102, name: both('Privat data 20 GB', 'Private data 20 GB'), monthly: 149, gigabytes: 20 },
    ].map((extra) => ({
      ...extra,
      about: both('Betales med Vipps', 'Paid with Vipps'),
      texts: {
        REMOVE_PRODUCT_DESCRIPTION: both(
          'Du mister dataene som er igjen av pakken.',
          'You lose the data that is left of the package.',
        ),
      },
    })),
  },
  {
    id: 704,
    name: both('Mer fart', 'More speed'),
    tag: 'SPEED_RELOAD',
    types: ['VOICE'],
    quota: 'SPEED',
    extras: [
      {
        id: 23521,
        name: both('Full fart i 24 timer', 'Full speed for 24 hours'),
        about: both('Opptil 1000 Mbit/s', 'Up to 1000 Mbit/s'),
        once: 49,
      },
      {
        id: 23522,
        name: both('Full fart i 7 dager', 'Full speed for 7 days'),
        about: both('Opptil 1000 Mbit/s', 'Up to 1000 Mbit/s'),
        once: 149,
      },
    ],
  },
  {
    id: 705,
    name: both('Ekstra SIM-kort', 'Extra SIM cards'),
    category: 'SIM_CARDS',
    tag: 'EXTRA_SIM',
    types: ['VOICE'],
    extras: [
      {
        id: 23531,
        name: both('Tvilling-SIM', 'Twin SIM'),
        about: both(
          'Samme nummer på klokke eller telefon til',
          'The same number on a watch or another phone',
        ),
        monthly: 49,
        simType: 'Multi-SIM Voice',
      },
      {
        id: 23532,
        name: both('Data-SIM', 'Data SIM'),
        about: both('Del dataene med nettbrett eller PC', 'Share your data with a tablet or laptop'),
        monthly: 49,
        campaign: { name: both('Første halvår til halv pris', 'Half price for half a year'), monthly: 25 },
        simType: 'Multi-SIM Data',
      },
    ],
  },
  {
    id: 787,
    name: 'Tavrel',
    about: both(
      'Tavrel stopper deg før du havner på en farlig nettside.',
      'Tavrel stops you before you reach a dangerous web page.',
    ),
    readMore: local('/web/tavrel'),
    types: ['VOICE'],
    isChoice: true,
    extras: [
      {
        id: 54288,
        name: both('Ingen Tavrel', 'No Tavrel'),
        about: both('Ingen beskyttelse', 'No protection'),
      },
      {
        id: 76962,
        name: 'Tavrel',
        about: both('Stopper virus og svindel', 'Stops viruses and fraud'),
        isUsual: true,
        icon: 'tavrel',
      },
      {
        id: 54265,
        name: 'Tavrel+',
        about: both('Stopper også reklame og sporing', 'Also stops advertising and tracking'),
        monthly: 29,
        plans: plansWithSecurity,
        icon: 'tavrel',
      },
    ],
  },
  {
    id: 706,
    name: both('Trygghet', 'Safety'),
    types: ['VOICE'],
    market: 'private',
    extras: [
      {
        id: 54982,
        name: both('Nettvern', 'Network protection'),
        about: both('Stopper farlige nettsider', 'Stops dangerous pages'),
        plans: plansWithSecurity,
        icon: 'security',
      },
      {
        id: 54976,
        name: 'Quelta',
        about: both('Forteller hvem et ukjent nummer tilhører', 'Tells you who an unknown number belongs to'),
        monthly: 29,
        icon: 'quelta',
        isRecommended: true,
      },
      {
        id: 76001,
        name: 'Ysmer',
        about: both('Ubegrenset lagring av bilder', 'Unlimited storage for pictures'),
        monthly: 49,
        plans: plansWithSecurity,
      },
      {
        id: 52426,
        name: 'Kaltor',
        about: both('Sikkerhetskopi av kontaktene dine', 'A backup of your contacts'),
      },
    ],
  },
  {
    id: 707,
    name: both('Sikkerhet på jobb', 'Safety at work'),
    types: ['VOICE'],
    market: 'business',
    extras: [
      {
        id: radirOduzId,
        name: 'RadirOduz',
        about: both('VPN, filter og opplæring', 'VPN, filter and training'),
        monthly: 79,
        icon: 'security',
      },
      {
        id: 54760,
        name: 'Lirvo',
        about: both('Lær å gjenkjenne svindel', 'Learn to recognise fraud'),
        monthly: 19,
        icon: 'security',
      },
    ],
  },
  {
    id: 708,
    name: both('Innstillinger', 'Settings'),
    category: 'SETTINGS',
    types: ['VOICE'],
    extras: [
      {
        id: 692,
        name: 'Kusvo',
        about: both('Svarer når du ikke kan', 'Answers when you can’t'),
        isUsual: true,
      },
      {
        id: 23541,
        name: both('Skjult nummer', 'Hidden number'),
        about: both('Den du ringer, ser ikke nummeret ditt', 'Those you call don’t see your number'),
      },
      {
        id: 23542,
        name: both('Sperre for utlandet', 'Block calls abroad'),
        about: both('Ingen samtaler til utlandet', 'No calls to other countries'),
      },
      {
        id: 23543,
        name: both('Sperre for innholdstjenester', 'Block paid services'),
        about: both('Ingen kjøp over telefonregningen', 'No purchases on the phone bill'),
      },
    ],
  },
  {
    id: 709,
    name: both('Bursdagsgave', 'Birthday gift'),
    types: ['VOICE'],
    market: 'private',
    isBirthdayGift: true,
    extras: [
      {
        id: 23582,
        name: both('10 GB i gave', '10 GB as a gift'),
        about: both('Gratulerer med dagen', 'Happy birthday'),
        gigabytes: 10,
      },
    ],
  },
  {
    id: 710,
    name: both('Data i utlandet', 'Data abroad'),
    types: ['VOICE'],
    extras: [
      {
        id: 23551,
        name: both('500 MB utenfor EU', '500 MB outside the EU'),
        once: 149,
        gigabytes: 0.5,
        zone: 'WORLD1',
      },
      {
        id: 23552,
        name: both('2 GB utenfor EU', '2 GB outside the EU'),
        once: 399,
        gigabytes: 2,
        zone: 'WORLD1',
      },
      { id: 23553, name: both('5 GB i EU', '5 GB in the EU'), once: 199, gigabytes: 5, zone: 'EU' },
    ].map((extra) => ({ ...extra, about: both('Varer i 30 dager', 'Lasts for 30 days') })),
  },
  ...trialFamilies,
];

export function findExtra(productId: number): { extra: Extra; family: ExtraFamily } | undefined {
  for (const family of extraFamilies) {
    const extra = family.extras.find(({ id }) => id === productId);
    if (extra) return { extra, family };
  }
  return undefined;
}

interface PlanFacts {
  subscriptionProductId?: number;
  subscriptionType?: MobileSubscriptionSubscriptionType;
  isCorporate?: boolean;
  isPrepaid?: boolean;
  dataQuotaType?: string;
}

/** The products that a subscription of this plan can have. */
export const familiesFor = (
  { subscriptionType, isCorporate, isPrepaid, dataQuotaType }: PlanFacts,
  triesNewProducts = false,
) =>
  extraFamilies.filter(
    ({ types, market, quota, isTrial }) =>
      subscriptionType &&
      (!isTrial || triesNewProducts) &&
      types.includes(subscriptionType) &&
      (!market || market === (isCorporate ? 'business' : 'private')) &&
      (!quota || quota === (isPrepaid ? 'DATA' : dataQuotaType)),
  );

/** What comes with a plan: of products that exclude each other, the best. */
export const extrasOfPlan = (plan: PlanFacts): number[] =>
  familiesFor(plan).flatMap(({ extras, isChoice }) => {
    const own = extras.filter(({ plans }) => plans?.includes(plan.subscriptionProductId ?? 0));
    const usual = extras.filter(({ isUsual }) => isUsual);
    return (isChoice && own.length ? own : [...own, ...usual]).map(({ id }) => id);
  });
