import type { QueryState } from '@/core/cache/freshness';
import { formatKroner } from '@/core/format/numbers';
import { capitalize } from '@/core/format/text';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem } from '@/framework/content/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { getDisplayDate } from '../getDisplayDate';

/** One fact of a document; left out where there is nothing to tell. */
export const makeFact = (key: string, name: TextKey, value: string | undefined): OptionalItem =>
  value !== undefined && {
    type: 'listTextLeftRight',
    key,
    props: { textLeft: getString(name), textRight: value },
  };

export const makeAmountFact = (
  key: string,
  name: TextKey,
  amount: number | undefined,
  format: (amount: number) => string = formatKroner,
) => makeFact(key, name, amount === undefined ? undefined : format(amount));

/** The facts of an invoice, receipt or credit memo under its month, and what can be done with it. */
export const makeDetailsContent = (
  invoiceDate: Date | undefined,
  facts: OptionalItem[],
  options: OptionalItem[],
) =>
  makeScreenContent([
    { key: 'facts', title: invoiceDate && capitalize(getDisplayDate(invoiceDate, true)), data: facts },
    { key: 'options', title: getString('generic_options'), data: options },
  ]);

/** Stands in for an invoice that is on its way, can't be read or doesn't exist. One without an id has no answer. */
export function makeMissingInvoice(answer: QueryState | undefined) {
  const makeNotFoundCard = () =>
    makeReadErrorCard(undefined, answer?.refetch, {
      title: getString('generic_error_could_not_load_data'),
      description: getString('generic_error_item_not_found', {
        item: getString('services_data_purchase_invoice_label'),
      }),
    });
  const data = makeMissingContent(answer ?? [], {
    spinnerSize: 'large',
    isExpected: true,
    none: makeNotFoundCard,
  });
  return makeScreenContent([{ key: 'document', data }]);
}
