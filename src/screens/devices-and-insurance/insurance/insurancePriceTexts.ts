import type { AvailableInsurance, Insurance } from '@/api-client/services/hardware-subscriptions/types';
import { dateIsBetweenDates, getCurrentDate, getMonthsBetweenDates, hasEnd } from '@/core/dates';
import { priceForMonths } from '@/core/format/months';
import { formatShortPrice } from '@/core/format/numbers';
import { ordinaryPricePerMonth, pricePerMonth } from '@/core/format/pricePerMonth';
import { getPriceFromAvailableHardwareSubscription, getPriceFromHardwareSubscription } from '@/core/prices';
import { getString } from '@/core/texts/getString';

type Prices = ReturnType<typeof getPriceFromHardwareSubscription>;

/** What is paid a month, if the service says so, and the ordinary price while a campaign runs. */
function describePrices(
  { monthlyListPrice, monthlyEffectivePrice }: Prices,
  isCampaign: boolean,
  end: Date | undefined,
) {
  const price = monthlyListPrice === undefined && !monthlyEffectivePrice ? undefined : monthlyEffectivePrice;
  const perMonth = price === undefined ? undefined : pricePerMonth(price);
  // None for a campaign that ends this month.
  const months = isCampaign && hasEnd(end) ? getMonthsBetweenDates(getCurrentDate(), end) : 0;
  const ordinary = isCampaign ? monthlyListPrice : undefined;
  return {
    price,
    effectivePriceDisplayText: perMonth && months ? priceForMonths(perMonth, months) : perMonth,
    ordinaryPerMonthDisplayText: ordinary === undefined ? undefined : ordinaryPricePerMonth(ordinary),
    ordinaryPricePerMonthDisplayText:
      ordinary === undefined
        ? undefined
        : getString('generic_ordinary_price_per_month__format', { value: formatShortPrice(ordinary) }),
  };
}

/** The prices of an insurance that the customer has. */
export function getHardwareInsuranceDisplayPriceTexts(
  insurance: Pick<Insurance, 'prices' | 'campaign'> | undefined,
) {
  const { validFrom, validTo } = insurance?.campaign ?? {};
  const isCampaign = dateIsBetweenDates(getCurrentDate(), validFrom, validTo);
  return describePrices(getPriceFromHardwareSubscription(insurance), isCampaign, validTo);
}

/** The prices of an insurance on offer. */
export function getHardwareAvailableInsuranceDisplayPriceTexts(
  insurance: Pick<AvailableInsurance, 'prices' | 'campaigns'> | undefined,
) {
  const end = insurance?.campaigns?.[0]?.duration;
  const endsLater = end !== undefined && end >= getCurrentDate();
  const prices = getPriceFromAvailableHardwareSubscription(insurance);
  const texts = describePrices(prices, endsLater, end);
  // A campaign without an end reduces it, too.
  return { ...texts, isReduced: texts.price !== prices.monthlyListPrice };
}
