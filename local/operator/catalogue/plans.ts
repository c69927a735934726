import type { SubscriptionPrice } from '@/api-client/services/mobile-subscription/types';
import type {
  MobileSubscriptionDataQuotaType,
  MobileSubscriptionSubscriptionFamily,
  MobileSubscriptionSubscriptionType,
} from '@/api-client/value-sets';
import { both } from '../people/build/text';

export interface Plan {
  id: number;
  name: string;
  /** In kroner. */
  monthlyPrice: number;
  /** Included data in GB; without it there is no limit. */
  gigabytes?: number;
  /** Highest speed in Mbit/s. */
  speed: number;
  badge?: string;
  advantages: string[];
  /** What a new number costs once. */
  newNumberFee?: number;
  /** A campaign that only its customers take part in. */
  campaign?: string;
  /** The name of a campaign in which a new customer pays nothing at first. */
  freeAtFirst?: string;
}

export interface PlanFamily {
  id: number;
  name: string;
  headline: string;
  type: MobileSubscriptionSubscriptionType;
  family: MobileSubscriptionSubscriptionFamily;
  quota?: MobileSubscriptionDataQuotaType;
  segment: keyof typeof segments;
  /** Offered to private or business customers; without it nobody can order it any more. */
  portfolio?: 'RAZIDADIVIRAZIR' | 'VELTRUMBUSINESS';
  isPrepaid?: boolean;
  plans: Plan[];
}

export interface Segment {
  id: number;
  name: string;
  headline: string;
  about: string;
  features: string[];
}

/** Whom a plan is made for. */
export const segments = {
  everyone: {
    id: 274,
    name: both('Mobilabonnement', 'Mobile plans'),
    headline: both('For deg over 30', 'For you over 30'),
    about: both(
      'Alle abonnementene har fri tale, SMS og MMS i Norden og EU.',
      'All plans have free calls, texts and picture messages in the Nordics and the EU.',
    ),
    features: [
      both('Ingen bindingstid', 'No binding period'),
      both('Fri bruk i EU/EØS', 'Free use in the EU/EEA'),
      both('Ubrukt data overføres til neste måned', 'Unused data is carried over to the next month'),
    ],
  },
  young: {
    id: 275,
    name: both('Ung', 'Young'),
    headline: both('Lavere pris til du fyller 30', 'A lower price until you turn 30'),
    about: both('Mer data for mindre penger.', 'More data for less money.'),
    features: [both('Rabatten kommer av seg selv', 'The discount comes by itself')],
  },
  broadband: {
    id: 280,
    name: both('Mobilt bredbånd', 'Mobile broadband'),
    headline: both('Nett til hytta, båten og brettet', 'Internet for the cabin, the boat and the tablet'),
    about: both('Et eget abonnement bare for data.', 'A plan of its own, just for data.'),
    features: [both('Nettvern er inkludert', 'Network protection is included')],
  },
  business: {
    id: 290,
    name: both('Bedrift', 'Business'),
    headline: both('For deg på jobb', 'For you at work'),
    about: both('Avtalen følger arbeidsgiveren din.', 'The agreement follows your employer.'),
    features: [both('Felles faktura', 'One invoice for all')],
  },
} satisfies Record<string, Segment>;

const freeCalls = both('Fri tale, SMS og MMS', 'Free calls, texts and picture messages');
const rollover = both('Ubrukt data overføres', 'Unused data is carried over');
const security = both('Utvidet sikkerhet er inkludert', 'Extended security is included');

