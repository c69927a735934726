import type { RoamingStatus } from '@/api-client/services/mobile-subscription/types';
import { formatKronerAndOre } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { type DataUsage, formatBytes } from '@/screens/usage/model/dataAmounts';
import { hasHomePrices } from '@/screens/usage/model/hasHomePrices';
import { describeLeft } from '@/screens/usage/model/makeQuotaMeter';
import type { SubscriptionUsageSummary } from './makeUsageSummary';

interface FigureTexts {
  displayText: string;
  details: string;
  /** What a screen reader says for both. */
  spoken: string;
}

/** Replaces a figure that is loading or couldn't be read, since a 0 would be misleading. */
export const missingFigure = (isLoading = false) => ({
  displayText: '–',
  details: getString(isLoading ? 'generic_loading' : 'generic_error_could_not_load_data'),
});

function makeFigure(consumed: string, left?: string): FigureTexts {
  const used = getString('generic_subscription_usage_unlimited__format', { consumed });
  return left
    ? { displayText: consumed, details: left, spoken: `${used}. ${left}` }
    : { displayText: consumed, details: getString('generic_used'), spoken: used };
}

const makeDataFigure = ({ consumed, assigned, left }: DataUsage) =>
  makeFigure(formatBytes(consumed), assigned ? describeLeft(left) : undefined);

function makeFigureAbroad({ dataPackage, payAsYouGo }: SubscriptionUsageSummary['abroadUsage']) {
  return dataPackage ? makeDataFigure(dataPackage) : makeFigure(formatKronerAndOre(payAsYouGo));
}

/** The data used at home, or abroad where it costs more. Without `usage` it couldn't be read. */
export function getSubscriptionUsageTexts(
  roaming: RoamingStatus | undefined,
  usage: SubscriptionUsageSummary | undefined,
  isLoading?: boolean,
): FigureTexts & { overline: string } {
  const isAbroad = !!roaming?.status && roaming.status !== 'NORWAY' && !hasHomePrices(roaming);
  const overline = getString(
    isAbroad ? 'PersonalOverviewScreen:sub_abroad_counter_text' : 'generic_data_norway_eu',
  );
  if (!usage) {
    const missing = missingFigure(isLoading);
    return { overline, ...missing, spoken: missing.details };
  }
  return { overline, ...(isAbroad ? makeFigureAbroad(usage.abroadUsage) : makeDataFigure(usage.homeUsage)) };
}
