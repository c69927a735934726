import type { HandsetsV1SimCardType } from '@/api-client/value-sets';

/** The kind of card that a SIM product stands for, by the names of its classifications. */
export function getSimTypeFromClassificaitons(names: readonly string[]): HandsetsV1SimCardType {
  if (names.includes('Multi-SIM Data')) return 'DATACARD1';
  return names.includes('Multi-SIM Voice') ? 'TWIN' : 'MAIN';
}
