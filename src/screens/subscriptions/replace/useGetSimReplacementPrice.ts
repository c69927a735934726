import { useGetPrices } from '@/api-client';
import type { SimCardFormName } from '@/api-client/value-sets';
import { formatPrice } from '@/core/format/numbers';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { lookupPrice } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';

const feeTypes = { ESIM: 'REPLACEMENT_E_SIMCARD_FEE', DEFAULT: 'REPLACEMENT_SIMCARD_FEE' };

/** What a card costs once. A fee that isn't known never reads as free. */
export function makeFeeRow(fee: number | undefined, isLoading: boolean): ContentItem {
  const isFree = fee === 0;
  return {
    type: 'canvasListItem',
    key: fee === undefined ? 'unknown_price' : 'startup_price',
    isLoading,
    props: {
      textLeft: getString(
        isFree ? 'generic_free_establishment' : 'confirm_subscription_order_establishment_fee',
      ),
      textRight: fee === undefined ? getString('generic_unknown') : isFree ? '' : formatPrice(fee, true),
    },
  };
}

interface Card {
  msisdn: string;
  newSimSupport: SimCardFormName;
}

/** The fee for a new card of that form, also for an extra one. */
export function useGetSimReplacementPrice({ msisdn, newSimSupport }: Card) {
  const { data, isLoading, refetch } = useGetPrices(getPrefixForMsisdn(msisdn));
  const price = lookupPrice(data?.prices, feeTypes[newSimSupport])?.price;
  return {
    price,
    isLoading,
    refetch,
    makeSimReplPriceBlock: (hidden = false): ContentItem =>
      hidden ? { type: 'none' } : makeFeeRow(price, isLoading),
  };
}
