import { formatKronerAndOre } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import type { FixedCost, RecurringAndOtherModel } from '../model/costs/recurringAndOtherModel';
import { useUsageRecurringAndOtherScreenData } from '../model/costs/useUsageRecurringAndOtherScreenData';
import { makeTotalCard } from './makeTotalCard';

const makeCostCard = (group: string, { key, name, description, price }: FixedCost): ContentItem =>
  makeCard(`${group}_${key}`, [
    { type: 'titleTaglinesText', key: 'name', props: { title: name, taglines: description.filter(Boolean) } },
    price !== undefined && { type: 'titleText', key: 'price', props: { title: formatKronerAndOre(price) } },
  ]);

const makeCostCards = ({
  subscription,
  handsets,
  fixedProducts,
  variableProducts,
}: RecurringAndOtherModel) => [
  ...(subscription ? [makeCostCard('own', subscription)] : []),
  ...handsets.map((cost) => makeCostCard('handset', cost)),
  ...fixedProducts.map((cost) => makeCostCard('fixed_product', cost)),
  ...variableProducts.map((cost) => makeCostCard('variable_product', cost)),
];

/** What a subscription costs this month however much it is used. */
export function UsageRecurringAndOtherScreen({
  params: { msisdn },
}: Pick<ScreenProps<'UsageRecurringAndOtherScreen'>, 'params'>) {
  const { data, error, refetch } = useUsageRecurringAndOtherScreenData(msisdn);
  const totalCard = makeTotalCard(
    getString('usage_recurring_summary_title'),
    getString('usage_fixed_costs_details'),
    data?.totalPrice,
    error,
  );
  const makeRows = () => {
    if (data) return makeCostCards(data);
    return error ? [makeReadErrorCard(error, refetch)] : [];
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        { key: 'total', data: [totalCard] },
        { key: 'costs', data: makeRows() },
      ])}
    />
  );
}
