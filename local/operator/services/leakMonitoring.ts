import { randomUUID } from 'node:crypto';
import type { LeakedAsset, MonitoredAsset } from '@/api-client/services/ru-ruriv/types';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import { both } from '../people/build/text';
import { isEmail } from './customers';

/** A site that lost what it knew about the owner of a monitored address. */
export interface Breach {
  matchId: string;
  sourceId: string;
  siteName?: string;
  description?: string;
  email: string;
  isRead: boolean;
  lost: Pick<LeakedAsset, 'type' | 'text'>[];
}

export interface Monitoring {
  assets: (MonitoredAsset & { id: string })[];
  breaches: Breach[];
}

const mostAddresses = 5;

/** One entry for each leaked thing, however many sites lost it. */
function toLeakedAssets(breaches: Breach[]): LeakedAsset[] {
  const assets = new Map<string, LeakedAsset>();
  for (const { matchId, lost } of breaches)
    for (const { type, text } of lost) {
      const id = `${type}-${text}`;
      const matchIds = [...(assets.get(id)?.matchIds ?? []), matchId];
      assets.set(id, { id, type, text, matchIds });
    }
  return [...assets.values()];
}

on('status', ({ customer: { monitoring } }) => ({
  hasAssets: monitoring.assets.length > 0,
  hasUnverifiedAssets: monitoring.assets.some(({ verified }) => !verified),
  hasUnreadBreaches: monitoring.breaches.some(({ isRead }) => !isRead),
}));
on('getFeatures', () => [{ name: 'ASSETS', items: ['EMAIL'], maxQuantity: mostAddresses }]);
on('getAssets', ({ customer }) => customer.monitoring.assets);

on('getAllLeakedAssets', ({ customer }) => ({ assets: toLeakedAssets(customer.monitoring.breaches) }));

on('getLeakedAssetsByDomain', ({ customer, query }) => {
  const breaches = customer.monitoring.breaches.filter(
    ({ isRead }) => query.read === undefined || isRead === (query.read === 'true'),
  );
  const assets = toLeakedAssets(breaches);
  return {
    assets,
    domains: breaches.map(({ matchId, sourceId, siteName, description }) => ({
      sourceId,
      ...(siteName && { siteName }),
      ...(description && { description }),
      matchIds: [matchId],
      assetIndexes: assets.flatMap(({ matchIds }, index) => (matchIds?.includes(matchId) ? [index] : [])),
    })),
  };
});

on('acknowledgeMatch', ({ customer, body }) => {
  for (const breach of customer.monitoring.breaches)
    if (body.matchIds.includes(breach.matchId)) breach.isRead = body.isRead;
});

on('addAsset', ({ customer: { monitoring }, body }) => {
  const text = body.value.trim().toLowerCase();
  if (!isEmail(text))
    throw refuse(400, 400, both('Dette er ikke en e-postadresse', 'This is not an e-mail address'));
  if (monitoring.assets.some((asset) => asset.text === text))
    throw refuse(409, 409, both('Adressen overvåkes allerede', 'The address is monitored already'));
  if (monitoring.assets.length >= mostAddresses)
    throw refuse(
      409,
      410,
      both(
        `Du kan ikke ha flere enn ${mostAddresses} adresser`,
        `No more than ${mostAddresses} addresses can be monitored`,
      ),
    );
  monitoring.assets.push({ id: randomUUID(), type: 'Email', text, verified: false });
});

/** The code came to the address that was added last; no message is sent, so any code is right but zeros. */
on('verifyAssetOwnership', ({ customer: { monitoring }, body }) => {
  const asset = monitoring.assets.filter(({ verified }) => !verified).at(-1);
  if (!asset || !/[^0\s]/.test(body.token))
    throw refuse(400, 400, both('Koden er ikke gyldig', 'The code is not valid'));
  asset.verified = true;
});

on('deleteAsset', ({ customer: { monitoring }, params }) => {
  const asset = monitoring.assets.find(({ id }) => id === params.assetId);
  if (!asset) throw notFound('The address');
  monitoring.assets = monitoring.assets.filter((other) => other !== asset);
  monitoring.breaches = monitoring.breaches.filter(({ email }) => email !== asset.text);
});
