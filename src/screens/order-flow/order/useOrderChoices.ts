import { isSameDay } from 'date-fns';
import { useState } from 'react';
import type { PortTimes } from '@/api-client/services/mobile-order/types';
import { isSameNumber, removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import type { OrderSummaryItem } from './makeOrderLines';
import { isDeselected } from './makePriceSummary';
import type { DeselectedProduct } from './orderRequest';

/** What the customer has chosen in the summary, without choices that are no longer available. */
export function useOrderChoices(lines: readonly OrderSummaryItem[], portTimes: PortTimes | undefined) {
  const [deselected, setDeselected] = useState<readonly DeselectedProduct[]>([]);
  const [chosenDates, setChosenDates] = useState<Readonly<Record<string, Date>>>({});
  // A customer who comes back the next day may have chosen a date that is no longer available.
  const importDates = Object.fromEntries(
    Object.entries(chosenDates).filter(([, date]) =>
      portTimes?.availablePortingDates?.some((available) => isSameDay(available, date)),
    ),
  );
  return {
    // The cart may have got another plan since, which doesn't make the same products dearer.
    deselectedProducts: deselected.filter(({ inventoryId, msisdn }) =>
      lines.some(
        (line) =>
          isSameNumber(line.msisdn, msisdn) &&
          line.productsThatWillLoseCampaign.some((product) => product.inventoryId === inventoryId),
      ),
    ),
    onSelectProduct: (inventoryId: string, msisdn: string) =>
      setDeselected((products) =>
        isDeselected(products, inventoryId, msisdn)
          ? products.filter((product) => !isDeselected([product], inventoryId, msisdn))
          : [...products, { inventoryId, msisdn }],
      ),
    importDates,
    findImportDate: (msisdn: string) => importDates[removePrefixesIfNeeded(msisdn)],
    onChooseImportDate: (msisdn: string, date: Date) =>
      setChosenDates((dates) => ({ ...dates, [removePrefixesIfNeeded(msisdn)]: date })),
  };
}
