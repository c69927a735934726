import { differenceInYears } from 'date-fns';
import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { SubscriptionDiscount } from '@/api-client/services/mobile-subscription/types';
import type { Plan, PlanFamily } from '../catalogue/plans';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';

export interface PlanDiscount {
  type: NonNullable<SubscriptionDiscount['discountType']>;
  name: string;
  /** In kroner a month. */
  off: number;
}

/** The largest first. */
export const planDiscounts: PlanDiscount[] = [
  { type: 'SUBSCR_UNDER_13', name: both('Under 13 år', 'Under 13'), off: 100 },
  { type: 'SUBSCR_UNDER_30', name: both('Under 30 år', 'Under 30'), off: 80 },
  { type: 'SUBSCR_FAMILY_DISCOUNT', name: both('Familierabatt', 'Family discount'), off: 50 },
];

export const discountedPrice = ({ monthlyPrice }: Plan, { off }: PlanDiscount): number =>
  Math.max(monthlyPrice - off, 49);

/** The largest discount that an order gives on a private plan: for a young user, or for one voice plan more. */
export function findPlanDiscount(
  { lines }: PersonData,
  { type: planType, portfolio }: PlanFamily,
  { birthDate }: CustomerRecord,
): PlanDiscount | undefined {
  if (planType !== 'VOICE' || portfolio !== 'RAZIDADIVIRAZIR') return undefined;
  const age = birthDate ? differenceInYears(new Date(), birthDate) : Number.POSITIVE_INFINITY;
  const applies: Record<string, boolean> = {
    SUBSCR_UNDER_13: age < 13,
    SUBSCR_UNDER_30: age < 30,
    SUBSCR_FAMILY_DISCOUNT: lines.some(({ subscription }) => subscription.subscriptionType === 'VOICE'),
  };
  return planDiscounts.find(({ type }) => applies[type]);
}
