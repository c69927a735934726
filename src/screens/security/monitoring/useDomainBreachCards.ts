import { useState } from 'react';
import type { LeaksByDomain } from '@/api-client/services/ru-ruriv/types';
import { toggleElement, withoutTheUndefined } from '@/core/arrays';
import type { StackItem } from '@/framework/content/types';
import { makeDomainBreachOverviewCard } from './breachCards';

/** One card for each site, which the user folds and unfolds. */
export function useDomainBreachCards(
  leaks: LeaksByDomain | undefined,
  { areExpandedAtFirst }: { areExpandedAtFirst: boolean },
): StackItem[] {
  const [toggled, setToggled] = useState<string[]>([]);
  const toggle = (id: string) => setToggled((ids) => toggleElement(ids, id));
  if (!leaks) return [];
  return leaks.domains.flatMap(({ sourceId, siteName, description, assetIndexes = [], matchIds = [] }) => {
    const assets = withoutTheUndefined(assetIndexes.map((index) => leaks.assets?.[index]));
    if (!assets.length && !matchIds.length) return [];
    return makeDomainBreachOverviewCard({
      sourceId,
      title: siteName || sourceId,
      tagline: description,
      assets,
      isExpanded: toggled.includes(sourceId) !== areExpandedAtFirst,
      onToggle: () => toggle(sourceId),
    });
  });
}
