import type { AlternativeProduct, AlternativeProducts } from '@/api-client/services/fixed-consumer/types';

const last = 999;

/** All products, sorted by family, then by their own sort order. */
export const listProducts = ({ productFamilies }: AlternativeProducts): AlternativeProduct[] =>
  productFamilies
    // Families without a sort order come last.
    .toSorted((one, other) => (one.sortOrder || last) - (other.sortOrder || last))
    .flatMap(({ products }) =>
      products.toSorted((one, other) => (one.sortOrder ?? last) - (other.sortOrder ?? last)),
    );
