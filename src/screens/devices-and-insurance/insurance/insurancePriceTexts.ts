import type { AvailableInsurance, Insurance } from '@/api-client/services/hardware-subscriptions/types';
import { dateIsBetweenDates, getCurrentDate, getMonthsBetweenDates, hasEnd } from '@/core/dates';
import { priceForMonths } from '@/core/format/months';
import { formatShortPrice } from '@/core/format/numbers';
import { ordinaryPricePerMonth, pricePerMonth } from '@/core/format/pricePerMonth';
import { getPriceFromAvailableHardwareSubscription, getPriceFromHardwareSubscription } from '@/core/prices';
import { getString } from '@/core/texts/getString';

type Prices = ReturnType<typeof getPriceFromHardwareSubscription>;

/** The present monthly price, if the service gives one. */
const getKnownPrice = ({ monthlyListPrice, monthlyEffectivePrice }: Prices): number | undefined =>
  monthlyListPrice === undefined && !monthlyEffectivePrice ? undefined : monthlyEffectivePrice;

/** `months` is how long the price still lasts: 0 when it ends this month. */
function describePrice(price: number | undefined, months: number | undefined): string | undefined {
  if (price === undefined) return undefined;
  const perMonth = pricePerMonth(price);
  return months ? priceForMonths(perMonth, months) : perMonth;
}

/** The prices of an insurance that the customer has. The ordinary ones show while a campaign runs. */
export function getHardwareInsuranceDisplayPriceTexts(
  insurance: Pick<Insurance, 'prices' | 'campaign'> | undefined,
) {
  if (!insurance) return {};
  const { validFrom, validTo } = insurance.campaign ?? {};
  const today = getCurrentDate();
  const isCampaign = dateIsBetweenDates(today, validFrom, validTo);
  const months = isCampaign && hasEnd(validTo) ? getMonthsBetweenDates(today, validTo) : undefined;
  const prices = getPriceFromHardwareSubscription(insurance);
  const ordinary = isCampaign ? prices.monthlyListPrice : undefined;
  const price = getKnownPrice(prices);
  return {
    price,
    effectivePriceDisplayText: describePrice(price, months),
    ordinaryPerMonthDisplayText: ordinary === undefined ? undefined : ordinaryPricePerMonth(ordinary),
    ordinaryPricePerMonthDisplayText:
      ordinary === undefined
        ? undefined
        : getString('generic_ordinary_price_per_month__format', { value: formatShortPrice(ordinary) }),
  };
}

/** The prices of an insurance on offer. */
export function getHardwareAvailableInsuranceDisplayPriceTexts(
  insurance: Pick<AvailableInsurance, 'prices' | 'campaigns'> | undefined,
) {
  if (!insurance) return {};
  const end = insurance.campaigns?.[0]?.duration;
  const today = getCurrentDate();
  const endsLater = end !== undefined && end >= today;
  const months = endsLater && hasEnd(end) ? getMonthsBetweenDates(today, end) : undefined;
  const prices = getPriceFromAvailableHardwareSubscription(insurance);
  const ordinary = endsLater ? prices.monthlyListPrice : undefined;
  const price = getKnownPrice(prices);
  return {
    price,
    /** By a campaign, also by one without an end. */
    isReduced: price !== prices.monthlyListPrice,
    effectivePriceDisplayText: describePrice(price, months),
    ordinaryPerMonthDisplayText: ordinary === undefined ? undefined : ordinaryPricePerMonth(ordinary),
  };
}
