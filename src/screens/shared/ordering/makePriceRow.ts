import type { ItemOf } from '@/framework/content/types';

/** What something is called, and on the right what it costs. */
export const makePriceRow = (
  key: string,
  textLeft: string,
  textRight: string,
): ItemOf<'listTextLeftRight'> => ({
  type: 'listTextLeftRight',
  key,
  props: { textLeft, textRight },
});
