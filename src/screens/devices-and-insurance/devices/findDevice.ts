import type { HandsetEntry } from '@/api-client/services/handsets/types';
import { isSameNumber } from '@/core/format/phoneNumbers';

/**
 * A device with the SIM card in it. Where it holds two cards, the one with the number. The number alone finds the card of
 * a device that the operator doesn't know.
 */
export function findDevice(
  devices: HandsetEntry[] | undefined,
  imei: string | undefined,
  msisdn: string | undefined,
): HandsetEntry | undefined {
  const entries = imei ? devices?.filter(({ handset }) => handset?.imei === imei) : devices;
  const withNumber = entries?.find(({ simCard }) => !!msisdn && isSameNumber(simCard?.msisdn, msisdn));
  return withNumber ?? (imei ? entries?.[0] : undefined);
}
