import { isOfferedUntil } from '@/core/preferences/cardExpiry';
import { type ExpiryTimes, getPreferenceKeyToHideAbroadCard, prefixForHideAbroadCard } from '../dismissals';
import type { RoamingAbroadEntry } from '../types';

export type RoamingEntry = Omit<RoamingAbroadEntry, 'cardIsVisible'>;

/** "prefix:SE_msisdn:42130811" */
const keyParts = new RegExp(`^${prefixForHideAbroadCard}:(.*?)_msisdn:(.+)$`);

/**
 * Drops dismissals for countries that the numbers have left, so that the card shows on the next visit. Returns
 * the same map when nothing changed.
 */
export function withoutOutdatedDismissals(times: ExpiryTimes, entries: RoamingEntry[]): ExpiryTimes {
  const isOutdated = (key: string, time: number) => {
    const [, countryIso, number] = keyParts.exec(key) ?? [];
    return (
      time === 0 &&
      number !== undefined &&
      entries.some(
        ({ msisdn, roamingStatus }) =>
          msisdn === number && roamingStatus && roamingStatus.countryIso !== countryIso,
      )
    );
  };
  const kept = Object.entries(times).filter(([key, time]) => !isOutdated(key, time));
  return kept.length === Object.keys(times).length ? times : Object.fromEntries(kept);
}

export const makeRoamingAbroadInfo = (entries: RoamingEntry[], times: ExpiryTimes): RoamingAbroadEntry[] =>
  entries
    .filter(({ roamingStatus }) => roamingStatus?.status !== 'NORWAY')
    .map((entry) => {
      const countryIso = entry.roamingStatus?.countryIso;
      const cardIsVisible =
        !!countryIso && isOfferedUntil(times[getPreferenceKeyToHideAbroadCard(countryIso, entry.msisdn)]);
      return { ...entry, cardIsVisible };
    });
