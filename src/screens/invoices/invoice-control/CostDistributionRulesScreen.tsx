import { useGetAllCountries, useGetProfileForDeduction } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem } from '@/framework/content/types';
import { LayoutScreen } from '@/framework/layouts/LayoutScreen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeDistributionRule } from './makeDistributionRule';

/** The employer's rules that a deduction followed. */
export function CostDistributionRulesScreen({
  params: { subscriptionId, deductionId },
}: Pick<ScreenProps<'CostDistributionRulesScreen'>, 'params'>) {
  const profile = useGetProfileForDeduction(subscriptionId, deductionId);
  const countries = useGetAllCountries();

  const makeContent = () => {
    if (!profile.data) return [{ data: makeMissingContent(profile, { spinnerSize: 'large' }) }];
    const { name, deductionRules = [] } = profile.data;
    const rules: ContentItem[] = deductionRules.map((rule) => makeDistributionRule(rule, countries.data));
    const needsCountries = deductionRules.some(({ countryExceptions }) => countryExceptions?.length);
    if (needsCountries && countries.error && !countries.data)
      rules.push(
        makeReadErrorCard(countries.error, countries.refetch, { title: getString('generic_countries') }),
      );
    const ruleName = {
      leftBoldText: `${getString('CostDistributionRulesScreen:rule_name')}:`,
      support: name,
    };
    return [
      { key: 'rules', title: getString('CostDistributionRulesScreen:header'), data: rules },
      {
        key: 'information',
        title: getString('CostDistributionRulesScreen:bottom_information'),
        data: [
          {
            type: 'detailsManySupportText' as const,
            key: 'bottom_info',
            props: { supportList: [ruleName] },
          },
        ],
      },
    ];
  };
  return (
    <LayoutScreen
      layout="default"
      refreshHandlers={[profile.refetch]}
      content={makeScreenContent(makeContent())}
    />
  );
}
