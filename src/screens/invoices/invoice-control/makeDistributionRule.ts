import type { Country } from '@/api-client/services/countries/types';
import type { DeductionRule } from '@/api-client/services/invoice-control/types';
import { formatKronerAndOre } from '@/core/format/numbers';
import { getString, type TextKey } from '@/core/texts/getString';
import type { ContentItem, PropsOf } from '@/framework/content/types';
import { getCountryName } from '@/screens/usage/model/getCountryName';

type Line = PropsOf<'detailsManySupportText'>['supportList'][number];

const label = (key: TextKey) => `${getString(key)}:`;
const makeLine = (key: TextKey, support: string): Line => ({ leftBoldText: label(key), support });

function makePayerLines(value: number | undefined): Line[] {
  if (value === undefined) return [makeLine('generic_payer', getString('generic_business'))];
  if (value === 0) return [makeLine('generic_payer', getString('generic_employee'))];
  return [
    makeLine('generic_payer', getString('generic_cost_sharing')),
    makeLine('CostDistributionRulesScreen:covered_by_business', formatKronerAndOre(value)),
  ];
}

/** Who pays a level of the costs. `countries` are missing until they are read. */
export function makeDistributionRule(
  { levelId, levelName = '', value, contentExceptions = [], countryExceptions = [] }: DeductionRule,
  countries: readonly Country[] | undefined,
): ContentItem {
  const contents = contentExceptions.map(({ contentItem }) => contentItem).join(', ');
  const places = countries
    ?.filter(({ isoCodeAlpha3 }) => countryExceptions.includes(isoCodeAlpha3))
    .map(getCountryName)
    .join(', ');
  const exceptions = 'CostDistributionRulesScreen:exceptions_always_covered';
  const supportList = makePayerLines(value);
  const hasBoth = contentExceptions.length > 0 && countryExceptions.length > 0;
  if (contentExceptions.length)
    supportList.push(makeLine(exceptions, hasBoth ? `${label('generic_content')} ${contents}.` : contents));
  if (countryExceptions.length && places)
    supportList.push(
      hasBoth ? { support: `${label('generic_countries')} ${places}` } : makeLine(exceptions, places),
    );
  return {
    type: 'detailsManySupportText',
    key: `rule_${levelId}`,
    props: { details: levelName, supportList },
  };
}
