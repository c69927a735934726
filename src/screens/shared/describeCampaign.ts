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
  return getString('generic_month_campaign_and_ordinary', {
    discounted: formatShortPrice(price),
    months,
    ordinary: formatShortPrice(ordinaryPrice),
  });
}
