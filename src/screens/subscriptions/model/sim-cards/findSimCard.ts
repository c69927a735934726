import type { HandsetEntry } from '@/api-client/services/handsets/types';
import type { DeviceSimCard } from './types';

/** The first card with the serial number or the number of its own. What isn't known matches no card. */
export const findSimCard = (
  devices: readonly HandsetEntry[] | undefined,
  { iccId, msisdn }: { iccId?: string; msisdn?: string },
): DeviceSimCard | undefined =>
  devices?.find(
    ({ simCard }) => (iccId && simCard?.iccId === iccId) || (msisdn && simCard?.msisdn === msisdn),
  )?.simCard;
