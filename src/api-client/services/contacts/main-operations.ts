import { read } from '../../scheme/read';

export const { isTransformed, getIsTransformedQueryKey, getIsTransformedQueryOptions, useIsTransformed } =
  read()('isTransformed', '/contacts/v1/transformed');
