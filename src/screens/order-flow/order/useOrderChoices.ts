import { isSameDay } from 'date-fns';
import { useState } from 'react';
import type { PortTimes } from '@/api-client/services/mobile-order/types';
import { isSameNumber, removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import type { OrderSummaryItem } from './makeOrderLines';
import { isDeselected } from './makePriceSummary';
import type { DeselectedProduct } from './orderRequest';

/** What the customer chooses in the summary, without what isn't there to choose any more. */
export function useOrderChoices(lines: readonly OrderSummaryItem[], portTimes: PortTimes | undefined) {
  const [deselected, setDeselected] = useState<readonly DeselectedProduct[]>([]);
  const [chosenDates, setChosenDates] = useState<Readonly<Record<string, Date>>>({});
  // Who comes back the next day may have chosen one that is gone.
  const importDates = Object.fromEntries(
    Object.entries(chosenDates).filter(([, date]) =>
      portTimes?.availablePortingDates?.some((available) => isSameDay(available, date)),
    ),
  );
  return {
    // Another plan may have taken the place of the one that makes a product dearer.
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
