import { useGetPrices } from '@/api-client';
import type { SimCardFormName } from '@/api-client/value-sets';
import { formatShortPrice } from '@/core/format/numbers';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { lookupPrice } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { failureOf } from '@/screens/shared/failureOf';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';

const feeTypes = { ESIM: 'REPLACEMENT_E_SIMCARD_FEE', DEFAULT: 'REPLACEMENT_SIMCARD_FEE' };

/** The service's answer where the agreement of the user's company hides all prices. */
const hiddenPricesCode = 1;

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
}

/** The fee for a new card of that form, also for an extra one. */
export function useGetSimReplacementPrice({ msisdn, newSimSupport }: Card) {
  // Offline, a first read waits without loading.
  const { data, error, isPending, refetch, ...read } = useGetPrices(getPrefixForMsisdn(msisdn));
  const price = lookupPrice(data?.prices, feeTypes[newSimSupport])?.price;
  // The company pays, so its employees order without knowing the price.
  const isHidden = Number(failureOf(error).errorCode) === hiddenPricesCode;
  // A fee that couldn't be read again may have changed.
  const isUnknown = !isPending && (price === undefined || !!error) && !isHidden;
  return {
    price,
    /** Also while the fee that shows is from an earlier visit, and may have changed. */
    isLoading: isPending || (read.isFetching && !read.isFetchedAfterMount),
    refetch,
    /** Shown with the row when the fee is unknown; the card can't be ordered then. */
    problem: isUnknown
      ? makeReadErrorCard(error ?? getString('generic_error_message'), refetch, { key: 'fee_error' })
      : undefined,
    makeSimReplPriceBlock: (hidden = false): OptionalItem =>
      !hidden && !isHidden && makeFeeRow(price, isPending),
  };
}
