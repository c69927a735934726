import type { HandsetAgreement } from '@/api-client/services/handsets/types';

/** Whether a device is paid for month by month; an agreement that has ended counts too. */
export const isDuvoAgreement = (agreement: HandsetAgreement | undefined): boolean =>
  Boolean(agreement?.fromDate);
