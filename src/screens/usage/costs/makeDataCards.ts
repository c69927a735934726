import type { InventoryCost } from '@/api-client/services/mobile-product/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { isDatePassed } from '@/core/dates';
import { formatKronerAndOre } from '@/core/format/numbers';
import { isSameId } from '@/core/isSameId';
import { getMainPrice } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeCard, makeText } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';
import { sumPrices } from '../model/costs/calculateInventoryCosts';
import {
  formatBytes,
  getHomeCounters,
  isTransferedFromLastMonth,
  readCounter,
  sumHomeData,
} from '../model/dataAmounts';
import { describeUse, makeQuotaMeter } from '../model/makeQuotaMeter';
import { getDescription, getNameFromCounterType } from './describeCounter';

interface DataCard {
  name: string;
  description?: string;
  meter?: ContentItem;
  price?: string;
}

const makeDataCard = ({ name, description, meter, price }: DataCard, index: number): ContentItem =>
  makeCard(`counter_${index}`, [
    { type: 'titleTagline', key: 'name', props: { title: name, tagline: description, isInteractive: false } },
    meter,
    price && { type: 'titleText', key: 'price', props: { title: price } },
  ]);

const startOf = ({ validFrom }: UsageCounter) => validFrom?.getTime() ?? 0;

/**
 * Gives each cost to one counter, which may stand for several packages. Of two equal packages the later one was paid for
 * this month.
 */
function shareCosts(counters: UsageCounter[], costs: InventoryCost[]) {
  const unlisted = new Set(costs);
  const costsOf = new Map<UsageCounter, InventoryCost[]>();
  for (const counter of [...counters].sort((one, other) => startOf(other) - startOf(one))) {
    const own = (counter.products ?? []).flatMap(({ productId, count }) =>
      [...unlisted].filter((cost) => isSameId(cost.productId, productId)).slice(0, count || 1),
    );
    for (const cost of own) unlisted.delete(cost);
    costsOf.set(counter, own);
  }
  return { costsOf, unlisted };
}

const formatCosts = (costs: InventoryCost[] = []) =>
  costs.some(({ prices }) => prices?.length) ? formatKronerAndOre(sumPrices(costs)) : undefined;

const makeUsedText = (consumed: number): ContentItem => makeText('used', describeUse(consumed));

const payAsYouGo = (consumed: number): DataCard => ({
  name: getString('usage_data_details_paygo_domestic'),
  meter: makeUsedText(consumed),
  // What this data has cost is known only as part of the total.
  price: consumed ? undefined : formatKronerAndOre(0),
});

function makeHomeMeter(counter: UsageCounter, description?: string): ContentItem {
  const quota = readCounter(counter);
  if (quota.assigned) return makeQuotaMeter('quota', quota);
  const { consumed } = quota;
  const title = formatBytes(consumed);
  if (counter.counterType === 'INCLUDED_IN_SUBSCRIPTION')
    return { type: 'unlimitedUsage', key: 'unlimited', props: { title } };
  if (!consumed) return makeUsedText(0);
  const props = { title, description: description ?? describeUse(consumed), isInteractive: false };
  return { type: 'titleDescription', key: 'used', props };
}

function describeHomeCounter(counter: UsageCounter, costs: InventoryCost[] | undefined): DataCard {
  const description = getDescription(counter);
  return {
    name: getNameFromCounterType(counter),
    description,
    meter: makeHomeMeter(counter, description),
    price:
      counter.counterType === 'INCLUDED_IN_SUBSCRIPTION'
        ? getString('usage_price_included')
        : formatCosts(costs),
  };
}

/** A quota of 0 is none. Where data is paid for as it is used, the quota says nothing. */
const isEmptyQuota = ({ counterType, usage }: UsageCounter) =>
  usage?.assigned === 0 && !(counterType === 'PAY_AS_YOU_GO' && usage.consumed);

/** The data for Norway and the EU. */
export function makeHomeDataCards(
  counters: UsageCounter[],
  costs: InventoryCost[],
  subscription?: MobileSubscription,
): ContentItem[] {
  const listed = getHomeCounters(counters, subscription).filter((counter) => !isEmptyQuota(counter));
  // What is left of a package was paid last month.
  const { costsOf } = shareCosts(
    listed.filter((counter) => !isTransferedFromLastMonth(counter)),
    costs,
  );
  const cards = listed.map((counter) => describeHomeCounter(counter, costsOf.get(counter)));
  return (cards.length ? cards : [payAsYouGo(sumHomeData(counters).consumed)]).map(makeDataCard);
}

function makeRoamingMeter(counter: UsageCounter): ContentItem | undefined {
  const quota = readCounter(counter);
  if (quota.assigned && counter.usage?.consumed !== undefined) return makeQuotaMeter('quota', quota);
  return quota.consumed ? makeUsedText(quota.consumed) : undefined;
}

const isShownAbroad = ({ usageType, areaZoneType, counterType, validTo }: UsageCounter) => {
  if (usageType !== 'DATA' || areaZoneType !== 'ROAMING') return false;
  if (counterType === 'PAY_AS_YOU_GO') return validTo !== undefined && !isDatePassed(validTo);
  return counterType === 'INCLUDED_IN_SUBSCRIPTION' || counterType === 'EXTRA';
};

const getRoamingName = ({ counterType, products }: UsageCounter) =>
  counterType === 'PAY_AS_YOU_GO'
    ? getString('usage_data_details_paygo_abroad')
    : (products?.[0]?.name ?? getString('usage_data_details_extra_domestic'));

/** The data for outside the EU, and then what was paid for packages that have no counter. */
export function makeRoamingDataCards(counters: UsageCounter[], costs: InventoryCost[]): ContentItem[] {
  const shown = counters.filter(isShownAbroad);
  const { costsOf, unlisted } = shareCosts(shown, costs);
  const used = shown.map((counter): DataCard => {
    const ownCost = counter.cost?.consumed;
    return {
      name: getRoamingName(counter),
      description: getDescription(counter),
      meter: makeRoamingMeter(counter),
      price: formatCosts(costsOf.get(counter)) ?? (ownCost ? formatKronerAndOre(ownCost) : undefined),
    };
  });
  const paid = [...unlisted].map(
    ({ productName = '', prices, validTo }): DataCard => ({
      name: productName,
      // One that was just ordered has no counter yet.
      description:
        validTo && !isDatePassed(validTo) ? undefined : getString('usage_abroad_other_data_description'),
      price: formatKronerAndOre(getMainPrice(prices)),
    }),
  );
  return [...used, ...paid].map(makeDataCard);
}
