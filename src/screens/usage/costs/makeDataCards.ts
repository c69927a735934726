import type { InventoryCost } from '@/api-client/services/mobile-product/types';
import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { isDatePassed } from '@/core/dates';
import { formatKronerAndOre } from '@/core/format/numbers';
import { isSameId } from '@/core/isSameId';
import { getMainPrice } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeCard, makeText } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';
import { formatBytes, isHomeData, readCounter, sumHomeData } from '../model/dataAmounts';
import { describeUse, makeQuotaMeter } from '../model/makeQuotaMeter';
import { getDescription, getNameFromCounterType, isTransferedFromLastMonth } from './describeCounter';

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

const findCost = ({ products = [] }: UsageCounter, costs: InventoryCost[]) =>
  costs.find(({ productId }) => products.some((product) => isSameId(product.productId, productId)));

const formatCost = (cost: InventoryCost | undefined) =>
  cost?.prices?.length ? formatKronerAndOre(getMainPrice(cost.prices)) : undefined;

const makeUsedText = (consumed: number): ContentItem => makeText('used', describeUse(consumed));

const payAsYouGo = (consumed: number): DataCard => ({
  name: getString('usage_data_details_paygo_domestic'),
  meter: makeUsedText(consumed),
  // What use has cost is only part of the total.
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

function describeHomeCounter(counter: UsageCounter, costs: InventoryCost[]): DataCard {
  const description = getDescription(counter);
  return {
    name: getNameFromCounterType(counter),
    description,
    meter: makeHomeMeter(counter, description),
    price:
      counter.counterType === 'INCLUDED_IN_SUBSCRIPTION'
        ? getString('usage_price_included')
        : // What is left of a package was paid last month.
          formatCost(isTransferedFromLastMonth(counter) ? undefined : findCost(counter, costs)),
  };
}

/** A quota of 0 is none. Where data is paid for as it is used, the quota says nothing. */
const isEmptyQuota = ({ counterType, usage }: UsageCounter) =>
  usage?.assigned === 0 && !(counterType === 'PAY_AS_YOU_GO' && usage.consumed);

/** The data for Norway and the EU. */
export function makeHomeDataCards(counters: UsageCounter[], costs: InventoryCost[]): ContentItem[] {
  const listed = counters.filter((counter) => isHomeData(counter) && !isEmptyQuota(counter));
  const cards = listed.map((counter) => describeHomeCounter(counter, costs));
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
  const unlisted = new Set(costs);
  const used = counters.filter(isShownAbroad).map((counter): DataCard => {
    const cost = findCost(counter, [...unlisted]);
    if (cost) unlisted.delete(cost);
    const ownCost = counter.cost?.consumed;
    return {
      name: getRoamingName(counter),
      description: getDescription(counter),
      meter: makeRoamingMeter(counter),
      price: formatCost(cost) ?? (ownCost ? formatKronerAndOre(ownCost) : undefined),
    };
  });
  const paid = [...unlisted].map(
    ({ productName = '', prices }): DataCard => ({
      name: productName,
      description: getString('usage_abroad_other_data_description'),
      price: formatKronerAndOre(getMainPrice(prices)),
    }),
  );
  return [...used, ...paid].map(makeDataCard);
}
