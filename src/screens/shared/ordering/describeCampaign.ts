import { getCurrentDate, getMonthsBetweenDates, hasEnd } from '@/core/dates';
import { priceForMonths } from '@/core/format/months';
import { formatShortPrice } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';

interface Campaign {
  /** In kroner a month, until the end. */
  price: number;
  ordinaryPrice: number;
  end: Date | undefined;
}

/** "449,50 for 3 months. Ordinary price 899,-"; nothing for a campaign that doesn't end. */
export function describeCampaign({ price, ordinaryPrice, end }: Campaign): string | undefined {
  const months = hasEnd(end) ? getMonthsBetweenDates(getCurrentDate(), end) : 0;
  if (!months) return undefined;
  const discounted = formatShortPrice(price);
  const ordinary = formatShortPrice(ordinaryPrice);
  // The text for several months has no singular.
  return months > 1
    ? getString('generic_month_campaign_and_ordinary', { discounted, months, ordinary })
    : `${priceForMonths(discounted, months)}. ${getString('generic_ordinary_price_per_month__format', { value: ordinary })}`;
}
