import { isSameNumber } from '@/core/format/phoneNumbers';
import type { PriceSummary } from '../model/makePriceSummaryCard';
import type { OrderSummaryItem } from './makeOrderLines';
import type { DeselectedProduct } from './orderRequest';

const sum = (amounts: readonly (number | undefined)[]) =>
  amounts.reduce<number>((total, amount = 0) => total + amount, 0);

export const isDeselected = (
  deselected: readonly DeselectedProduct[],
  inventoryId: string,
  msisdn: string,
): boolean =>
  deselected.some((product) => product.inventoryId === inventoryId && isSameNumber(product.msisdn, msisdn));

/** What the whole order costs, with the extra products that the customer keeps. */
export function makePriceSummary(
  lines: readonly OrderSummaryItem[],
  deselected: readonly DeselectedProduct[],
): PriceSummary {
  const monthlyFees = lines.map((line) => ({
    key: line.key,
    newSubscriptionName: line.newSubscriptionName,
    newSubscriptionPrice: line.newSubscriptionPrice,
    addedProducts: line.addedServices,
    productsThatWillLoseCampaign: line.productsThatWillLoseCampaign.filter(
      ({ inventoryId }) => !isDeselected(deselected, inventoryId, line.msisdn),
    ),
    discountName: line.discountName,
    discountPrice: line.discountPrice,
  }));
  const oneTimeFees = lines
    .filter(({ type }) => type === 'NEW')
    .map(({ key, newSubscriptionName, establishmentFee = 0 }) => ({
      key,
      subscriptionName: newSubscriptionName,
      establishmentFee,
    }));
  const simCards = lines.flatMap(({ key, simType, simPrice }) =>
    simPrice ? [{ key, isEsim: simType === esim, price: simPrice }] : [],
  );
  const otherFees = lines.flatMap((line) =>
    line.otherFees.map((fee, index) => ({ key: `${line.key}-${index}`, ...fee })),
  );
  return {
    monthlyFees,
    totalMonthlyCost: sum(
      monthlyFees.flatMap((fee) => [
        fee.newSubscriptionPrice,
        fee.discountPrice,
        ...fee.addedProducts.map(({ price }) => price),
        ...fee.productsThatWillLoseCampaign.map(({ newPrice }) => newPrice),
      ]),
    ),
    oneTimeFees,
    simCards,
    otherFees,
    totalOneTimeCost: sum([
      ...oneTimeFees.map(({ establishmentFee }) => establishmentFee),
      ...[...simCards, ...otherFees].map(({ price }) => price),
    ]),
  };
}

/** The SIM type of an eSIM in the order service's answers. */
export const esim = 'eSIMProfile';
