import type { HandsetEntry } from '@/api-client/services/handsets/types';

/** A device with the SIM card in it. Where it holds two cards, the one with the number. */
export function findDevice(
  devices: HandsetEntry[] | undefined,
  imei: string | undefined,
  msisdn: string | undefined,
): HandsetEntry | undefined {
  const entries = imei ? (devices?.filter(({ handset }) => handset?.imei === imei) ?? []) : [];
  return entries.find(({ simCard }) => simCard?.msisdn === msisdn) ?? entries[0];
}
