import { getCurrentDate, getMonthsBetweenDates } from '@/core/dates';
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
  const months = end ? getMonthsBetweenDates(getCurrentDate(), end) : 0;
  if (!months) return undefined;
  const discounted = formatShortPrice(price);
  const ordinary = formatShortPrice(ordinaryPrice);
  if (months > 1) return getString('generic_month_campaign_and_ordinary', { discounted, months, ordinary });
  // The text for several months has no singular.
  return [
    getString('generic_price_valid_month_singular__format', { price: discounted, months }),
    getString('generic_ordinary_price_per_month__format', { value: ordinary }),
  ].join('. ');
}
