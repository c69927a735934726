import { isSameDay } from 'date-fns';
import type { PortTimes } from '@/api-client/services/mobile-order/types';
import { formatDisplayFullAddress, type NamedCustomer } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeGroup, makeText } from '@/framework/content/commonItems';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { showDialog } from '@/platform/dialog';
import { makePriceSummaryCard } from '../model/makePriceSummaryCard';
import type { OrderSummaryItem } from './makeOrderLines';
import { makeOrderSummaryCard } from './makeOrderSummaryCard';
import { esim, makePriceSummary } from './makePriceSummary';
import type { DeselectedProduct } from './orderRequest';

interface OrderSummary {
  lines: readonly OrderSummaryItem[];
  /** The logged-in customer. */
  customer?: NamedCustomer;
  portTimes?: PortTimes;
  /** The transfer date of a number. */
  getImportDate: (msisdn: string) => Date;
  onChooseImportDate: (msisdn: string, date: Date) => void;
  expandedLines: readonly string[];
  onToggleLine: (key: string) => void;
  deselectedProducts: readonly DeselectedProduct[];
  onSelectProduct: (inventoryId: string, msisdn: string) => void;
}

/** Numbers can be transferred only on some days. Closing the calendar without a choice gives no date. */
function chooseDate(
  date: Date | undefined,
  portTimes: PortTimes | undefined,
  onChoose: (date: Date) => void,
) {
  if (!date) return;
  const available = portTimes?.availablePortingDates?.find((candidate) => isSameDay(candidate, date));
  if (available) onChoose(available);
  else
    showDialog(
      getString('order_summary_transfer_date_invalid_title'),
      getString('order_summary_transfer_date_invalid_body'),
    );
}

function makeImportDate({ msisdn }: OrderSummaryItem, summary: OrderSummary): ContentItem[] {
  const { portTimes, getImportDate, onChooseImportDate } = summary;
  return [
    {
      type: 'datePicker',
      key: `port_time_picker_${msisdn}`,
      props: {
        date: getImportDate(msisdn),
        label: getString('order_summary_transfer_date_label__format', { msisdn: formatMsisdn(msisdn) }),
        minDate: portTimes?.earliestPortingTime,
        maxDate: portTimes?.latestPortingTime,
        onChangeDate: (date) =>
          chooseDate(date, portTimes, (available) => onChooseImportDate(msisdn, available)),
      },
    },
    {
      type: 'supportiveText',
      key: `port_time_picker_info_${msisdn}`,
      props: { text: getString('order_summary_transfer_date_info') },
    },
  ];
}

function makeDeliveryAddress(
  { key, isLoggedInUserTargetUser }: OrderSummaryItem,
  customer: NamedCustomer = {},
): ContentItem {
  const address = formatDisplayFullAddress(customer, 'POSTAL') || formatDisplayFullAddress(customer);
  return makeGroup(`address_info_${key}`, [
    makeText('sim_delivery_address', getString('sim_delivery_address_title')),
    isLoggedInUserTargetUser && address
      ? {
          type: 'descriptionInfoText',
          key: 'sim_card_delivered_to',
          props: { description: address, info: getString('generic_address_is_retrieved_from') },
        }
      : makeText('sent_to_population_registry', getString('sim_delivery_hidden_address')),
  ]);
}

function makeLineSection(line: OrderSummaryItem, summary: OrderSummary): ScreenSection {
  const { key, type, simType } = line;
  const isSentByPost = type !== 'CHANGE' && simType !== esim;
  const card = makeOrderSummaryCard({
    ...line,
    isCollapsed: !summary.expandedLines.includes(key),
    expandContent: () => summary.onToggleLine(key),
    onSelectProduct: summary.onSelectProduct,
    deselectedProducts: summary.deselectedProducts,
  });
  const deliveryTime: ContentItem = {
    type: 'disclaimerText',
    key: `delivery_info-${key}`,
    props: { text: getString('sim_delivery_info') },
  };
  return {
    key,
    data: [
      card,
      isSentByPost && deliveryTime,
      ...(type === 'IMPORTED' ? makeImportDate(line, summary) : []),
      isSentByPost && makeDeliveryAddress(line, summary.customer),
    ],
  };
}

/** Everything that would be ordered, and what it costs. */
export const makeOrderSummaryContent = (summary: OrderSummary): ScreenSection[] => [
  ...summary.lines.map((line) => makeLineSection(line, summary)),
  {
    key: 'price',
    title: getString('generic_price'),
    data: [makePriceSummaryCard(makePriceSummary(summary.lines, summary.deselectedProducts))],
  },
];
