import type { PendingOrder, PendingSimCard } from '@/api-client/services/mobile-self-service/types';
import { findPlan } from '../../catalogue/plans';
import { makeSim } from './sim';

interface OrderFacts {
  number: string;
  plan: number;
  isEsim: boolean;
  /** When a number moves here from another operator. */
  importedAt?: Date;
}

/** A number that is on its way. */
export function makeMobileOrder({ number, plan, isEsim, importedAt }: OrderFacts): PendingOrder {
  const simCard: PendingSimCard = {
    iccId: makeSim(number).iccId,
    simCardType: 'MAIN_SIM',
    formFactor: isEsim ? 'E_SIM' : 'MULTI_SIM',
    ...(isEsim && { eSimProfile: { status: 'RELEASED' } }),
  };
  return {
    msisdn: number,
    orderType: importedAt ? 'IMPORT' : 'NEW',
    orderDate: new Date(),
    ...(importedAt && { importDateAndTime: importedAt }),
    productName: findPlan(plan).plan.name,
    simCards: [simCard],
  };
}
