import { useGetPrices } from '@/api-client';
import type { SimCardFormName } from '@/api-client/value-sets';
import { formatShortPrice } from '@/core/format/numbers';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { lookupPrice } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { isHiddenPrice } from '@/screens/shared/reading/failureOf';

const feeTypes = { ESIM: 'REPLACEMENT_E_SIMCARD_FEE', DEFAULT: 'REPLACEMENT_SIMCARD_FEE' };

/** What a card costs once. An unknown fee must not look like a free card. */
function makeFeeRow(fee: number | undefined, isLoading: boolean): ContentItem {
  const isFree = fee === 0;
  return {
    type: 'canvasListItem',
    key: fee === undefined ? 'unknown_price' : 'startup_price',
    isLoading,
    props: {
      textLeft: getString(
        isFree ? 'generic_free_establishment' : 'confirm_subscription_order_establishment_fee',
      ),
      textRight: fee === undefined ? getString('generic_unknown') : isFree ? '' : formatShortPrice(fee),
    },
  };
}

interface Card {
  msisdn: string;
  newSimSupport: SimCardFormName;
  /** An employer pays, and hides the prices. */
  arePricesHidden?: boolean;
}

/** The fee for a new card of that form, also for an extra one. */
export function useGetSimReplacementPrice({ msisdn, newSimSupport, arePricesHidden }: Card) {
  const prices = useGetPrices(getPrefixForMsisdn(msisdn));
  // `isPending`, not `isLoading`, which is false while a first read waits for a network.
  const { data, error, isPending, refetch } = prices;
  const price = lookupPrice(data?.prices, feeTypes[newSimSupport])?.price;
  // The company pays, so its employees order without knowing the price.
  const isHidden = arePricesHidden || isHiddenPrice(error);
  const { areCurrent, problem } = checkAmounts(prices);
  return {
    price,
    isLoading: isPending,
    /** Whether a card may be ordered. Some price lists lack the fee, also when they are read again. */
    isSettled: isHidden || areCurrent,
    refetch,
    /** Shown with the row when the fee couldn't be read. */
    problem: isHidden ? undefined : problem,
    makeSimReplPriceBlock: (): OptionalItem => !isHidden && makeFeeRow(price, isPending),
  };
}
