import type { AlternativeProduct, AlternativeProducts } from '@/api-client/services/fixed-consumer/types';

const last = 999;

/** All products, as the families and their own places order them. */
export const listProducts = ({ productFamilies }: AlternativeProducts): AlternativeProduct[] =>
  productFamilies
    // A family without a place of its own comes last.
    .toSorted((one, other) => (one.sortOrder || last) - (other.sortOrder || last))
    .flatMap(({ products }) =>
      products.toSorted((one, other) => (one.sortOrder ?? last) - (other.sortOrder ?? last)),
    );
