import { read } from '../../scheme/read';

export const { searchProductExceptions, getSearchProductExceptionsQueryKey, getSearchProductExceptionsQueryOptions, useSearchProductExceptions } =
  read()('searchProductExceptions', '/invoice-control/v2/exceptions/products?');
