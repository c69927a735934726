import { roundToOre } from '@/core/format/numbers';

/** All in kroner. */
export interface TopUpLimits {
  initialBalance: number;
  minAdditionalAmount: number;
  maxAdditionalAmount: number;
  maxFinalBalance: number;
}

export const getMaxAdditionalAmount = ({
  initialBalance,
  maxAdditionalAmount,
  maxFinalBalance,
}: TopUpLimits): number => roundToOre(Math.min(maxAdditionalAmount, maxFinalBalance - initialBalance));

/** The typed amount, with a comma or a point, or undefined if it isn't one that can be topped up. */
export function checkAmount(text: string, limits: TopUpLimits): number | undefined {
  if (!/^\s*\d+([.,]\d{1,2})?\s*$/.test(text)) return undefined;
  const amount = Number(text.replace(',', '.'));
  return amount && amount >= limits.minAdditionalAmount && amount <= getMaxAdditionalAmount(limits)
    ? amount
    : undefined;
}
