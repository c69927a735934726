import type { PrepaidRecharge } from '@/api-client/services/mobile-usage/types';
import { notFound } from '../api/refuse';
import type { PersonData } from '../people/PersonData';
import { numberOf } from './findLine';

/** The money on a prepaid subscription. */
export interface PrepaidAccount {
  msisdn: string;
  balance: number;
  /** Newest first. */
  recharges: PrepaidRecharge[];
}

export function findPrepaidAccount({ prepaidAccounts }: PersonData, endUserId: string): PrepaidAccount {
  const account = prepaidAccounts.find(({ msisdn }) => msisdn === numberOf(endUserId));
  if (!account) throw notFound('The prepaid balance');
  return account;
}

/** What was paid reaches the balance and the history. */
export function topUp(customer: PersonData, endUserId: string, paidAmount: number) {
  const account = findPrepaidAccount(customer, endUserId);
  const bonusAmount = paidAmount >= 400 ? 50 : 0;
  account.balance += paidAmount + bonusAmount;
  account.recharges.unshift({ timestamp: new Date(), paidAmount, bonusAmount });
}
