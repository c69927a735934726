import { formatKronerAndOre } from '@/core/format/numbers';
import type { ItemOf } from '@/framework/content/types';
import { describeMissing } from '@/screens/shared/reading/describeMissing';
import type { Failure } from '@/screens/shared/reading/queryState';

export const describeCost = (amount: number | undefined, error: Failure): string =>
  amount === undefined ? describeMissing(error) : formatKronerAndOre(amount);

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
