import { getMonthsDiscountedText } from '@/core/format/months';
import { formatShortPrice } from '@/core/format/numbers';
import { formatDisplayPhoneNumber } from '@/core/format/phoneNumbers';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeGroup } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { settings } from '@/platform/settings';
import type { FixedProject, OrderPrice } from './getFixedProject';

interface ProjectView {
  isExpanded: boolean;
  onToggle: () => void;
  openLink: (address: string) => void;
}

const makeStatusRows = (project: FixedProject, openLink: ProjectView['openLink']): OptionalItem[] => {
  const { status, statusDescription, projectInfoUrl } = project;
  return [
    {
      type: 'titleTagline',
      key: 'order_status',
      props: {
        title: getString('FixedProjectDetailsScreen:order_status'),
        tagline: status ? undefined : statusDescription,
        isInteractive: false,
      },
    },
    status &&
      statusDescription && {
        type: 'statusTag',
        key: 'order_status_tag',
        props: { label: statusDescription, status, size: 'S', showIcon: true },
      },
    projectInfoUrl && {
      type: 'filledButtonBlock',
      key: 'info_link',
      props: {
        variant: 'right',
        secondaryTitle: getString('FixedProjectDetailsScreen:order_link'),
        secondaryInteractiveIcon: 'ExternalLinkIcon',
        secondaryOnPress: () => openLink(projectInfoUrl),
      },
    },
  ];
};

function makeDetails(project: FixedProject): ContentItem[] {
  const rows: [key: string, title: TextKey, text: string | undefined][] = [
    ['details_order_date', 'FixedProjectDetailsScreen:order_details_date', project.orderDate],
    [
      'details_order_expected_date',
      'FixedProjectDetailsScreen:order_details_expected_date',
      project.expectedDate,
    ],
    ['details_order_contact', 'generic_contact_information', project.contact],
    ['details_order_delivery_address', 'generic_delivery_address', project.deliveryAddress],
  ];
  return [
    {
      type: 'titleTagline',
      key: 'details_title',
      props: { title: getString('FixedProjectDetailsScreen:order_details'), isInteractive: false },
    },
    ...rows.flatMap(([key, title, info]): ContentItem[] =>
      info ? [{ type: 'descriptionInfoText', key, props: { description: getString(title), info } }] : [],
    ),
  ];
}

interface PriceList {
  key: string;
  prices: OrderPrice[] | undefined;
  total: number | undefined;
  totalTitle: TextKey;
  format: (amount: string) => string;
  nameDiscount: (price: OrderPrice) => string | undefined;
}

function makePriceList({ key, prices, total, totalTitle, format, nameDiscount }: PriceList): OptionalItem {
  if (!prices) return undefined;
  const money = (amount: number) => format(formatShortPrice(amount));
  const rows = prices.flatMap((price, place): OptionalItem[] => [
    {
      type: 'listTextLeftRight',
      // Two lines of an order may be alike.
      key: `price_${place}`,
      props: { textLeft: price.name || getString('generic_unknown'), textRight: money(price.amount) },
    },
    price.campaignDiscount !== undefined && {
      type: 'listTextLeftRight',
      key: `discount_price_${place}`,
      props: {
        textLeft: [getString('generic_campaign'), nameDiscount(price)].filter(Boolean).join(' '),
        textRight: money(price.campaignDiscount),
      },
    },
  ]);
  const sum: ContentItem = {
    type: 'listStrongTextLeftRight',
    key: `${key}_total`,
    props: {
      textLeft: getString(totalTitle),
      textRight: total === undefined ? getString('generic_unknown') : money(total),
      divider: true,
    },
  };
  return makeGroup(key, [...rows, sum]);
}

export function makeFixedProjectContent(project: FixedProject, view: ProjectView): ScreenSection[] {
  const card = makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'avatarIcon',
            key: 'avatar',
            props: {
              initials: project.initials,
              title: project.name,
              tagline: project.address,
              isInteractive: false,
            },
          },
        ],
      },
      { blocks: makeStatusRows(project, view.openLink) },
      {
        blocks: [
          {
            type: 'accordion',
            key: 'accordion',
            props: {
              title: getString('FixedProjectDetailsScreen:order_details'),
              collapsed: !view.isExpanded,
              onPress: view.onToggle,
            },
          },
        ],
      },
      { blocks: view.isExpanded ? makeDetails(project) : [] },
    ],
    'top_card',
  );
  return [
    { key: 'top', data: [card] },
    {
      key: 'price',
      title: getString('generic_price'),
      data: [
        makePriceList({
          key: 'monthly_prices',
          prices: project.monthlyPrices,
          total: project.totalMonthly,
          totalTitle: 'generic_prices_total_monthly',
          format: (value) => getString('generic_per_month__format', { value }),
          nameDiscount: ({ campaignPeriod }) =>
            campaignPeriod ? getMonthsDiscountedText(campaignPeriod) : undefined,
        }),
        makePriceList({
          key: 'one_time_prices',
          prices: project.oneTimePrices,
          total: project.totalOneTime,
          totalTitle: 'generic_total_one_time_fees',
          format: (value) => value,
          nameDiscount: ({ name }) => name,
        }),
      ],
    },
    {
      key: 'info',
      data: [
        makeFeedbackCard(
          getString('FixedProjectDetailsScreen:order_info_title'),
          getString('FixedProjectDetailsScreen:order_info_description', {
            phone: formatDisplayPhoneNumber(settings.customerServicePhone),
          }),
          'info',
        ),
      ],
    },
  ];
}
