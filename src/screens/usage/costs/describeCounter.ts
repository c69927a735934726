import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { getCurrentDate, hasEnd } from '@/core/dates';
import { formatMillisecondsToBiggestUnit } from '@/core/format/durations';
import { getString } from '@/core/texts/getString';
import { isTransferedFromLastMonth, readCounter } from '../model/dataAmounts';

const getOnlyProduct = ({ products = [] }: UsageCounter) => (products.length === 1 ? products[0] : undefined);

/** A single package has a name of its own, several of them only a common one. */
const getPackageName = (counter: UsageCounter) => {
  const product = getOnlyProduct(counter);
  return product?.count === 1 ? product.name : undefined;
};

export function getNameFromCounterType(counter: UsageCounter): string {
  switch (counter.counterType) {
    case 'PAY_AS_YOU_GO':
      return getString('usage_data_details_paygo_domestic');
    case 'INCLUDED_IN_SHARED_BUCKET':
      return getString('usage_data_details_shared_bucked');
    case 'INCLUDED_IN_SUBSCRIPTION':
      return getPackageName(counter) ?? getString('usage_data_details_included_domestic');
    case 'EXTRA':
      return getPackageName(counter) ?? getString('usage_data_details_extra_domestic');
    default:
      return counter.products?.[0]?.name ?? getString('usage_data_details_extra_domestic');
  }
}

/** How long the data lasts. */
export function getDescription(counter: UsageCounter): string | undefined {
  const { validTo, isAutomaticallyRenewable: isRenewed } = counter;
  if (!validTo) return undefined;
  const timeLeft = validTo.getTime() - getCurrentDate().getTime();
  if (timeLeft < 0) return getString('generic_expired');
  const { assigned, left } = readCounter(counter);
  const isUsedUp = assigned && !left;
  if (isUsedUp && !isRenewed) return getString('usage_data_used_up');
  if (!hasEnd(validTo)) return undefined;
  const { value, unit } = formatMillisecondsToBiggestUnit(timeLeft);
  const time = `${value} ${unit}`;
  if (isUsedUp) return getString('usage_data_used_up_counter_renews_in__format', { time });
  if (isTransferedFromLastMonth(counter)) {
    return isRenewed
      ? getString('usage_data_transferred_counter_renews_in__format', { time })
      : getString('usage_data_transferred_counter_expires_in__format', { time });
  }
  return isRenewed
    ? getString('usage_data_counter_renews_in__format', { time })
    : getString('usage_data_counter_expires_in__format', { time });
}
