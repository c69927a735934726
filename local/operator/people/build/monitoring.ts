import type { Breach, Monitoring } from '../../services/leakMonitoring';
import { both } from './text';

export const makeAsset = (text: string, verified = true): Monitoring['assets'][number] => ({
  id: `asset-${text}`,
  type: 'Email',
  text,
  verified,
});

/** The address itself is always among what was lost. */
export const makeBreach = (
  email: string,
  sourceId: string,
  { lost = [], ...facts }: Partial<Breach> = {},
): Breach => ({
  matchId: `match-${sourceId}`,
  sourceId,
  siteName: sourceId,
  description: both(
    'Uvedkommende har fått tak i brukerregisteret.',
    'Strangers got hold of the list of its users.',
  ),
  email,
  isRead: false,
  lost: [{ type: 'Email', text: email }, ...lost],
  ...facts,
});
