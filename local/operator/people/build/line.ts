import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { InventoryOrder } from '@/api-client/services/mobile-product/types';
import type {
  IncludedUsage,
  MobileSubscription,
  RoamingStatus,
  SubscriptionCampaign,
  SubscriptionPrice,
} from '@/api-client/services/mobile-subscription/types';
import type { TwinConfig } from '@/api-client/services/mobile-traffic-configuration/types';
import type { Role } from '@/api-client/shared-types';
import { extrasOfPlan, findExtra, plansWithSecurity } from '../../catalogue/extras';
import { findPlan, type Plan, planPrices } from '../../catalogue/plans';
import { inDays, inMonths } from './dates';
import { makeSim, type Sim } from './sim';
import { both } from './text';
import { type LineUsage, makeUsage, type UsageFacts } from './usage';
import { usualVoiceMail, type VoiceMail } from './voiceMail';

/** An extra that the subscription has, gets or loses. */
interface LineProduct {
  productId: number;
  order: InventoryOrder & { inventoryProductId: string };
}

/** A mobile subscription with everything around it. */
export interface Line {
  subscription: Omit<MobileSubscription, 'simcards' | 'childProducts'>;
  sims: Sim[];
  products: LineProduct[];
  user: CustomerRecord;
  owner: CustomerRecord;
  payer: CustomerRecord;
  /** Ids of the extras that the operator recommends for it. */
  recommended: number[];
  triesNewProducts: boolean;
  /** None when the employer hides them. */
  prices: SubscriptionPrice[];
  /** What it costs to leave the plan within its binding period, in kroner. */
  terminationFee?: number;
  campaigns: SubscriptionCampaign[];
  roaming: RoamingStatus;
  usage: LineUsage;
  voiceMail: VoiceMail;
  /** What the twin SIM card receives too. */
  twin: TwinConfig;
}

interface LineFacts {
  /** With its country code, after which no Norwegian number begins with 42, 43, 44 or 49. */
  number: string;
  /** Id of the plan. */
  plan: number;
  /** The customer whose records these are. */
  self: CustomerRecord;
  /** Each is the customer when not given. */
  user?: CustomerRecord;
  owner?: CustomerRecord;
  payer?: CustomerRecord;
  sims?: Sim[];
  /** Ids of the extras that it has beside those of its plan. */
  products?: number[];
  /** Orders for extras that stay under way. */
  changing?: Record<number, InventoryOrder['status']>;
  recommended?: number[];
  triesNewProducts?: boolean;
  usage?: UsageFacts;
  voiceMail?: Partial<VoiceMail>;
  prices?: SubscriptionPrice[];
  terminationFee?: number;
  campaigns?: SubscriptionCampaign[];
  roaming?: RoamingStatus;
  subscription?: Partial<MobileSubscription>;
}

/** Inventory ids are unique within a subscription. */
export const makeProduct = (productId: number, validFrom: Date): LineProduct => ({
  productId,
  order: { status: 'NO_CHANGE', inventoryProductId: String(productId * 10 + 1), validFrom },
});

const atHome: RoamingStatus = {
  status: 'NORWAY',
  countryIso: 'NO',
  countryName: both('Norge', 'Norway'),
  isRoamLikeHomeEnabled: true,
};

export function includedUsage({ gigabytes, speed }: Plan): IncludedUsage[] {
  const speedText = both(`Opptil ${speed} Mbit/s`, `Up to ${speed} Mbit/s`);
  const data: IncludedUsage = gigabytes
    ? {
        trafficType: 'DATA',
        quotaType: 'PERIODIC',
        value: gigabytes,
        unit: 'GB',
        description: `${gigabytes} GB`,
      }
    : { trafficType: 'DATA', quotaType: 'UNLIMITED', description: both('Ubegrenset data', 'Unlimited data') };
  return [data, { trafficType: 'BANDWIDTH', quotaType: 'BULK', description: speedText }];
}

/** What the plan decides about a subscription; a change of plan replaces it. */
export function planFacts(planId: number) {
  const { plan, family } = findPlan(planId);
  return {
    subscriptionProductId: plan.id,
    name: plan.name,
    description: family.headline,
    subscriptionType: family.type,
    subscriptionFamily: family.family,
    ...(family.quota && { dataQuotaType: family.quota }),
    isPrepaid: Boolean(family.isPrepaid),
    isCorporate: family.portfolio === 'VELTRUMBUSINESS',
    included: includedUsage(plan),
    totalPrice: { totalPrice: plan.monthlyPrice, totalMonthlyPrice: plan.monthlyPrice },
    texts: [
      { type: 'ONE_LINE_DESCRIPTION', value: family.headline },
      {
        type: 'TERMS_AND_CONDITIONS',
        value: both(
          '<p>Vilkårene for mobilabonnement gjelder.</p>',
          '<p>The terms for mobile subscriptions apply.</p>',
        ),
      },
    ],
    classifications: [
      { name: plansWithSecurity.includes(plan.id) ? 'SAFETY_LEVEL_HIGH' : 'SAFETY_LEVEL_MEDIUM' },
    ],
  };
}

/** Some calls and messages, and a third of the data. */
const usualUsage = ({ gigabytes = 40 }: Plan, isVoice: boolean): UsageFacts => ({
  gigabytes: gigabytes / 3,
  ...(isVoice && { calls: 9, texts: 14, pictures: 2 }),
});

export function makeLine({
  number,
  plan,
  self,
  user = self,
  owner = self,
  payer = self,
  ...facts
}: LineFacts): Line {
  const holders: [Role, CustomerRecord][] = [
    ['USER', user],
    ['PAYER', payer],
    ['OWNER', owner],
  ];
  const fixed = planFacts(plan);
  return {
    subscription: {
      msisdn: number,
      subscriptionId: Number(number) - 4_730_000_000,
      ...fixed,
      roles: holders.filter(([, holder]) => holder.userId === self.userId).map(([role]) => role),
      userIsUser: user.userId === self.userId,
      hasInvoiceControl: false,
      hasOstrik: false,
      isMemberOfBrevolaAgreement: false,
      quarantineInfo: { isQuarantined: false },
      hybrid: { isTransferable: false },
      ...facts.subscription,
    },
    sims: facts.sims ?? [makeSim(number)],
    products: [...extrasOfPlan(fixed), ...(facts.products ?? [])].map((productId) => {
      // Extras that are paid once expire soon, so these were bought only days ago.
      const product = makeProduct(productId, findExtra(productId)?.extra.once ? inDays(-5) : inMonths(-6));
      const status = facts.changing?.[productId] ?? product.order.status;
      return { ...product, order: { ...product.order, status } };
    }),
    recommended: facts.recommended ?? [],
    triesNewProducts: facts.triesNewProducts ?? false,
    user,
    owner,
    payer,
    prices: facts.prices ?? planPrices(findPlan(plan).plan),
    terminationFee: facts.terminationFee,
    campaigns: facts.campaigns ?? [],
    roaming: facts.roaming ?? atHome,
    usage: makeUsage({
      ...usualUsage(findPlan(plan).plan, fixed.subscriptionType === 'VOICE'),
      ...facts.usage,
    }),
    voiceMail: { ...usualVoiceMail(), ...facts.voiceMail },
    twin: {
      smsConfig: { copyStatus: 'ON' },
      mmsConfig: { receiveCopy: false },
      voiceConfig: { incomingVoiceIsBlocked: 'UNSUBSCRIBED' },
    },
  };
}
