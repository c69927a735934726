import type { QueryClient } from '@tanstack/react-query';
import { getGetAssetsQueryKey, getGetLeakedAssetsByDomainQueryKey, getStatusQueryKey } from '@/api-client';
import type { LeaksByDomain, MonitoredAsset } from '@/api-client/services/ru-ruriv/types';
import { updateBriefly, updateOptimistically } from '@/core/cache/updateOptimistically';
import { getMatchIds } from './breachCards';

/** Optimistic update of the monitored addresses, and of what the status says about them. */
export function updateAddressesOptimistically(
  client: QueryClient,
  change: (addresses: MonitoredAsset[]) => MonitoredAsset[],
): void {
  updateOptimistically(client, getGetAssetsQueryKey(), change);
  updateBriefly(client, getStatusQueryKey(), (status) => {
    const known = client.getQueryData(getGetAssetsQueryKey());
    const addresses = change(known ?? []);
    return {
      ...status,
      hasAssets: addresses.length > 0,
      // If the list hasn't been read, another address may still be unverified.
      hasUnverifiedAssets:
        addresses.some(({ verified }) => !verified) || (!known && status.hasUnverifiedAssets),
    };
  });
}

/** Adds an address to the monitored ones, or marks it as verified. The service may write it with other capitals. */
export function updateAddressOptimistically(
  client: QueryClient,
  text: string,
  { verified }: { verified: boolean },
): void {
  const isSame = (address: MonitoredAsset) => address.text.toLowerCase() === text.toLowerCase();
  updateAddressesOptimistically(client, (addresses) =>
    addresses.some(isSame)
      ? addresses.map((address) =>
          isSame(address) ? { ...address, verified: verified || address.verified } : address,
        )
      : [...addresses, { type: 'Email', text, verified }],
  );
}

function addToArchive(archive: LeaksByDomain, leaks: LeaksByDomain): LeaksByDomain {
  const archived = getMatchIds(archive);
  const missing = leaks.domains.filter(({ matchIds = [] }) => matchIds.some((id) => !archived.has(id)));
  if (!missing.length) return archive;
  const { assets = [] } = archive;
  const domains = new Map(archive.domains.map((domain) => [domain.sourceId, domain]));
  for (const { matchIds = [], assetIndexes = [], ...site } of missing) {
    const known = domains.get(site.sourceId);
    domains.set(site.sourceId, {
      ...site,
      matchIds: [...(known?.matchIds ?? []), ...matchIds],
      assetIndexes: [...(known?.assetIndexes ?? []), ...assetIndexes.map((index) => assets.length + index)],
    });
  }
  return { assets: [...assets, ...(leaks.assets ?? [])], domains: [...domains.values()] };
}

/** Optimistic update that moves leaks from the new ones to the archive. */
export function archiveLeaksOptimistically(
  client: QueryClient,
  leaks: LeaksByDomain,
  matchIds: readonly string[],
): void {
  updateOptimistically(client, getGetLeakedAssetsByDomainQueryKey({ read: false }), (unread) => {
    const domains = unread.domains.filter((site) => site.matchIds?.some((id) => !matchIds.includes(id)));
    return domains.length ? { ...unread, domains } : { assets: [], domains: [] };
  });
  updateOptimistically(client, getGetLeakedAssetsByDomainQueryKey({ read: true }), (archive) =>
    addToArchive(archive, leaks),
  );
  updateBriefly(client, getStatusQueryKey(), (status) => ({ ...status, hasUnreadBreaches: false }));
}