export const planFamilies: PlanFamily[] = [
  {
    id: 501,
    name: 'Skedra',
    headline: both('Du velger mengden data', 'You choose the amount of data'),
    type: 'VOICE',
    family: 'DAZO2',
    quota: 'DATA',
    segment: 'everyone',
    portfolio: 'RAZIDADIVIRAZIR',
    plans: [
      {
        id: 55101,
        name: 'Skedra 6 GB',
        monthlyPrice: 299,
        gigabytes: 6,
        speed: 300,
        advantages: [freeCalls],
      },
      {
        id: 55102,
        name: 'Skedra 15 GB',
        monthlyPrice: 379,
        gigabytes: 15,
        speed: 300,
        badge: both('Mest valgt', 'Most chosen'),
        advantages: [freeCalls, rollover],
      },
      {
        id: 55103,
        name: 'Skedra 30 GB',
        monthlyPrice: 429,
        gigabytes: 30,
        speed: 300,
        advantages: [freeCalls, rollover],
      },
    ],
  },
  {
    id: 502,
    name: 'Hesko',
    headline: both('Ubegrenset data, du velger farten', 'Unlimited data, you choose the speed'),
    type: 'VOICE',
    family: 'DAZO_V2',
    quota: 'SPEED',
    segment: 'everyone',
    portfolio: 'RAZIDADIVIRAZIR',
    plans: [
      { id: 55398, name: 'Hesko Basis', monthlyPrice: 469, speed: 10, advantages: [freeCalls] },
      {
        id: 55400,
        name: 'Hesko Pluss',
        monthlyPrice: 549,
        speed: 100,
        badge: both('Nyhet', 'New'),
        advantages: [freeCalls, security],
        newNumberFee: 199,
      },
      {
        id: 56122,
        name: 'Hesko Maks',
        monthlyPrice: 699,
        speed: 1000,
        advantages: [freeCalls, security],
        campaign: both('Forkjøpsrett til konserter', 'Early access to concerts'),
      },
    ],
  },
  {
    id: 503,
    name: 'U18',
    headline: both('For barn og ungdom', 'For children and teenagers'),
    type: 'VOICE',
    family: 'U18_V2',
    quota: 'DATA',
    segment: 'young',
    portfolio: 'RAZIDADIVIRAZIR',
    plans: [
      { id: 55201, name: 'U18 1 GB', monthlyPrice: 129, gigabytes: 1, speed: 100, advantages: [freeCalls] },
      {
        id: 55202,
        name: 'U18 5 GB',
        monthlyPrice: 199,
        gigabytes: 5,
        speed: 100,
        advantages: [freeCalls, rollover],
      },
    ],
  },
  {
    id: 504,
    name: both('Mobilt bredbånd', 'Mobile broadband'),
    headline: both('Bare data', 'Just data'),
    type: 'MBB',
    family: 'OTHER',
    quota: 'DATA',
    segment: 'broadband',
    portfolio: 'RAZIDADIVIRAZIR',
    plans: [
      {
        id: 55301,
        name: both('Mobilt bredbånd 50 GB', 'Mobile broadband 50 GB'),
        monthlyPrice: 349,
        gigabytes: 50,
        speed: 300,
        advantages: [rollover],
      },
      {
        id: 55302,
        name: both('Mobilt bredbånd 200 GB', 'Mobile broadband 200 GB'),
        monthlyPrice: 499,
        gigabytes: 200,
        speed: 300,
        advantages: [rollover],
      },
      {
        id: 55303,
        name: both('Mobilt bredbånd 500 GB', 'Mobile broadband 500 GB'),
        monthlyPrice: 599,
        gigabytes: 500,
        speed: 500,
        advantages: [rollover],
        freeAtFirst: both('Første måned gratis', 'First month free'),
      },
    ],
  },
  {
    id: 505,
    name: both('Kontant', 'Prepaid'),
    headline: both('Betal for det du bruker', 'Pay for what you use'),
    type: 'VOICE',
    family: 'HESKO_START_V2',
    segment: 'young',
    isPrepaid: true,
    plans: [
      { id: 55501, name: 'Kontant Start', monthlyPrice: 0, gigabytes: 1, speed: 50, advantages: [freeCalls] },
    ],
  },
  {
    id: 506,
    name: both('Trådløst bredbånd', 'Wireless broadband'),
    headline: both('Internett hjemme uten kabel', 'Internet at home without a cable'),
    type: 'FMBB',
    family: 'OTHER',
    quota: 'SPEED',
    segment: 'broadband',
    plans: [
      {
        id: 55601,
        name: both('Trådløst bredbånd 100', 'Wireless broadband 100'),
        monthlyPrice: 649,
        speed: 100,
        advantages: [rollover],
      },
    ],
  },
  {
    id: 507,
    name: both('Bedrift', 'Business'),
    headline: both('Alt du trenger på jobb', 'All you need at work'),
    type: 'VOICE',
    family: 'BASIS',
    quota: 'DATA',
    segment: 'business',
    portfolio: 'VELTRUMBUSINESS',
    plans: [
      {
        id: 55701,
        name: 'Bedrift 20 GB',
        monthlyPrice: 399,
        gigabytes: 20,
        speed: 300,
        advantages: [freeCalls],
      },
      { id: 55702, name: 'Bedrift Fri', monthlyPrice: 549, speed: 500, advantages: [freeCalls, security] },
    ],
  },
  {
    id: 508,
    name: both('Kjæledyrsporing', 'Pet tracking'),
    headline: both('Se hvor dyret ditt er', 'See where your pet is'),
    type: 'M2M',
    family: 'PET_TRACKER',
    segment: 'broadband',
    plans: [{ id: 55801, name: 'Dyresporer', monthlyPrice: 59, gigabytes: 1, speed: 10, advantages: [] }],
  },
];

export function findPlan(id: number): { plan: Plan; family: PlanFamily } {
  for (const family of planFamilies) {
    const plan = family.plans.find((candidate) => candidate.id === id);
    if (plan) return { plan, family };
  }
  throw new Error(`no plan ${id}`);
}

export const planPrices = (
  { monthlyPrice, newNumberFee = 0 }: Pick<Plan, 'monthlyPrice' | 'newNumberFee'>,
  actualPrice = monthlyPrice,
): SubscriptionPrice[] => [
  { type: 'MONTHLY_LIST_PRICE', price: monthlyPrice },
  { type: 'MONTHLY_ACTUAL_PRICE', price: actualPrice },
  { type: 'ESTABLISHMENT_FEE_NEW_NUMBER', price: newNumberFee },
  { type: 'REPLACEMENT_SIMCARD_FEE', price: 99 },
  { type: 'REPLACEMENT_E_SIMCARD_FEE', price: 0 },
];
