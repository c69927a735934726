import { read } from '../../scheme/read';

export const { getPaginatedAndFilteredContent, getGetPaginatedAndFilteredContentQueryKey, getGetPaginatedAndFilteredContentQueryOptions, useGetPaginatedAndFilteredContent } =
  read<unknown>()('getPaginatedAndFilteredContent', '/tindvo/v1/content?id');
