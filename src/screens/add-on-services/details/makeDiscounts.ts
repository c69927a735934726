import { startOfDay } from 'date-fns';
import type { MobileProduct } from '@/api-client/services/mobile-product/types';
import { formatLocaleDate, getCurrentDate, getMonthsBetweenDates, hasEnd } from '@/core/dates';
import { getMonthsDiscountedText } from '@/core/format/months';
import { formatShortPrice } from '@/core/format/numbers';
import { getPriceFromMobileProduct } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeGroup } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';

const inDigits = { day: '2-digit', month: '2-digit', year: 'numeric' } as const;

/** The first text ends every price in ",-", which suits whole kroner alone. */
const describeOrdinaryPrice = (price: number): string =>
  Number.isInteger(price)
    ? getString('ServiceDetailsScreen:normal_monthly_price__format', { price })
    : getString('generic_ordinary_price_per_month__format', { value: formatShortPrice(price) });

/** The discounts that the customer has on an owned product, or would get by an order. */
export function makeDiscounts(product: MobileProduct, isOwned: boolean): ContentItem[] {
  const { monthlyListPrice } = getPriceFromMobileProduct(product.prices);
  // What is paid once may have a monthly price of 0.
  const ordinaryPrice =
    monthlyListPrice?.value && product.businessPricesAreHidden === false
      ? describeOrdinaryPrice(monthlyListPrice.value)
      : undefined;
  const now = getCurrentDate();

  return (product.discounts ?? [])
    .filter(({ validTo }) => !validTo || validTo >= startOfDay(now))
    .filter(({ isSubscribed }) => isSubscribed === isOwned)
    .map(({ discountName, validTo }) => {
      const end = hasEnd(validTo) && validTo >= now ? validTo : undefined;
      const lines = [
        ordinaryPrice,
        end &&
          isOwned &&
          getString('ServiceDetailsScreen:campaign_ends_date__format', {
            // English may put the month first, which reads as another day in Norway.
            date: formatLocaleDate(end, 'nb', { format: inDigits }),
          }),
      ];
      const id = `${discountName}_${validTo?.toISOString()}`;
      // None for one that ends this month.
      const months = end ? getMonthsBetweenDates(now, end) : 0;
      return makeGroup(`discount_${id}`, [
        {
          type: 'highlight',
          key: `discount_highlight_${id}`,
          props: {
            text: months ? `${getMonthsDiscountedText(months)} ${discountName}` : discountName,
            icon: 'DiscountIcon',
          },
        },
        ordinaryPrice && {
          type: 'disclaimerText',
          key: `discount_valid_to_${id}`,
          props: { text: lines.filter(Boolean).join('\n'), alignment: 'left' },
        },
      ]);
    });
}
