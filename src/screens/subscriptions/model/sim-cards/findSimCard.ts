import type { HandsetEntry } from '@/api-client/services/handsets/types';
import { isSameNumber } from '@/core/format/phoneNumbers';
import type { DeviceSimCard } from './types';

/**
 * The card with the serial number, or else the first with the number of its own, which a replacement shares. What isn't
 * known matches no card.
 */
export const findSimCard = (
  devices: readonly HandsetEntry[] | undefined,
  { iccId, msisdn }: { iccId?: string; msisdn?: string },
): DeviceSimCard | undefined => {
  const cards = devices?.map(({ simCard }) => simCard);
  return (
    cards?.find((card) => iccId && card?.iccId === iccId) ??
    cards?.find((card) => msisdn && isSameNumber(card?.msisdn, msisdn))
  );
};
