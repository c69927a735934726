import type { TuvraProductCatalog } from '@/api-client/services/tv-content/types';

/** A slot takes one package of points. */
export interface SlotsData {
  includedSlotsAmount: number;
  filledIncludedSlotsAmount: number;
  /** Slots that cost more. */
  filledExtraSlotsAmount: number;
}

export function getSlotsData(
  catalog: TuvraProductCatalog['productCatalog'],
  usedPointCount = 0,
): SlotsData | undefined {
  const slotSize = catalog?.pointsInPointPackage ?? 0;
  if (slotSize <= 0) return undefined;
  const included = Math.ceil((catalog?.includedPointCount ?? 0) / slotSize);
  const used = Math.ceil(usedPointCount / slotSize);
  return {
    includedSlotsAmount: included,
    filledIncludedSlotsAmount: Math.min(used, included),
    filledExtraSlotsAmount: Math.max(0, used - included),
  };
}

/** What is left for channels: a streaming service takes a whole package. */
export function getOptionalTvChannelsUsage(points: {
  usedPointCount: number;
  slotSize: number;
  numberOfPaidStreamingServices: number;
}): { usedChannelPoints: number; maximumChannelPoints: number } | undefined {
  const { usedPointCount, slotSize, numberOfPaidStreamingServices } = points;
  const usedChannelPoints = usedPointCount - numberOfPaidStreamingServices * slotSize;
  if (usedChannelPoints <= 0 || slotSize <= 0) return undefined;
  return { usedChannelPoints, maximumChannelPoints: Math.ceil(usedChannelPoints / slotSize) * slotSize };
}
