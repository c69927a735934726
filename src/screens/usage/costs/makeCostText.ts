import { formatPrice } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import type { ItemOf } from '@/framework/content/types';
import type { Failure } from '@/screens/shared/queryState';

export const formatCost = (amount: number) => formatPrice(amount, false, true);

/** Says so when an amount couldn't be read: a 0 would be taken for the truth. */
export const describeCost = (amount: number | undefined, error: Failure): string => {
  if (amount !== undefined) return formatCost(amount);
  return getString(error ? 'generic_error_could_not_load_data' : 'generic_loading');
};

export const makeCostText = (
  key: string,
  amount: number | undefined,
  error: Failure,
): ItemOf<'titleText'> => ({
  type: 'titleText',
  key,
  isLoading: amount === undefined && !error,
  props: { title: describeCost(amount, error) },
});
