import type { IncludedUsage, RoamingStatus } from '@/api-client/services/mobile-subscription/types';
import { formatKronerAndOre } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { formatBytes, toBytes } from '@/screens/usage/model/dataAmounts';
import { hasHomePrices } from '@/screens/usage/model/hasHomePrices';
import type { SubscriptionUsageSummary } from './makeUsageSummary';

export interface FigureTexts {
  overline: string;
  displayText: string;
  details: string;
}

const remains = (bytes: number) =>
  getString('generic_amount_remains__format', { amount: formatBytes(bytes) });

/** Replaces a figure that is loading or couldn't be read, since a 0 would be misleading. */
export const missingFigure = (isLoading = false) => ({
  displayText: '–',
  details: getString(isLoading ? 'generic_loading' : 'generic_error_could_not_load_data'),
});

function getTextsAbroad({ abroadUsage }: SubscriptionUsageSummary): Omit<FigureTexts, 'overline'> {
  const { dataPackage, payAsYouGo } = abroadUsage;
  if (!dataPackage) {
    return { displayText: formatKronerAndOre(payAsYouGo), details: getString('generic_used') };
  }
  const { consumed, assigned, unit } = dataPackage.usage ?? {};
  const used = toBytes(consumed, unit);
  return { displayText: formatBytes(used), details: remains(toBytes(assigned, unit) - used) };
}

function getTextsAtHome(
  { homeUsage }: SubscriptionUsageSummary,
  included: IncludedUsage | undefined,
): Omit<FigureTexts, 'overline'> {
  const total = homeUsage.assigned || toBytes(included?.value, included?.unit);
  const left = homeUsage.left ?? total - homeUsage.consumed;
  // Some plans include no data, and charge what is used.
  const hasQuota = (total || left) > 0 && included?.quotaType !== 'UNLIMITED';
  return {
    displayText: formatBytes(homeUsage.consumed),
    details: hasQuota ? remains(left) : getString('generic_used'),
  };
}

/** The data used at home, or abroad where they cost more. `included` is the plan's own data; without `usage` it couldn't be read. */
export function getSubscriptionUsageTexts(
  roaming: RoamingStatus | undefined,
  included: IncludedUsage | undefined,
  usage: SubscriptionUsageSummary | undefined,
  isLoading?: boolean,
): FigureTexts {
  const isAbroad = !!roaming && roaming.status !== 'NORWAY' && !hasHomePrices(roaming);
  const overline = getString(
    isAbroad ? 'PersonalOverviewScreen:sub_abroad_counter_text' : 'generic_data_norway_eu',
  );
  if (!usage) return { overline, ...missingFigure(isLoading) };
  return { overline, ...(isAbroad ? getTextsAbroad(usage) : getTextsAtHome(usage, included)) };
}
