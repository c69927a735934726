/** What a security product costs a month, in kroner; nothing when its prices don't say. */
export function getMonthlyPriceForProduct(
  offer: { listPrices?: { priceType: string; price?: number }[] } | undefined,
): number | undefined {
  const priceOf = (type: string) =>
    offer?.listPrices?.find(({ priceType, price }) => priceType === type && price !== undefined)?.price;
  return priceOf('MONTHLY_DISCOUNTED_PRICE') ?? priceOf('MONTHLY_LIST_PRICE');
}
