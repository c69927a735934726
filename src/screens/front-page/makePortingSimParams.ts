import type { PendingOrder, PendingSimCard } from '@/api-client/services/mobile-self-service/types';
import { formatDate } from '@/core/dates';
import type { PortingSimParams } from './types';

const longDate = { format: { day: 'numeric', month: 'long', year: 'numeric' } } as const;

export const isESim = ({ formFactor }: PendingSimCard) => formFactor === 'E_SIM';

/** What the status screen tells of a number on its way here and of one of its SIM cards. */
export const makePortingSimParams = (
  { msisdn, importDateAndTime }: PendingOrder,
  sim: PendingSimCard | undefined,
): PortingSimParams => ({
  msisdn,
  iccId: sim?.iccId ?? '',
  isESim: !!sim && isESim(sim),
  status: sim?.eSimProfile?.status,
  type: sim?.simCardType,
  dateString: importDateAndTime && formatDate(importDateAndTime, longDate),
  timeString: importDateAndTime?.toLocaleTimeString('nb', { timeStyle: 'short' }),
});
