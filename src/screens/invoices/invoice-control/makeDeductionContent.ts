import type { DeductionDetail, DeductionLevelDetails } from '@/api-client/services/invoice-control/types';
import { formatKroner, formatKronerAndOre } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeGroup } from '@/framework/content/commonItems';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeAmountCard } from './makeAmountCard';

/** One month's deduction: the private part of each level, and their sum. */
export function makeDeductionSections(
  { deductionDetails = [], totalDeductionAmount }: DeductionDetail,
  month: string | undefined,
  openLevel: (levelId: number) => void,
  openRules: () => void,
): ScreenSection[] {
  const total: ContentItem[] =
    totalDeductionAmount === undefined
      ? []
      : [
          {
            type: 'canvasListItem',
            key: 'cost_price_summary',
            props: {
              textLeft: month
                ? getString('InvoiceControlMonthlyOverviewScreen:cost_overview_description__format', {
                    month: month.toLowerCase(),
                  })
                : getString('generic_total'),
              textRight: formatKroner(totalDeductionAmount),
              divider: true,
              strong: true,
            },
          },
          {
            type: 'disclaimerText',
            key: 'cost_disclaimer',
            props: { text: getString('InvoiceControlMonthlyOverviewScreen:cost_disclaimer') },
          },
        ];
  return [
    {
      key: 'levels',
      title: getString('generic_costs'),
      data: deductionDetails
        .filter(({ deductionAmount }) => deductionAmount > 0)
        .map(({ levelId, levelName = '', deductionAmount }) =>
          makeAmountCard(String(levelId), levelName, deductionAmount, () => openLevel(levelId)),
        ),
    },
    {
      key: 'total',
      title: getString('InvoiceControlMonthlyOverviewScreen:cost_overview_title'),
      data: total,
    },
    {
      key: 'rules',
      data: [
        {
          type: 'titleTextLarge',
          key: 'rule_section_title',
          props: { title: getString('InvoiceControlMonthlyOverviewScreen:rules_section') },
        },
        {
          type: 'linkGroupItem',
          key: 'rule_shortcut',
          props: {
            text: getString('CostDistributionRulesScreen:screen_title'),
            icon: 'RightIcon',
            onPress: openRules,
          },
        },
      ],
    },
  ];
}

const makeLine = (key: string, textLeft: string, amount: number): ContentItem => ({
  type: 'canvasListItem',
  key,
  props: { textLeft, textRight: formatKronerAndOre(amount) },
});

/** One level of a month: what was invoiced, and who pays how much of it. */
export function makeDeductionLevelSection(details: DeductionLevelDetails): ScreenSection {
  const { levelName = '', invoiceLines = [], invoiceAmount, businessPaysAmount, deductionAmount } = details;
  const lines = invoiceLines.map((line, index) =>
    makeLine(`invoice_line_${index}`, line.invoiceText, line.invoiceAmount),
  );
  return {
    key: 'level',
    title: levelName,
    data: [
      makeGroup('invoice_stack', lines),
      makeGroup('totals_stack', [
        businessPaysAmount &&
          makeLine(
            'company_pays',
            getString('InvoiceControlDeductionLevelScreen:company_pays'),
            -businessPaysAmount,
          ),
        makeLine(
          'private_costs',
          getString('InvoiceControlDeductionLevelScreen:private_costs'),
          deductionAmount,
        ),
      ]),
      invoiceAmount && {
        type: 'listStrongTextLeftRightInfo',
        key: 'total_employee',
        props: {
          textLeft: getString('InvoiceControlDeductionLevelScreen:total_employee'),
          textRight: formatKronerAndOre(deductionAmount),
          info: getString('InvoiceControlDeductionLevelScreen:your_cost'),
          divider: true,
        },
      },
      {
        type: 'subtitleText',
        key: 'bottom_info',
        props: { title: getString('InvoiceControlMonthlyOverviewScreen:cost_disclaimer') },
      },
    ],
  };
}
