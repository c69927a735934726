import { read } from '../../scheme/read';
import type { TindvoArticle } from './types';

export const { getPaginatedAndFilteredContent, getGetPaginatedAndFilteredContentQueryKey, getGetPaginatedAndFilteredContentQueryOptions, useGetPaginatedAndFilteredContent } =
  read<TindvoArticle[]>()('getPaginatedAndFilteredContent', '/tindvo/v1/content?id', 'list');
