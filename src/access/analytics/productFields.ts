import { getSiteSection } from './siteSection';

export interface PurchasedProduct {
  category: string;
  name: string;
  price?: number;
  count: number;
  /** What the customer had before, when this replaces it. */
  oldProductName?: string;
  productNumberType?: string;
}

const nothing = "''";
export const quoted = (value: unknown) => `"${value}"`;
export const list = <T>(items: readonly T[], textOf: (item: T) => string) =>
  `[${items.map(textOf).join(',')}]`;

export function productFields(
  products: readonly PurchasedProduct[],
  isCorporate: boolean | undefined,
  hasPrice: (price?: number) => boolean,
) {
  return {
    site_section: isCorporate === undefined ? '' : getSiteSection(isCorporate),
    product_categories: list(products, ({ category }) => quoted(category)),
    product_names: list(products, ({ name }) => quoted(name)),
    product_prices: list(products, ({ price }) => (hasPrice(price) ? quoted(price) : nothing)),
    product_quantities: list(products, ({ count }) => quoted(count)),
    product_changed_to: products
      .map(({ name, oldProductName }) => (oldProductName ? quoted(`${oldProductName} -> ${name}`) : nothing))
      .join(','),
  };
}
